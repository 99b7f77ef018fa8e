/*
 * Edits a postal address whose parts are typed, or picked on the country and state pages. The
 * guest's record stays as it is: what is altered goes into `changes`, and each render lays that
 * over the record to get the address that is both shown and saved. The state page reads its list
 * from the store, so the states of a country are requested here, on opening and whenever another
 * country is picked. A save sends the whole address, altered or not, and then goes back. With
 * guestMemberProfile set, the fields are locked and the Editor gets no onSave.
 */
import { useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import type { AccountInfo, AddressDetails } from '#/account/account-records';
import { useAppDispatch } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { locationActions } from '#/property/location-slice';
import { SignupTextInput } from '#/widgets/fields/SignupTextInput';
import { Editor, useEdited, useEditorTint } from '../Editor';
import { useSaving } from '../use-saving';
import { styles } from './EditAddress.styles';

type Address = Required<AddressDetails>;

const PARTS = [
  'address_one',
  'address_two',
  'city_address',
  'state_address',
  'state_address_code',
  'postcode',
  'country_address',
  'country_address_code',
] as const satisfies (keyof Address)[];

/** Some records hold the word "undefined" where a part is missing. */
const textOf = (part: unknown) => (part && part !== 'undefined' ? String(part) : '');

/**
 * A change wins over the record even when it is empty, as ?? passes over null and undefined alone.
 * With the city "Utrecht" on record and '' in the changes the result is ''; with || a cleared
 * field would spring back to "Utrecht". Going through PARTS gives each part a string, whatever the
 * record lacks.
 */
const addressOf = (person?: AccountInfo | null, changes: Partial<Address> = {}) =>
  Object.fromEntries(PARTS.map((part) => [part, changes[part] ?? textOf(person?.[part])])) as unknown as Address;

/**
 * A label without a number gets no trailing space, because the filter drops the empty part before
 * the join.
 */
const labelOf = (key: TranslationKey, number = '') => [translate(key).toUpperCase(), number].filter(Boolean).join(' ');

/** Where the guest's post goes. */
export function EditAddress({ navigation, route }: ScreenProps<'EditAddress'>) {
  const isFixed = Boolean(route.params?.guestMemberProfile);
  const person = useEdited(route.params);
  const [changes, setChanges] = useState<Partial<Address>>({});
  const address = addressOf(person, changes);
  // Merges into the latest state, not the one of this render: the country and state pages call
  // back later, through a function made before they opened.
  const change = (more: Partial<Address>) => setChanges((earlier) => ({ ...earlier, ...more }));
  const dispatch = useAppDispatch();
  const tint = useEditorTint();
  const { isBusy, save } = useSaving('Address', { onSaved: () => navigation.goBack() });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only for the country that the editor opened with
  useEffect(() => {
    // A record that already has a country needs its states in the store before the guest opens the
    // state page.
    const code = address.country_address_code;
    if (code && !isFixed) dispatch(locationActions.requestStateByCountry(code));
  }, []);

  const chooseCountry = () =>
    navigate('ListSearchResidence', {
      countryAddress: true,
      callBack({ country, country_code }) {
        // An answer that lacks the name or the code leaves the earlier country and state in place.
        if (!country || !country_code) return;
        dispatch(locationActions.requestStateByCountry(country_code));
        // The old state doesn't belong to the new country. Setting both its parts to '' counts as
        // a change, so the state on record doesn't show through again.
        change({
          country_address: country,
          country_address_code: country_code,
          state_address: '',
          state_address_code: '',
        });
      },
    });

  const chooseState = () =>
    navigate('ListSearchState', {
      callBack: ({ name, code }) => name && code && change({ state_address: name, state_address_code: code }),
    });

  const look = { highlightColor: tint, underlineSize: 1 };
  const field = (part: keyof Address, label: string, autoCapitalize: 'words' | 'characters' = 'words') => (
    <View style={styles.field}>
      <SignupTextInput
        {...look}
        value={address[part]}
        placeholderText={label}
        editable={!isFixed}
        autoCapitalize={autoCapitalize}
        onChangeText={(text) => change({ [part]: text })}
      />
    </View>
  );
  // The Pressable takes the press and speaks for the field, as in "COUNTRY, Netherlands", or just
  // "COUNTRY" while nothing is chosen. The input inside gives the looks: it can't be edited and is
  // hidden from screen readers.
  const choice = (part: keyof Address, label: string, choose: () => void) => (
    <Pressable
      role="button"
      aria-label={[label, address[part]].filter(Boolean).join(', ')}
      disabled={isFixed}
      style={styles.field}
      onPress={choose}
    >
      <View aria-hidden style={styles.choice}>
        <SignupTextInput {...look} value={address[part]} placeholderText={label} editable={false} dropdownIcon />
      </View>
    </Pressable>
  );

  // The state row opens the country page until the address has both a country and its code, since
  // states are asked for by that code.
  return (
    <Editor
      navigation={navigation}
      screenName="user-edit-address"
      title="Address"
      isBusy={isBusy}
      onSave={isFixed ? undefined : () => save(address)}
    >
      <View style={styles.form}>
        {field('address_one', labelOf('ADDRESS', '1'))}
        {field('address_two', labelOf('ADDRESS', '2'))}
        {field('city_address', labelOf('CITY'))}
        {choice('country_address', labelOf('COUNTRY'), chooseCountry)}
        {choice(
          'state_address',
          labelOf('STATE_PROVINCE'),
          address.country_address && address.country_address_code ? chooseState : chooseCountry,
        )}
        {field('postcode', labelOf('POSTAL_CODE'), 'characters')}
      </View>
    </Editor>
  );
}
