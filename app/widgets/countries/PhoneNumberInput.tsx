/*
 * Takes a phone number in two parts, a calling code from the country picker and a number typed by
 * hand, and answers with both parts when either changes. The parts live in the component's own
 * state; the starting props are read only at mount. The presets colour the row, with white as the
 * fallback.
 */
import { useState } from 'react';
import { Pressable, TextInput, View } from 'react-native';
import { getPresetByKey } from '#/core/presets';
import type { Presets } from '#/core/records';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import { leftToRight } from '#/platform/direction';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './PhoneNumberInput.styles';

export interface PhoneAnswer {
  /** "+66" when the country was chosen just now, else the code as the field holds it. */
  country_code: string | number;
  phone_number: string;
}

interface Props {
  data: { input_name?: string };
  /** For a screen reader. */
  label?: string;
  callBack?: (answer: PhoneAnswer) => void;
  // What a "phone" field starts with.
  phoneNumber?: string;
  countryNumber?: string | number;
  brandPresets?: Presets | null;
  propertyPresets?: Presets | null;
}

/**
 * Used as the input's `maxLength`, which counts characters: spaces and dashes use it up as well as
 * digits.
 */
const LONGEST_NUMBER = 15;

/** A form's field for a phone number with its calling code. */
export function PhoneNumberInput({ data, label, callBack, brandPresets, propertyPresets, ...start }: Props) {
  const isOwnPhone = data.input_name === 'phone';
  // Only the input named `phone` takes the starting values. Another, such as `home_phone`, begins
  // with an empty number and the code 0 even when they are passed.
  const [number, setNumber] = useState((isOwnPhone && start.phoneNumber) || '');
  const [code, setCode] = useState((isOwnPhone && start.countryNumber) || 0);
  const backgroundColor = getPresetByKey(propertyPresets, brandPresets, 'app_top_nav_bg_color', color.white);
  // The plus sign is drawn by itself at the start of the row, so "+66" and 66 both show as "66"
  // here. The code 0 shows as an empty box.
  const shownCode = code ? String(code).replace('+', '') : '';

  function type(phone_number: string) {
    // The new text is passed on directly, since `number` keeps its old value until the next
    // render.
    callBack?.({ country_code: code, phone_number });
    setNumber(phone_number);
  }

  const chooseCode = () =>
    navigate('CountryPicker', {
      hasCallingCodes: true,
      onChoose({ callingCode }) {
        // A country without a calling code leaves the earlier code in place and sends no answer.
        if (!callingCode) return;
        // The state keeps the bare number: choosing Thailand answers with "+66", and the next
        // change to the text answers with 66.
        setCode(callingCode);
        callBack?.({ country_code: `+${callingCode}`, phone_number: number });
      },
    });

  return (
    <View {...leftToRight}>
      <View style={[styles.row, { backgroundColor }]}>
        <AppText noTranslate aria-hidden style={styles.text}>
          +
        </AppText>
        <Pressable
          role="button"
          aria-label={[translate('SELECT_COUNTRY'), shownCode && `+${shownCode}`].filter(Boolean).join(', ')}
          style={({ pressed }) => [styles.code, pressed && styles.pressed]}
          onPress={chooseCode}
        >
          <AppText noTranslate style={styles.text}>
            {shownCode}
          </AppText>
          <Icon name="caret-down" size={14} color={color.titleTextColor} />
        </Pressable>
        <TextInput
          value={number}
          onChangeText={type}
          aria-label={label ?? translate('PHONE_NUMBER')}
          placeholder={translate('PHONE_NUMBER')}
          placeholderTextColor={color.placeholder}
          inputMode="tel"
          autoComplete="tel-national"
          autoCorrect={false}
          spellCheck={false}
          maxLength={LONGEST_NUMBER}
          style={styles.number}
        />
      </View>
    </View>
  );
}
