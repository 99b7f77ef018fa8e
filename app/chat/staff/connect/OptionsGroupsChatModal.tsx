/*
 * Offers what can be done with one group: make it the default, mute or unmute it, or see its
 * members. The first two dispatch a request and leave the card open; once the store holds a
 * payload and the action beside it names this room, the change goes back through onGoBack and the
 * card closes. A failure raises an alert and keeps the card, so the button can be pressed again.
 */
import { Pressable } from 'react-native';
import { shallowEqual } from 'react-redux';
import { barColors } from '#/chat/staff/pages/bar-colors';
import { useChanged } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { tell } from '#/core/tell';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { getScreenWidth } from '#/theme/metrics';
import { AppButton } from '#/widgets/AppButton';
import { ModalCard } from '#/widgets/ModalCard';
import { staffChatActions } from '../staff-chat-slice';
import { styles } from './OptionsGroupsChatModal.styles';

/**
 * Four fifths of the screen, up to 420: a screen of 400 gives 320, one of 600 stops at 420. It is
 * measured once, when the module loads.
 */
const width = Math.min(getScreenWidth() * 0.8, 420);

/**
 * An error that is cleared counts as a change, too, and must not raise an alert.
 */
const tellFailure = (reason?: string | null) => {
  if (reason) tell(translate('SORRY'), translate('WE_ARE_SORRY_BUT_SOMETHING'));
};

/** What a group is to this member of staff: the one that speaks by itself, a silent one, or neither. */
export function OptionsGroupsChatModal({ navigation, route }: ScreenProps<'OptionsGroupsChatModal'>) {
  const dispatch = useAppDispatch();
  const chat = useAppSelector(({ staffMenus }) => staffMenus);
  const { bar, ink } = useAppSelector(barColors, shallowEqual);
  const { item, onGoBack } = route.params ?? {};
  const chatRoomId = item?.id ?? 0;
  // Read from the params and not from the store, so the answer to a request does not turn it while
  // the card is open; the label, the request and the value handed back all rest on it.
  const isMuted = Boolean(item?.mute);
  const close = () => navigation.goBack();

  useChanged(chat.defaultChatRoomFetching, () => {
    // The store keeps one default-room request for all rooms, so an answer counts here only if its
    // action names this one.
    if (!chat.defaultChatRoomPayload || chat.defaultChatRoomAction?.data.chatRoomId !== chatRoomId) return;
    onGoBack?.({ default_chat_room: 'true', chatRoomId });
    close();
  });
  useChanged(chat.chatRoomMuteFetching, () => {
    if (!chat.chatRoomMutePayload || chat.chatRoomMuteAction?.data.chatRoomId !== chatRoomId) return;
    // The strings matter: withSettings skips an absent value, and 'false' is still truthy, so
    // unmuting gets through where a plain false would be passed over.
    onGoBack?.({ mute: isMuted ? 'false' : 'true', chatRoomId });
    close();
  });
  useChanged(chat.defaultChatRoomError, tellFailure);
  useChanged(chat.chatRoomMuteError, tellFailure);

  function openMembers() {
    dispatch(staffChatActions.requestMemberGroupChat({ data: { chatRoomId } }));
    navigation.navigate('MemberGroupChat', { item });
  }

  const button = {
    preset: 'ROUNDED_BUTTON',
    size: '75%',
    uppercase: true,
    fontWeightText: '400',
    bgColor: bar,
    textButtonColor: ink,
  } as const;
  return (
    <ModalCard title="Group Chat Settings" width={width} onClose={close}>
      <Pressable tabIndex={-1} onPress={close} style={styles.content}>
        <AppButton
          {...button}
          label="AUDIO_BROADCAST_DEFAULT"
          onPress={() =>
            dispatch(staffChatActions.setDefaultChatRoom({ data: { chatRoomId, isDefaultChatRoom: true } }))
          }
        />
        <AppButton
          {...button}
          label={isMuted ? 'UNMUTE' : 'MUTE'}
          icon={{ type: 'font-awesome', name: isMuted ? 'bell-slash-o' : 'bell-o', color: ink }}
          iconStyle={styles.bell}
          onPress={() => dispatch(staffChatActions.requestChatRoomMute({ data: { chatRoomId, isMuted: !isMuted } }))}
        />
        <AppButton {...button} label="VIEW_MEMBER" onPress={openMembers} />
        <AppButton {...button} label="CANCEL" onPress={close} />
      </Pressable>
    </ModalCard>
  );
}
