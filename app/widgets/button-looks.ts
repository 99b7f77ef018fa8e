/*
 * Turns the name of a button preset into a description of its look: container style, label preset
 * and colour, glyph and image. Small builders make the families of filled, outlined and full-width
 * buttons, and one table joins them to their names. Sizes are worked out once on loading, while a
 * container is a function that takes the caller's colours and slimness at drawing time. Names
 * outside the table get the plain look.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import type { TextPreset } from './AppText';

const { baseMargin, smallMargin, mediumMargin, doubleBaseMargin, tripleBaseMargin, sixBaseMargin, navBarHeight } =
  metrics;

/**
 * Both directions of each iPad kind are asked, so holding it upright or sideways makes no
 * difference.
 */
const isLargeTablet =
  theme.isIpadPortrait || theme.isIpadLandscape || theme.isIpadProPortrait || theme.isIpadProLandscape;

/** What a caller may change of a preset's container. */
export interface Paint {
  bgColor?: string;
  outlineColor?: string;
  borderColor?: string;
  /**
   * Lowers the vertical padding, where the preset heeds it: the filled ones, RECTANGLE_BUTTON and
   * those made by `outlined`.
   */
  slim?: boolean;
}

export interface ButtonLook {
  /**
   * Without it the preset adds no box of its own, as with TEXT_ONLY.
   */
  container?: (paint: Paint) => ViewStyle;
  /** Laid over the caller's own style. */
  fixed?: ViewStyle;
  labelPreset: TextPreset;
  /** "action" follows the presets' colour for texts on call-to-action buttons. */
  labelColor: 'action' | 'charcoal' | 'snow';
  labelStyle?: TextStyle;
  /** Whether the brand's button text is laid over the caller's: always, also at the sides; or never. */
  brandText?: 'always' | 'never';
  /** The glyph's size; none is drawn without it. */
  glyphSize?: number;
  /**
   * Set for the filled family alone; RECTANGLE_BUTTON shares its glyph size and image but not
   * this.
   */
  hasIconStyle?: boolean;
  hasImage?: boolean;
}

const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' };

/**
 * On a large tablet the given value is ignored, so `slim` changes nothing there for presets that
 * pad through here. RECTANGLE_BUTTON sets its padding directly and stays slim on tablets too.
 */
const padding = (phone: number): ViewStyle => ({
  paddingHorizontal: doubleBaseMargin,
  paddingVertical: isLargeTablet ? tripleBaseMargin : phone,
});
const slimPadding = (slim?: boolean) => (slim ? baseMargin * 0.8 : mediumMargin);

/**
 * The filled presets differ only in their corners: 0 is square, `sixBaseMargin` the roundest of
 * the three.
 */
const filled = (borderRadius: number): ButtonLook => ({
  container: ({ bgColor, slim }) => ({
    ...centred,
    ...padding(slimPadding(slim)),
    flexDirection: 'row',
    marginBottom: smallMargin,
    borderRadius,
    backgroundColor: bgColor || color.primary,
  }),
  labelPreset: 'BUTTON_LABEL',
  labelColor: 'action',
  glyphSize: theme.iconSizeRoundedButton,
  hasIconStyle: true,
  hasImage: true,
});

const outline = ({ outlineColor }: Paint) => ({
  ...centred,
  borderWidth: 1,
  borderColor: outlineColor || color.blackOpacity20Percent,
});

/**
 * The fill stays white whatever `bgColor` says; only the outline takes the caller's colour.
 */
const outlined = (borderRadius: number): ButtonLook => ({
  container: (paint) => ({
    ...outline(paint),
    ...padding(slimPadding(paint.slim)),
    borderRadius,
    backgroundColor: color.white,
  }),
  labelPreset: 'BUTTON_LABEL',
  labelColor: 'charcoal',
});

/**
 * `more` is spread last and can therefore replace any of the common styles, as
 * FULL_WIDTH_BUTTON_THREE_TEXT does with `justifyContent`.
 */
const fullWidth = (height: number, more?: ViewStyle): ButtonLook => ({
  container: ({ bgColor }) => ({
    ...centred,
    flexDirection: 'row',
    width: '100%',
    height,
    backgroundColor: bgColor || color.primary,
    ...more,
  }),
  labelPreset: 'FULL_WIDTH_BUTTON_LABEL',
  labelColor: 'action',
  labelStyle: theme.title.large,
});
/**
 * A navigation bar of 50 gives 75 on a tablet and 55 elsewhere. FULL_WIDTH_BUTTON_2 keeps the
 * factor 1.1 on both.
 */
const barHeight = navBarHeight * (metrics.isTablet ? 1.5 : 1.1);
const topRadius = metrics.normalizeMargin.baseMargin;

/**
 * Shared by the presets without a box and by unknown names, so a change here reaches them all.
 */
const plain: ButtonLook = { labelPreset: 'BUTTON_LABEL', labelColor: 'snow' };

const glyphOnly: ViewStyle = { alignItems: 'flex-start', justifyContent: 'center', paddingVertical: baseMargin };

/**
 * `satisfies` checks each entry but keeps the exact keys, from which `ButtonPreset` is made.
 */
const looks = {
  ROUNDED_BUTTON: filled(sixBaseMargin),
  SQUARE_BUTTON: filled(0),
  SQUARE_ROUNDED_BUTTON: filled(smallMargin),
  ROUNDED_BUTTON_OUTLINED: outlined(smallMargin),
  ROUNDED_BUTTON_OUTLINED_CURVE: outlined(sixBaseMargin),
  SQUARE_ROUNDED_BUTTON_OUTLINED: {
    // Unlike the other outlined presets, this one accepts a fill colour and pays no heed to
    // `slim`.
    container: (paint) => ({
      ...outline(paint),
      ...padding(baseMargin),
      borderRadius: smallMargin,
      backgroundColor: paint.bgColor || color.white,
    }),
    labelPreset: 'BUTTON_LABEL',
    labelColor: 'charcoal',
  },
  RECTANGLE_BUTTON: {
    container: ({ bgColor, borderColor, slim }) => ({
      ...centred,
      flexDirection: 'row',
      paddingHorizontal: doubleBaseMargin,
      paddingVertical: slimPadding(slim),
      marginBottom: smallMargin,
      backgroundColor: bgColor || color.primary,
      borderColor,
    }),
    labelPreset: 'BUTTON_LABEL',
    labelColor: 'action',
    glyphSize: theme.iconSizeRoundedButton,
    hasImage: true,
  },
  CARD_BUTTON: { ...plain, fixed: { borderTopLeftRadius: 0, borderTopRightRadius: 0 } },
  TEXT_ONLY: plain,
  FULL_WIDTH_BUTTON: fullWidth(barHeight),
  FULL_WIDTH_BUTTON_TOP_ROUNDED: fullWidth(barHeight, {
    borderTopLeftRadius: topRadius,
    borderTopRightRadius: topRadius,
  }),
  FULL_WIDTH_BUTTON_2: { ...fullWidth(navBarHeight * 1.1), brandText: 'never' },
  FULL_WIDTH_BUTTON_THREE_TEXT: { ...fullWidth(barHeight, { justifyContent: 'flex-start' }), brandText: 'always' },
  ICON_BUTTON: {
    ...plain,
    // A container, whereas ICON_BUTTON_LEFT uses `fixed`, which the caller's own style can't
    // override.
    container: () => ({ ...glyphOnly, paddingEnd: tripleBaseMargin }),
    glyphSize: theme.iconSize,
  },
  ICON_BUTTON_LEFT: { ...plain, fixed: { ...glyphOnly, marginStart: mediumMargin }, glyphSize: theme.iconSize },
} satisfies Record<string, ButtonLook>;

/** The presets; a brand's own choice arrives as a text. */
export type ButtonPreset = keyof typeof looks | (string & {});

/** Any other preset, or none, leaves the caller's style alone. */
export const buttonLook = (preset = ''): ButtonLook =>
  Object.hasOwn(looks, preset) ? looks[preset as keyof typeof looks] : plain;

/** The side boxes make room for the text on the right. */
export function sideFlex(preset: ButtonPreset | undefined, rightText: string) {
  // Only the three-text bar with a text on the right needs uneven room; otherwise both sides weigh
  // the same.
  if (preset !== 'FULL_WIDTH_BUTTON_THREE_TEXT' || !rightText) return { left: 1, right: 1 };
  // From 14 characters on, the right side alone grows.
  if (rightText.length > 13) return { left: 1, right: 1.25 };
  // "EUR 95.00" has 9 characters and narrows both sides to 0.8; "EUR 1,250.00" has 12 and keeps
  // them at 1.
  return rightText.length < 11 ? { left: 0.8, right: 0.8 } : { left: 1, right: 1 };
}
