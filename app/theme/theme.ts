/*
 * Assembles the `theme` object from the typography, the colours and the variables computed for the
 * window. `mapFont` expands a font family into one entry per size step, and `theme` holds these
 * sets twice, plain and with the text transforms. All of it is evaluated once at import, with the
 * window size read just before, so the object holds plain values and doesn't follow later changes
 * of the window.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { platformName } from '#/platform/device/device';
import { getWindowSize } from '#/platform/device/screen';
import { color } from './color';
import { styleVariables } from './style-variables';
import { SIZE_STEPS, type SizeStep, type TopSpaces, typography } from './typography';
import type { TextTransform } from './typography-style';

/**
 * One entry of a set made by `mapFont`. Its fields carry the names of text style properties, so an
 * entry can be spread into a text style.
 */
interface Font {
  fontFamily: string;
  fontSize: number;
  textTransform: TextTransform;
  paddingTop?: number;
}

/** A face in every size of the theme. */
export function mapFont(fontFamily: string, textTransform: TextTransform = 'none', topSpaces?: TopSpaces) {
  // Sizes are stored under names with a leading `$`, so a step is prefixed for the lookup but
  // stays bare as the key of the result. The tuple annotation keeps key and font apart in the
  // type; otherwise each pair would be inferred as an array of either. Without `topSpaces` the
  // padding is an explicit 0.
  const fonts = SIZE_STEPS.map((step): [SizeStep, Font] => [
    step,
    {
      fontFamily,
      fontSize: typography.size[`$${step}`],
      textTransform,
      ...(topSpaces ? topSpaces[step] : { paddingTop: 0 }),
    },
  ]);
  // `Object.fromEntries` knows only string keys, and the cast brings the steps back. It holds as
  // long as `SIZE_STEPS` lists each `SizeStep`; a step left out would be undefined at run time
  // without a compile error.
  return Object.fromEntries(fonts) as Record<SizeStep, Font>;
}

const { type, transform, paddingFont, style } = typography;
/**
 * Has to stand above `theme`, which copies its fields one by one.
 */
const values = styleVariables(getWindowSize(), platformName);

/**
 * Returns its argument unchanged and exists for the types: the literal is checked against
 * `ViewStyle`, and a value such as 'row' isn't widened to string, which a style property would
 * refuse.
 */
const box = (own: ViewStyle) => own;
/**
 * The same for texts, whose `color` and `fontSize` a `ViewStyle` doesn't allow. The result has the
 * wide type, with optional fields, so entries whose number is read on its own, such as
 * `iconCloseOrBack`, are better left as plain objects.
 */
const text = (own: TextStyle) => own;

/** Sizes and shared styles for the window that the app started in. */
export const theme = {
  title: mapFont(type.title, 'none', paddingFont),
  regular: mapFont(type.regular),
  normal: mapFont(type.normal),
  transform: {
    title: mapFont(type.title, transform.title, paddingFont),
    regular: mapFont(type.regular, transform.regular),
    normal: mapFont(type.normal, transform.normal),
  },
  roundness: values.$roundness,
  iconSize: values.$iconSize,
  iconSizeRoundedButton: values.$iconSizeRoundedButton,
  iconSizeRoundedWidthButton: values.$iconSizeRoundedWidthButton,
  widthIcon: values.$widthIcon,
  heightIcon: values.$heightIcon,
  iconPicker: values.$iconPicker,
  modalGuestReqHeightRatio: values.$heightGuestReqRatio,
  modalSpaHeightRatio: values.$heightSpaRatio,
  modalSpaTimeOutHeightRatio: values.$heightSpaTimeOutRatio,
  pickerDateTimeText: values.$dateTimePickerText,
  isAndroidTablet: values.$isAndroidTablet,
  colors: { primary: color.primary },
  fonts: { input: typography.size.$input },
  screen: {
    mainContainer: box({ width: '100%', height: '100%', backgroundColor: color.transparent }),
    center: box({ justifyContent: 'center', alignItems: 'center' }),
  },
  lobby: {
    lobbyRowHeight: values.$lobbyRowHeight,
    lobbyRowHeightRatio: values.$lobbyRowHeightRatio,
    lobbyRowHeightPoster: values.$lobbyRowHeightPoster,
    lobbyRowLineHeight: values.$lobbyRowLineHeight,
    lobbyRowBageSize: values.$lobbyRowBageSize,
    lobbyRowIconSize: { fontSize: values.$lobbyRowIconSize },
    lobbyRowSubTitle: values.$lobbyRowSubTitle,
    lobbyDotWidth: values.$lobbyDotWidth,
    lobbyDotPadding: values.$lobbyDotPadding,
    lobbyPromoButtonWidth: values.$lobbyPromoButtonWidth,
    lobbyPromoV3ButtonWidth: values.$lobbyPromoV3ButtonWidth,
    lobbyPromoHeight: values.$lobbyPromoHeight,
    lobbyPromoHeightV3: values.$lobbyPromoHeightV3,
    lobbyPromoContentHeight: values.$lobbyPromoContentHeight,
    lobbyLogoHeight: values.$lobbyLogoHeight,
    lobbyPaginationHeight: values.$lobbyPaginationHeight,
    lobbyHotelLogoWidth: values.$lobbyHotelLogoWidth,
    lobbyBrandLogoWidth: values.$lobbyBrandLogoWidth,
    lobbyRowIconFixedItemSlimSize: { fontSize: values.$lobbyRowIconFixedItemSlimSize },
    lobbyRowIconFixedItemSlimSizeNoTitle: { fontSize: values.$lobbyRowIconFixedItemSlimSizeNoTitle },
    lobbyLineWidth: values.$lobbyLineWidth,
    lobbyLineHeight: values.$lobbyLineHeight,
  },
  rightMenu: {
    header: box({
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
      paddingHorizontal: 5,
      paddingTop: 10,
    }),
    closeButtonContainer: box({
      justifyContent: 'center',
      alignItems: 'center',
      padding: 15,
      backgroundColor: color.primary,
    }),
    titleView: box({ flex: 1, justifyContent: 'center', alignItems: 'flex-start', paddingStart: 0 }),
    title: text({ color: '#ffffff', fontSize: 15, paddingStart: 0, paddingTop: 0 }),
    iconCloseOrBack: { fontSize: 25 },
  },
  topBarFolio: { logoWidth: values.$topBarFolioLogoWidth, logoHeight: values.$topBarFolioLogoWidth },
  folio: { headerHeight: values.$folioHeaderHeight, itemHeight: values.$folioItemHeight },
  signUp: {
    inputFloat: style.inputFloat,
    textInstruction: { ...style.instruction_medium, color: color.placeholder },
    extraInputTop: values.$signUpInputExtraTop,
  },
  /** Covers the screen. */
  viewIndicator: box({ position: 'absolute', zIndex: 9, top: 0, right: 0, left: 0, bottom: 0 }),
  indicator: box({}),
  webView: { panelControlHeight: values.$panelControlHeight },
  login: { loginButtonWidth: values.$loginButtonWidth },
  tvRemote: { paddingControlButton: values.$paddingControlButton },
  hub: { height: values.$hubBarHeight },
  light: { iconSize: values.$lightIconSize },
  isIpadPortrait: values.$isIpadPortrait,
  isIpadLandscape: values.$isIpadLandscape,
  isIpadProPortrait: values.$isIpadProPortrait,
  isIpadProLandscape: values.$isIpadProLandscape,
};
