/*
 * Styles the underlined input with its floating label, and works out its height from the font
 * size, so that larger text gets a taller field. The label, the dropdown arrow, the button's box
 * and the right icon are placed absolutely over the field.
 */
import { StyleSheet } from 'react-native';
import { isBrowser } from '#/platform/device/device';
import { isRTL } from '#/platform/direction';
import { color } from '#/theme/color';
import { getScreenWidth, metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

const { baseMargin, doubleBaseMargin, tripleBaseMargin, normalizeMargin } = metrics;
const { signUp, instruction_ss } = typography.style;

const input = { ...theme.title.medium, ...signUp.labelTextStyle };

/**
 * Serves both the height on screen and the one reported to the parent. A font size of 16 gives 16
 * plus `normalizeMargin.doubleBaseMargin`; without an argument the input's own size counts.
 */
export const inputHeight = (fontSize = input.fontSize) => fontSize + normalizeMargin.doubleBaseMargin;

/**
 * `besideEye` leaves room for the eye icon and its padding on both sides: an icon of 20 with a
 * margin of 10 needs 40. `besideRightBox` and `rightBox` are both 25% and must change together, or
 * text would run under the button. The dropdown arrow ignores pointer events, so that a press on
 * it reaches the input beneath.
 */
export const styles = StyleSheet.create({
  keyboard: { flex: 1 },
  field: { marginTop: baseMargin },
  inner: { flex: 1 },
  landscape: { paddingHorizontal: getScreenWidth() * 0.15 },
  label: {
    ...theme.title.normal,
    ...signUp.labelTextStyle,
    position: 'absolute',
    marginTop: -normalizeMargin.baseMargin,
    textTransform: signUp.textTransformLabel,
  },
  helper: { fontSize: theme.title.small.fontSize / 1.25, color: 'gray' },
  input: {
    ...input,
    padding: 0,
    fontWeight: 'normal',
    textTransform: signUp.textTransformInput,
    // A browser would move an e-mail address away from its Arabic label.
    textAlign: isBrowser && isRTL() ? 'right' : undefined,
    // The underline shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  eye: { padding: baseMargin },
  besideEye: { paddingEnd: theme.normal.large.fontSize + 2 * baseMargin },
  dropdown: { position: 'absolute', end: 0, top: '50%', pointerEvents: 'none' },
  besideRightBox: { paddingEnd: '25%' },
  rightBox: { position: 'absolute', end: 0, bottom: 0, width: '25%', alignItems: 'flex-end', paddingStart: baseMargin },
  rightButton: {
    width: '100%',
    minHeight: doubleBaseMargin,
    marginBottom: 5,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: tripleBaseMargin / 2,
  },
  rightButtonText: { ...theme.signUp.inputFloat, ...instruction_ss, color: color.white },
  rightIcon: { position: 'absolute', end: '2%', bottom: '20%' },
});
