/*
 * Draws a question with an underlined answer beside or below it; only the answer can be pressed.
 */
import { View } from 'react-native';
import type { TranslationKey } from '#/i18n/translate';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { styles } from './EmailLogin.styles';

interface LinkLineProps {
  question: TranslationKey;
  answer: TranslationKey;
  isOnPicture?: boolean;
  onPress: () => void;
}

/** Another way on, for whom this one doesn't fit. */
export function LinkLine({ question, answer, isOnPicture, onPress }: LinkLineProps) {
  // Last in each style array, so white wins over the usual colour on a picture. Otherwise it is
  // false or undefined, which React Native skips.
  const paint = isOnPicture && { color: color.white };
  return (
    <View style={styles.link}>
      <AppText style={[styles.question, paint]}>{question}</AppText>
      <AppText style={[styles.action, paint]} onPress={onPress}>
        {answer}
      </AppText>
    </View>
  );
}
