/*
 * Offers three genders as radio rows inside the shared editor and saves the code of the chosen
 * one, closing once that has succeeded.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { type TranslationKey, translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { Editor, useEdited, useEditorTint } from './Editor';
import { ChoiceRow } from './rows';
import { useSaving } from './use-saving';

/**
 * The first entry is the value compared with the record and saved; the second is only the
 * translation key of the row's title.
 */
const GENDERS: [gender: string, name: TranslationKey][] = [
  ['M', 'MALE'],
  ['F', 'FEMALE'],
  ['U', 'UNDEFINED'],
];

export function SelectGender({ navigation, route }: ScreenProps<'SelectGender'>) {
  const isFixed = route.params?.guestMemberProfile;
  const person = useEdited(route.params);
  // Undefined until a row is pressed, so the record's gender shows through, even if it arrives
  // after the first render. With neither, no row is on.
  const [chosen, setChosen] = useState<string>();
  const gender = chosen ?? person?.gender ?? '';
  const tint = useEditorTint();
  const { isBusy, save } = useSaving('GENDER', { onSaved: () => navigation.goBack() });

  return (
    <Editor
      navigation={navigation}
      screenName="exp-cuisine"
      title={translate('GENDER')}
      isBusy={isBusy}
      onSave={isFixed ? undefined : () => save({ gender })}
    >
      <View role="radiogroup" aria-label={translate('GENDER')}>
        {GENDERS.map(([value, name]) => (
          <ChoiceRow
            key={value}
            role="radio"
            title={translate(name)}
            tint={tint}
            isOn={gender === value}
            onPress={() => setChosen(value)}
          />
        ))}
      </View>
    </Editor>
  );
}
