/*
 * Offers up to four round buttons on the clock: chat, requests, room controls and home. The store
 * decides about the first three, while home is there in any case. Requests and room controls go
 * back from the clock and then run the action that the top bar has for them. Chat takes a path of
 * its own through useLastPress, and home navigates straight to the lobby.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { getPresetByKey } from '#/core/presets';
import { useLastPress } from '#/core/screen-hooks';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { Navigation } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { Badge } from '#/widgets/Badge';
import { Icon } from '#/widgets/icons/Icon';
import { MyRequestIcon } from '#/widgets/top-bar/MyRequestIcon';
import { RoomControlSign } from '#/widgets/top-bar/TopBarButtons';
import { CHAT_DELAY, openChatWindow, pressButton } from '#/widgets/top-bar/top-bar-actions';
import { requestIconStyle, roomControlButton, unreadLiveChat } from '#/widgets/top-bar/top-bar-buttons';
import { styles } from './ClockBar.styles';

interface DiscProps {
  label: string;
  testID?: string;
  isPressed?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The pressed look has two sources: a finger on the disc, or isPressed, with which the chat button
 * shows it after the finger has gone.
 */
const Disc = ({ label, testID, isPressed, onPress, children }: DiscProps) => (
  <Pressable
    role="button"
    aria-label={label}
    testID={testID}
    onPress={onPress}
    style={({ pressed }) => [styles.disc, (pressed || isPressed) && styles.pressed]}
  >
    {children}
  </Pressable>
);

const glyph = { size: metrics.icons.small, color: color.white };

function ChatButton({ navigation }: Props) {
  const dispatch = useAppDispatch();
  const unread = useAppSelector(unreadLiveChat);
  const presets = useAppSelector(({ property }) => property.presets);
  const { pressed, press } = useLastPress(CHAT_DELAY, () => {
    // Reads the store when the callback runs, not when the button was drawn. If the account or the
    // property has gone by then, nothing happens and the clock stays open.
    const { account, property } = currentState();
    if (!account.info || !property.info) return;
    // Going back comes first, so that the chat opens from the screen beneath the clock.
    navigation.goBack();
    openChatWindow();
  });
  return (
    <Disc
      label={translate('MESSAGES')}
      isPressed={Boolean(pressed)}
      onPress={() => {
        // Dispatched before the press is handed on, so that the flag is already in the store when
        // the chat window opens.
        dispatch(guestChatActions.setRefreshChatList(true));
        press(true);
      }}
    >
      <Icon name="comments" {...glyph} />
      <Badge
        number={unread}
        color={getPresetByKey(presets, null, 'app_home_badge_number_text_color', color.secondary)}
        backgroundColor={getPresetByKey(presets, null, 'app_brand_menu_badge_highlight_color', color.primary)}
        style={styles.badge}
      />
    </Disc>
  );
}

interface Props {
  navigation: Navigation;
}

/** The ways from the clock to what a guest needs at once. Each closes it first. */
export function ClockBar({ navigation }: Props) {
  // While this is false ChatButton is not mounted, so its selectors and its press hook do not run
  // either. Boolean reduces the result to true or false, and a new account object with the same
  // outcome causes no render.
  const hasChat = useAppSelector(({ account, property }) =>
    Boolean(account.info && property.presets?.app_feature_enable_message_badge),
  );
  const isPaired = useAppSelector(isCurrentlyPaired);
  const hasBell = useAppSelector(requestIconStyle);
  const hasControls = useAppSelector((state) => roomControlButton(state).shouldShowRoomControl);
  // Takes the name of a button and returns its handler, so leave('my-request') in the markup does
  // nothing until the press. The order inside matters: the clock is told to go before the action
  // navigates anywhere.
  const leave = (button: 'my-request' | 'room-control') => () => {
    navigation.goBack();
    pressButton[button]({ navigation });
  };

  return (
    <View style={styles.bar}>
      {hasChat && <ChatButton navigation={navigation} />}
      {isPaired && hasBell && (
        <Disc label={translate('MY_REQUEST')} onPress={leave('my-request')}>
          <MyRequestIcon iconSize={metrics.icons.small} />
        </Disc>
      )}
      {isPaired && hasControls && (
        <Disc label={translate('ROOM_CONTROLS')} testID="roomControlIconView" onPress={leave('room-control')}>
          <RoomControlSign tint={color.white} />
        </Disc>
      )}
      <Disc label={translate('TV_HOME')} onPress={() => navigation.navigate('MainLobby')}>
        <Icon name="home" {...glyph} />
      </Disc>
    </View>
  );
}
