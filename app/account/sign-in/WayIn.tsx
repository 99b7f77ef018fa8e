/*
 * Draws the buttons that lead into the app and the OR line between them. WayIn does the work: its
 * corners come from the brand's button preset in the store, its colours from the caller.
 * OutsideWayIn passes it the label, icon and face found in a table under the account's name.
 */
import { Image } from 'expo-image';
import { type ColorValue, Pressable, View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import type { TranslationKey } from '#/i18n/translate';
import { color } from '#/theme/color';
import type { Picture } from '#/theme/image-registry';
import { buttonStylePreset } from '#/theme/preset-looks';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { Icon, type IconType } from '#/widgets/icons/Icon';
import { styles } from './WayIn.styles';

/**
 * A preset that isn't listed here gets PILL.
 */
const RADIUS: Record<string, number> = {
  ROUNDED_BUTTON: 20,
  SQUARE_ROUNDED_BUTTON: 5,
  SQUARE_BUTTON: 0,
  RECTANGLE_BUTTON: 0,
};
/**
 * Half the button's least height, 52 / 2 = 26, which makes the ends of a one-line button fully
 * round. It has to change along with minHeight.
 */
const PILL = 26;

interface WayInProps {
  label: TranslationKey;
  icon?: { type: IconType; name: string };
  /**
   * Tinted as a whole with color, so only its shape counts. It shares one box, 24 wide, with icon,
   * so pass one or the other.
   */
  picture?: Picture;
  /**
   * Left out, whatever lies behind the button shows through.
   */
  face?: ColorValue;
  color: ColorValue;
  /**
   * Falls back to face, so a filled button shows no separate edge.
   */
  border?: ColorValue;
  /** Almost square, whatever the brand's other buttons look like. */
  isFlat?: boolean;
  /** Something is still missing: it can't be pressed yet. */
  isDimmed?: boolean;
  onPress: () => void;
}

/** One of the ways into the app: a wide button with its mark. */
export function WayIn({ label, icon, picture, face, color, border, isFlat, isDimmed, onPress }: WayInProps) {
  // Uses ?? because the square presets give 0, which || would turn into 26.
  const ownRadius = useAppSelector((state) => RADIUS[buttonStylePreset(state)] ?? PILL);
  const borderRadius = isFlat ? 2 : ownRadius;
  // The empty box at the end balances the one with the mark; without it the label would sit 12
  // points too far towards the end. The style is a function so that the pressed look needs no
  // state here.
  return (
    <Pressable
      role="button"
      disabled={isDimmed}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { borderRadius, backgroundColor: face, borderColor: border ?? face },
        isDimmed && styles.dimmed,
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.side}>
        {icon && <Icon {...icon} size={20} color={color} />}
        {picture && (
          <Image source={picture} tintColor={color as string} contentFit="contain" style={{ width: 22, height: 22 }} />
        )}
      </View>
      <AppText upperCase={typography.style.buttonUppercase} numberLines={2} style={styles.label} color={color}>
        {label}
      </AppText>
      <View style={styles.side} />
    </Pressable>
  );
}

/** Who keeps these accounts also says how the button to them looks. */
const OUTSIDE_ACCOUNTS = {
  facebook: {
    label: 'CONTINUE_WITH_FACEBOOK',
    icon: { type: 'font-awesome', name: 'facebook' },
    face: color.facebookBlue,
  },
  line: { label: 'CONTINUE_WITH_LINE', icon: { type: 'fontisto', name: 'line' }, face: color.lineGreen },
  apple: { label: 'CONTINUE_WITH_APPLE', icon: { type: 'font-awesome', name: 'apple' }, face: color.black },
} as const;

interface OutsideWayInProps {
  /**
   * Typed by the table's keys, so an account without an entry doesn't compile.
   */
  account: keyof typeof OUTSIDE_ACCOUNTS;
  onPress: () => void;
}

export const OutsideWayIn = ({ account, onPress }: OutsideWayInProps) => (
  <WayIn {...OUTSIDE_ACCOUNTS[account]} color={color.white} onPress={onPress} />
);

/**
 * The lines take the text's colour unless given their own. Inside this function color is the
 * parameter and hides the imported theme colours.
 */
export const OrLine = ({ color, lineColor = color }: { color: ColorValue; lineColor?: ColorValue }) => (
  <View style={styles.or}>
    <View style={[styles.line, { backgroundColor: lineColor }]} />
    <AppText style={styles.orText} color={color}>
      OR
    </AppText>
    <View style={[styles.line, { backgroundColor: lineColor }]} />
  </View>
);
