/*
 * Draws one staff chat room and joins its parts: the bar, the message list, the button to unread
 * messages and the composer. The conversation hook supplies the room, its messages and the ways to
 * send, and the list's ref lets this component and the unread hook scroll. Text, pictures and
 * recordings all leave through the same send function. What the messages need for opening
 * pictures, playing voice and sending again reaches them through a context instead of through the
 * list's props.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, Pressable, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';
import { barColors } from '#/chat/staff/pages/bar-colors';
import { useVoice } from '#/chat/voice/use-voice';
import { Composer } from '#/chat/window/Composer';
import { MessageList, type MessageListHandle } from '#/chat/window/MessageList';
import { useKeyboardShown, useLastPress, useMadeOnce } from '#/core/screen-hooks';
import { findNodeByTag } from '#/core/service-tree';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { spokenName } from '#/i18n/spoken-names';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { lockToPortrait } from '#/platform/device/orientation';
import { showAlert } from '#/platform/touch/alert';
import { lobbyPresets } from '#/property/property-slice';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { Icon } from '#/widgets/icons/Icon';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { staffChatActions } from '../staff-chat-slice';
import { styles } from './ChatWindow.styles';
import { imageList, type LocalMessage } from './conversation';
import { pickPicture } from './pick-picture';
import { StaffMessage, WindowActions } from './StaffMessage';
import { UnreadButton } from './UnreadButton';
import { useConversation } from './use-conversation';
import { useWayToUnread } from './use-way-to-unread';
import { WindowBar } from './WindowBar';

const SCROLL_DELAY = 1000;
const VIEWER_PAUSE = 1000;

/** Where a member of staff sees to what a guest asks for. */
function openRequests() {
  const node = findNodeByTag(currentState().property.guestServices?.lobby, 'open_fulfillment_request');
  // A hotel whose lobby has no such node gets no page, and the press does nothing.
  if (!node.id) return;
  const params = { node, parent: null, isBrandLobby: false, presets: lobbyPresets(), childStack: true };
  navigate('TopListNode', params, node.id);
}

/** One room of the staff's chat, or what two of them have to say to one another. */
export function ChatWindow({ navigation, route }: ScreenProps<'ChatWindow'>) {
  const params = route.params ?? {};
  const dispatch = useAppDispatch();
  const look = useAppSelector(barColors, shallowEqual);
  const list = useRef<MessageListHandle>(null);
  const isKeyboardShown = useKeyboardShown();
  const userId = useAppSelector(({ account }) => account.info?.id ?? 1);
  // The next message that comes may be another room's.
  const [title] = useState(() => params.groupName ?? currentState().staffMenus.titleGroupChat?.titleGroupChat);
  // Requests for messages share one flag in the store, so the origin is checked too. A question
  // that came from a push notification doesn't bring up the busy layer here.
  const isLoading = useAppSelector(
    ({ staffMenus }) => staffMenus.getMessageFetching && staffMenus.getMessageAction?.data.accessFrom === 'chat-window',
  );
  const chat = useConversation(params);
  const { room = 0, localMessages, isChatRoomMuted: isMuted } = chat;

  // Without a list of dependencies this runs after each render, so a phone is locked to portrait
  // again whenever the window renders.
  useEffect(() => {
    if (!metrics.isTablet) lockToPortrait();
  });
  const unread = useWayToUnread(chat, list);
  // The list gets a second before it scrolls to the message just sent. The window may be closed by
  // then, which is why the ref is checked when the timer fires.
  const showNewest = () => setTimeout(() => list.current?.showNewest(), SCROLL_DELAY);
  const { press: openPicture } = useLastPress<LocalMessage>(VIEWER_PAUSE, ({ _id }) => {
    const imageUrls = imageList(localMessages);
    // The viewer gets all pictures of the conversation and starts at the pressed one. If that one
    // isn't among them, findIndex gives -1 and the viewer starts at 0.
    const imageIndex = Math.max(
      0,
      imageUrls.findIndex(({ messageId }) => messageId === _id),
    );
    navigate('ChatImageViewer', { imageUrls, imageIndex });
  });

  const player = useVoice({
    // A recording goes out as 'uploading', just as a picture does below.
    onSpoken: (spoken) => chat.send({ ...spoken, status: 'uploading' }),
    onFailed: () => navigation.goBack(),
  });
  // The actions are built once and look up the current functions through latest() at the moment of
  // the press. Messages thus share a steady context value and still open pictures from the newest
  // list, not from the one at the first render.
  const actions = useMadeOnce({ openPicture, sendAgain: chat.sendAgain }, (latest) => ({
    busyColor: look.busy,
    player,
    openPicture: (message: LocalMessage) => latest().openPicture(message),
    // Nothing is sent until 'ok' is pressed; 'cancel' just closes the alert.
    sendAgain: (message: LocalMessage) =>
      showAlert(translate('RESEND_ALERT_TITLE'), translate('RESEND_ALERT_SUBTITLE'), [
        { text: 'ok', onPress: () => latest().sendAgain(message) },
        { text: 'cancel', style: 'cancel' },
      ]),
  }));

  // The page underneath learns the room's unread count before the window goes, for instance {
  // unreadMessage: 0, chatRoomId: 502 }. The callback is optional, as the window can be opened
  // without one.
  function leave() {
    Keyboard.dismiss();
    params.onGoBack?.({ unreadMessage: chat.unread, chatRoomId: room });
    navigation.goBack();
  }

  // The bottom edge is left out of the safe area because the foot view fills that space. The foot
  // goes away while the keyboard is shown, so no gap remains between keyboard and composer.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: look.bar }]}>
      <StatusBarStyle screenName="chat-window" backgroundColor={look.bar} />
      <WindowBar
        title={title}
        ink={look.ink}
        isMuted={isMuted}
        onMute={() => dispatch(staffChatActions.requestChatRoomMute({ data: { chatRoomId: room, isMuted: !isMuted } }))}
        onDone={leave}
      />
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <WindowActions value={actions}>
          <MessageList
            ref={list}
            messages={localMessages}
            userId={userId}
            Message={StaffMessage}
            onNearOldest={unread.onNearOldest}
            empty={chat.errorText && <AppText style={styles.empty}>{chat.errorText}</AppText>}
          />
        </WindowActions>
        {unread.isOffered && (
          <UnreadButton background={look.bar} ink={look.ink} onPress={unread.show} onClose={unread.close} />
        )}
        <Composer
          onSend={(text) => {
            chat.send({ text });
            showNewest();
          }}
        >
          <Pressable
            role="button"
            aria-label={spokenName('picture')}
            style={styles.tool}
            onPress={() =>
              pickPicture(({ path, mime }) => {
                // Sending and scrolling wait in the callback, so they happen when there is a
                // picture and not when the button is pressed.
                chat.send({ image: path, mime, status: 'uploading' });
                showNewest();
              })
            }
          >
            <Icon name="camera" size={22} color={color.titleTextColor} />
          </Pressable>
          <Pressable role="button" aria-label={translate('GUEST_REQUEST')} style={styles.tool} onPress={openRequests}>
            <Icon name="inbox" size={24} color={color.titleTextColor} />
          </Pressable>
        </Composer>
        {!isKeyboardShown && <View style={styles.foot} />}
        {isLoading && <BusyLayer isPassable color={look.busy} />}
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}
