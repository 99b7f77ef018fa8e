import type { TextStyle } from 'react-native';
import { AppText, type AppTextProps } from '#/widgets/AppText';

/** A form is read and filled in by everybody: its texts grow with the phone's text size. */
export const MAX_TEXT_GROWTH = 2;

/** Times and quantities stand on one line, also in a typeface whose digits dance. */
export const DIGITS: TextStyle = { fontVariant: ['lining-nums'] };

export const FieldText = ({ style, ...props }: AppTextProps) => (
  <AppText noTranslate maxFontSizeMultiplier={MAX_TEXT_GROWTH} {...props} style={[DIGITS, style]} />
);
