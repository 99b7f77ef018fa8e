/*
 * Lays out the bar at the head of a screen: one thing on the left, the title, and the row of quick
 * buttons. Colours, the two-line rule and the screen's name come from the store, while the number
 * of title lines is measured after layout and fed back into the row's height. Props that the bar
 * doesn't use itself travel on as one object to the colours, the way back and the buttons. The
 * gate against quick taps sits at module level, so bars that are mounted together share it.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { shallowEqual } from 'react-redux';
import { config } from '#/core/config';
import { switchLevelPresets } from '#/core/levels';
import { isTremonaApp } from '#/core/presets';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { firstOfBurst } from '#/core/utils/press-gates';
import { pairingActions } from '#/hub/pairing/pairing-slice';
import { translate } from '#/i18n/translate';
import { toggleLeftDrawer } from '#/navigation/navigation-service';
import { isRTL } from '#/platform/direction';
import { imageRegistry } from '#/theme/image-registry';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './TopBar.styles';
import { TopBarButtons } from './TopBarButtons';
import type { BarContext } from './top-bar-actions';
import { type BackRules, goBackFrom } from './top-bar-back';
import type { TopBarIcon } from './top-bar-buttons';
import { type TopBarPaint, topBarColors } from './top-bar-colors';

/**
 * The three inherited parts are what `topBarColors`, `goBackFrom` and `TopBarButtons` need; a prop
 * taken out by name in `TopBar` no longer reaches them unless it is handed on.
 */
interface Props extends BackRules, BarContext, TopBarPaint {
  /** Goes before `title`, and stands at the start instead of the middle. */
  leftTitle?: string;
  /** Without them the bar has nothing on the right. */
  icons?: readonly TopBarIcon[];
  /**
   * Wins over 'left-menu' in `icons`; a spacer of fixed width stays in its place.
   */
  removeLeftIcon?: boolean;
  /**
   * Holds for the menu as well as for the arrow.
   */
  disableLeft?: boolean;
  style?: StyleProp<ViewStyle>;
}

const { lobby, labelUpperRegular, hamburgerButtonThinner } = typography.style;

/**
 * Later entries override earlier ones, so the main lobby's own style goes last; for other screens
 * that entry is false, which React Native skips.
 */
function titleStyle(screenName?: string): StyleProp<TextStyle> {
  if (config.enableCompanyApp && screenName === 'sign-up') return [theme.title.large, lobby.topBar];
  return [
    theme.transform.title.large,
    lobby.topBar,
    labelUpperRegular,
    screenName === 'main-lobby' && lobby.onlyMainLobbyTitle,
  ];
}

/** The second of two quick taps would meet the arrow of the screen beneath. */
const goBackOnce = firstOfBurst(300, goBackFrom);

interface SideProps {
  tint: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

function MenuButton({ tint, disabled, style }: SideProps) {
  const dispatch = useAppDispatch();
  // A size of 0 from the theme would be kept, as `??` replaces only null and undefined.
  const size = lobby.hamburgerIcon?.size ?? metrics.fonts.xxl;

  // The room list is asked for at each press, before the drawer is toggled, and nothing here waits
  // for the answer.
  function openMenu() {
    dispatch(pairingActions.getListOwnerRoom());
    toggleLeftDrawer();
  }

  return (
    <TouchableOpacity
      role="button"
      aria-label={translate('MENU')}
      disabled={disabled}
      style={[styles.side, styles.menu, style]}
      onPress={openMenu}
    >
      {hamburgerButtonThinner ? (
        <Image
          source={imageRegistry.hamburgerButtonThinner}
          contentFit="contain"
          tintColor={tint}
          style={{ width: size, height: size }}
        />
      ) : (
        <Icon name="bars" size={size} color={tint} accessibilityLabel="hamburger_icon" />
      )}
    </TouchableOpacity>
  );
}

/**
 * The arrow points to where the line of writing starts, so it is mirrored for right-to-left
 * languages. The tap gate isn't in here but in the `onPress` that is passed in.
 */
const BackButton = ({ tint, disabled, style, onPress }: SideProps & { onPress: () => void }) => (
  <TouchableOpacity
    role="button"
    aria-label={translate('BACK')}
    disabled={disabled}
    style={[styles.side, style]}
    onPress={onPress}
  >
    <Icon
      name={isRTL() ? 'angle-right' : 'angle-left'}
      size={metrics.fonts.xxl}
      color={tint}
      accessibilityLabel="back_icon"
    />
  </TouchableOpacity>
);

/** The strip at the head of a screen: the way back or the menu, the title, and quick ways to the guest's stay. */
export function TopBar({ title, leftTitle, icons, removeLeftIcon, disableLeft, style, ...props }: Props) {
  // The selector is a new function at each render, and the shallow comparison keeps equal colours
  // from causing another one.
  const colors = useAppSelector((state) => topBarColors(props, state), shallowEqual);
  const isTwoLined = useAppSelector((state) => isTremonaApp(switchLevelPresets(state)));
  const screenName = useAppSelector((state) => state.metaInfo.onScreenName);
  // One line is assumed until the title has been laid out, so a long title may first appear in the
  // lower row.
  const [titleLines, setTitleLines] = useState(1);
  // Both conditions are needed: a tall single line in a bar that isn't two-lined must not raise
  // the row.
  const isHigh = isTwoLined && titleLines > 1;

  const textStyle = titleStyle(screenName);
  // Flattening merges the list into one object in which the last font size wins. Should no style
  // set one, the 0 makes any title with a height count as two lines.
  const { fontSize = 0 } = StyleSheet.flatten(textStyle);
  // More than twice the font size means two lines: at size 20 a height of 24 gives 1 and 48 gives
  // 2, while exactly 40 still gives 1.
  const countLines = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setTitleLines(layout.height > fontSize * 2 ? 2 : 1);

  return (
    <View style={[styles.bar, style]}>
      <View style={{ backgroundColor: colors.background }}>
        <View style={[styles.row, isHigh && styles.highRow]}>
          {removeLeftIcon ? (
            <View style={styles.noLeft} />
          ) : icons?.includes('left-menu') ? (
            <MenuButton tint={colors.text} disabled={disableLeft} style={isTwoLined && styles.menuOfTwoLined} />
          ) : (
            <BackButton
              tint={colors.text}
              disabled={disableLeft}
              style={Boolean(leftTitle) && styles.backBesideTitle}
              onPress={() => goBackOnce(props)}
            />
          )}
          <View style={[styles.title, Boolean(leftTitle) && styles.leftTitle]}>
            <AppText
              noTranslate
              role="heading"
              numberLines={isTwoLined ? 2 : 1}
              color={colors.text}
              style={textStyle}
              onLayout={countLines}
            >
              {leftTitle || title}
            </AppText>
          </View>
          <TopBarButtons {...props} icons={icons} title={title} tint={colors.icon} />
        </View>
      </View>
    </View>
  );
}
