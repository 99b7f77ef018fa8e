/*
 * Lets a guest tick what they like among the cuisines or the experiences that the brand offers. A
 * tick comes from two layers: the codes on the guest's record, and over them `changed`, which
 * holds the rows pressed since the page opened. Saving sends the complete list of ticked codes,
 * not the differences, and then goes back. A code on record that the brand doesn't offer has no
 * row and isn't part of what is sent.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { switchLevelInformation } from '#/core/levels';
import { fieldOf } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { Editor, type EditorParams, useEdited, useEditorTint } from '../Editor';
import { ChoiceRow } from '../rows';
import { useSaving } from '../use-saving';
import { optionsOf } from './options';

export interface TasteParams extends EditorParams {
  /** Else the experiences. */
  cuisinePreferences?: boolean;
}

/** What the guest likes to eat, or to do. */
export function ExpCuisinePreferences({ navigation, route }: ScreenProps<'ExpCuisinePreferences'>) {
  const isCuisine = route.params?.cuisinePreferences === true;
  const isFixed = Boolean(route.params?.guestMemberProfile);
  // One word serves three places: "cuisines" is the field of the record, the start of the brand's
  // "cuisines_list", and the key that is saved.
  const kind = isCuisine ? 'cuisines' : 'experiences';
  const title = translate(isCuisine ? 'CUISINES_PREFERENCES' : 'EXPERIENCES_PREFERENCES');
  const held = useEdited(route.params)?.user_loyalty?.[kind];
  const offered = useAppSelector((state) => fieldOf(switchLevelInformation(state), `${kind}_list`));
  const [changed, setChanged] = useState<Record<string, boolean>>({});
  const tint = useEditorTint();
  const { isBusy, save } = useSaving('ExpPreferences', { onSaved: () => navigation.goBack() });

  // Option codes are object keys and so strings; a record that holds the number 12 has to become
  // "12" to match. Anything but an array counts as no choices.
  const heldCodes = Array.isArray(held) ? held.map(String) : [];
  // A row that was unticked has false in `changed`, which ?? keeps, so it stays off although the
  // record still holds its code.
  const options = optionsOf(offered).map((option) => ({
    ...option,
    isChosen: changed[option.code] ?? heldCodes.includes(option.code),
  }));

  function saveChoices() {
    const codes = options.filter(({ isChosen }) => isChosen).map(({ code }) => code);
    save({ user_loyalty_attributes: { [kind]: codes } });
  }

  return (
    <Editor
      navigation={navigation}
      screenName="exp-cuisine"
      title={title}
      isBusy={isBusy}
      // Saving a list that hasn't arrived would empty the guest's own.
      onSave={isFixed || !options.length ? undefined : saveChoices}
    >
      <View role="group" aria-label={title}>
        {options.map(({ code, title: name, isChosen }) => (
          <ChoiceRow
            key={code}
            role="checkbox"
            title={name}
            tint={tint}
            isOn={isChosen}
            isFixed={isFixed}
            onPress={() => setChanged({ ...changed, [code]: !isChosen })}
          />
        ))}
      </View>
    </Editor>
  );
}
