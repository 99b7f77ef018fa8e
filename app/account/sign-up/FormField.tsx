/*
 * Puts the shared text input into the form's box and colours, and passes its text straight to the
 * form. The field holds no text of its own, so the caller has to give back what onChange reports.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';
import { SignupTextInput } from '#/widgets/fields/SignupTextInput';
import { styles } from './SignUp.styles';

/**
 * The four borrowed props reach the input; the colours and the eye icon are settled here.
 */
interface Props
  extends Pick<
    ComponentProps<typeof SignupTextInput>,
    'keyboardType' | 'autoComplete' | 'autoCapitalize' | 'password'
  > {
  label: TranslationKey;
  /**
   * A missing value becomes an empty text, which keeps the input controlled from its first render.
   */
  value?: string;
  /** Somebody else keeps it: it can't be changed here. */
  isLocked?: boolean;
  onChange: (text: string) => void;
}

/** A line of the form. */
export function FormField({ label, value = '', isLocked, password, onChange, ...input }: Props) {
  // Stands in as the highlight where the brand's sign-up style names no colour of its own.
  const brandColor = useAppSelector((state) =>
    getPresetByKey(null, switchLevelPresets(state), 'app_brand_color_primary', color.primary),
  );
  return (
    <View style={[styles.field, isLocked && styles.locked]}>
      <SignupTextInput
        {...input}
        value={value}
        onChangeText={onChange}
        placeholderText={translate(label).toUpperCase()}
        editable={!isLocked}
        password={password}
        enableEyeIcon={password}
        eyeIconStyle={styles.eye}
        eyeIconColor={color.charcoal}
        highlightColor={typography.style.signUp.floatTextInputTopColor ?? brandColor}
        textDefaultColor={color.charcoal}
        textInputColor={isLocked ? color.charcoal : color.black}
      />
    </View>
  );
}
