/*
 * Lets a guest pick one option of a single kind, with "no preference" as a row of its own in
 * front. The options arrive as a param, while the choice on record is read from the account in the
 * store. A press only marks a row; saving sends the marked code and goes back.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { Editor, useEditorTint } from '../Editor';
import { ChoiceRow } from '../rows';
import { useSaving } from '../use-saving';
import { optionsIn } from './options';
import { chosenCode, NO_PREFERENCE } from './room-kinds';

export interface RoomKindParams {
  /** Code → title. */
  item?: unknown;
  title?: string;
  /**
   * The key under which the choice is sent. Reading goes through chosenCode, which turns "pillow"
   * into the record's field "pillow_type".
   */
  parentCode?: string;
  /**
   * Goes out with each save made here, so the caller has to pass the present value; left out, it
   * is sent as false.
   */
  accessibleRoom?: boolean;
}

/** One kind of preference, such as the pillow. */
export function RoomPreferencesDetail({ navigation, route }: ScreenProps<'RoomPreferencesDetail'>) {
  const { item, title = '', parentCode = '', accessibleRoom = false } = route.params ?? {};
  // Undefined while the account has no loyalty data, and then no row is marked. With that data but
  // no choice in it, this is NO_PREFERENCE and the first row is marked.
  const held = useAppSelector(({ account }) => chosenCode(parentCode, account.info?.user_loyalty));
  const [chosen, setChosen] = useState<string>();
  const options = [{ code: NO_PREFERENCE, title: translate('NO_PREFERENCES') }, ...optionsIn(item)];
  // The guest's press outranks the record. A code on record that is no longer among the options
  // finds no row, so none is marked.
  const current = options.find(({ code }) => code === (chosen ?? held))?.code ?? '';
  const tint = useEditorTint();
  const { isBusy, save } = useSaving('RoomPreferences', { onSaved: () => navigation.goBack() });
  const saveChoice = () =>
    save({ user_loyalty_attributes: { [parentCode]: current, accessible_room: accessibleRoom } });

  return (
    <Editor navigation={navigation} screenName="room-preferences" title={title} isBusy={isBusy} onSave={saveChoice}>
      <View role="radiogroup" aria-label={title}>
        {options.map((option) => (
          <ChoiceRow
            key={option.code}
            role="radio"
            title={option.title.toUpperCase()}
            tint={tint}
            isOn={option.code === current}
            onPress={() => setChosen(option.code)}
          />
        ))}
      </View>
    </Editor>
  );
}
