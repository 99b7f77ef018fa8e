/*
 * Shows a form's value as a button that opens a picker screen, and gets the choice back through a
 * callback passed as a route parameter. For the input `state_address_code` the choice can take two
 * steps: a country, whose states are requested through the store, and then a state. The text shown
 * comes from `data`, so a choice appears only once the form passes it back.
 */
import { useEffect, useState } from 'react';
import { Pressable } from 'react-native';
import type { Id } from '#/core/records';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { navigate } from '#/navigation/navigation-service';
import { locationActions } from '#/property/location-slice';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './CountryPickerSelector.styles';
import type { Country } from './countries';

/** A country first; for a state, that follows as soon as it is chosen. */
export type CountryAnswer = { country: string; country_code: string } | { id?: Id; name: string; code: string };

interface Props {
  /** The form's field; it is only read. */
  data: { input_name?: string; full_width?: unknown; default?: unknown; placeholder?: string; values?: unknown };
  /** For a screen reader. */
  label?: string;
  callBack?: (answer: CountryAnswer) => void;
}

/** A form's field for a country, a nationality or the state of an address. */
export function CountryPickerSelector({ data, label, callBack }: Props) {
  const isState = data.input_name === 'state_address_code';
  const { country_address: country, country_address_code: code } = useAppSelector(({ account }) => account.info) ?? {};
  const dispatch = useAppDispatch();
  // With both a country and its code in the account, the first press goes straight to the states;
  // otherwise a country is asked for first.
  const [hasStates, setHasStates] = useState(Boolean(country && code));

  // biome-ignore lint/correctness/useExhaustiveDependencies: only for the country that the form opened with
  useEffect(() => {
    // Asks for the states of the account's country at mount, before a first press can open their
    // list.
    if (code) dispatch(locationActions.requestStateByCountry(String(code)));
  }, []);

  function takeState(state: { id?: Id; name?: string; code?: string }) {
    const { name, code } = state;
    // A state without a name or a code is dropped and leaves `hasStates` as it was.
    if (!name || !code || !callBack) return;
    setHasStates(true);
    callBack({ ...state, name, code });
  }
  const chooseState = () => navigate('ListSearchState', { callBack: takeState });

  function takeCountry({ name, code }: Country) {
    if (isState) {
      // The states are requested before their list opens. The form still gets the country from the
      // call below, and the state later in a second answer from `takeState`.
      dispatch(locationActions.requestStateByCountry(code));
      chooseState();
    }
    callBack?.({ country: name, country_code: code });
  }

  // `??` lets an empty string in `values` win over `default`, so a cleared field shows its
  // placeholder and not the default.
  const text = String(data.values ?? data.default ?? '');
  return (
    <Pressable
      role="button"
      aria-label={[label, text || data.placeholder].filter(Boolean).join(', ')}
      style={[styles.field, Boolean(data.full_width) && styles.wideField]}
      onPress={() => (isState && hasStates ? chooseState() : navigate('CountryPicker', { onChoose: takeCountry }))}
    >
      <AppText noTranslate style={[styles.text, !text && styles.hint]}>
        {text || data.placeholder}
      </AppText>
      <Icon name="caret-down" size={16} color={color.tvButtonBorder} style={styles.sign} />
    </Pressable>
  );
}
