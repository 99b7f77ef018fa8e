import { View } from 'react-native';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { styles } from './Notice.styles';

interface NoticeProps {
  title?: string;
  text: string;
  /** The first one is what most people will want. */
  buttons: { label: string; onPress: () => void }[];
}

/** Stands where a screen should be, and says why it isn't there. */
export const Notice = ({ title, text, buttons }: NoticeProps) => (
  <View style={styles.page}>
    {title && (
      <AppText noTranslate role="heading" style={styles.title}>
        {title}
      </AppText>
    )}
    <AppText noTranslate style={styles.text}>
      {text}
    </AppText>
    <View style={styles.buttons}>
      {buttons.map(({ label, onPress }, index) => (
        <AppButton
          key={label}
          preset={index ? 'ROUNDED_BUTTON_OUTLINED_CURVE' : 'ROUNDED_BUTTON'}
          noTranslateText
          label={label}
          textStyle={styles.label}
          onPress={onPress}
        />
      ))}
    </View>
  </View>
);
