/*
 * Offers a button that asks for the hotel's chat window, shown when `showBtnMessage` allows it and
 * the user isn't staff. A press runs through `useLastPress` to a dispatch that carries the hotel's
 * chat data and its icon. While the press counts, the button is dimmed and marked as busy.
 */
import { View } from 'react-native';
import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { hotelChat, showBtnMessage } from '#/core/levels';
import { isStaff } from '#/core/roles';
import { useLastPress } from '#/core/screen-hooks';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { buttonStylePreset, hotelColor } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { styles } from './detail/parts.styles';

const PAUSE = 2000;

/** A way to the front desk for whoever doesn't find an answer among their requests. */
export function ChatInvitation() {
  const dispatch = useAppDispatch();
  const isOffered = useAppSelector((state) => showBtnMessage(state) && !isStaff(state));
  const accent = useAppSelector(({ property }) =>
    hotelColor(property.presets, 'app_home_color_primary', color.darkGrayColor),
  );
  const { pressed, press } = useLastPress(PAUSE, () => {
    // Read when the callback runs, not while drawing, so the check below sees the property and
    // account of that moment. If either is missing, the press opens nothing.
    const { property, account } = currentState();
    if (!property.info || !account.info) return;
    const smoochDisplayLogo = property.info.property_system_icon;
    dispatch(guestChatActions.requestOpenChatWindow({ ...hotelChat(), smoochDisplayLogo }));
  });
  // Must stay below the hooks: React needs the same hooks in the same order at each drawing,
  // offered or not.
  if (!isOffered) return null;
  return (
    <View style={styles.chat}>
      <AppText style={styles.chatText}>NEED_GENERAL_HELP</AppText>
      <AppButton
        noTranslateText
        label={translate('CHAT_NOW')}
        preset={buttonStylePreset()}
        size="90%"
        resourceType="Property"
        bgColor={accent || color.darkGrayColor}
        textStyle={theme.title.large}
        textButtonColor="#fff"
        aria-busy={Boolean(pressed)}
        style={{ opacity: pressed ? 0.6 : 1 }}
        onPress={() => press(true)}
      />
    </View>
  );
}
