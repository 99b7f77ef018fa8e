/*
 * Shows a large spinner with a translated name for screen readers while `show` is true, and
 * nothing otherwise, so callers can place it without a condition.
 */
import { ActivityIndicator, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { translate } from '#/i18n/translate';
import { color as palette } from '#/theme/color';

interface Props {
  show: boolean | undefined;
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** The app's busy mark. */
export const TaActivityIndicator = ({ show, color = palette.primary, style }: Props) =>
  show ? (
    <ActivityIndicator size="large" color={color} aria-label={translate('JUST_ONE_MOMENT')} style={style} />
  ) : null;
