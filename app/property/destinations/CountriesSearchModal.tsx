/*
 * Shows a search field over a list of countries or cities and hands the chosen place to the
 * callback in the route's parameters. Typing narrows the list by name; for a city the typed text
 * itself is reported too, so the caller can follow along before anything is tapped. A tap reports
 * the place and closes the modal.
 */
import { useState } from 'react';
import { FlatList, Pressable, type TextInputProps } from 'react-native';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useKeyboardShown } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import type { CompanyCity, CountryReply } from '#/property/company-slice';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { SearchFrame } from '#/widgets/pickers/SearchFrame';
import { has } from './company-lists';
import { styles } from './place-rows.styles';

/**
 * One type for both kinds of row, with everything optional; pickerType decides which name is read.
 */
type Place = Partial<CountryReply & CompanyCity>;

export interface CountriesSearchParams {
  dataSection?: readonly Place[] | null;
  /** "country" or "city" */
  pickerType?: string;
  /** For a city: the country that was chosen before, if any. */
  countrySelected?: string;
  keyboardType?: TextInputProps['keyboardType'];
  /** Gets the place and its position in the list; of a city also each text that is typed, without a position. */
  onPress?: (place: never, index?: number) => void;
}

/** A country, or a city in it. Without a country a city can only be typed: its hotels show below. */
export function CountriesSearchModal({
  navigation,
  route,
}: Pick<ScreenProps<'CountriesSearchModal'>, 'navigation' | 'route'>) {
  // The screen can be opened without parameters, and then shows an empty city search.
  const { dataSection, pickerType, countrySelected, keyboardType, onPress } = route.params ?? {};
  // Holds the list from the first render, so later changes to the parameter don't move the rows
  // under the guest's finger.
  const [places] = useState(dataSection ?? []);
  const [query, setQuery] = useState('');
  const isKeyboardShown = useKeyboardShown();
  const pinColor = useAppSelector((state) =>
    getPresetByKey(null, switchLevelPresets(state), 'app_brand_color_primary', color.primary),
  );
  // Anything but "country", also a missing value, is handled as a city.
  const isCountry = pickerType === 'country';
  const nameOf = (place: Place) => (isCountry ? place.country_name : place.state_name);
  const close = () => navigation.goBack();

  // A typed city goes out with each change, as an object with nothing but state_name. A country
  // has to be tapped, so its text only filters.
  function type(next: string) {
    setQuery(next);
    if (!isCountry) onPress?.({ state_name: next } as never);
  }

  // The list is drawn for a country, or for a city once its country is known. Taps are let through
  // while the keyboard is up, so choosing a row doesn't take a first tap to dismiss it.
  return (
    <SearchFrame
      autoFocus
      label={translate(isCountry ? 'SELECT_COUNTRY' : 'SEARCH_CITY')}
      top={isCountry ? 13 : isKeyboardShown ? 34 : 26}
      style={[styles.card, { width: '80%' }]}
      sign={<Icon name="map-marker" size={24} color={pinColor} />}
      query={query}
      keyboardType={keyboardType}
      onType={type}
      onClose={close}
    >
      {(isCountry || countrySelected) && (
        <FlatList
          data={places.filter((place) => has(nameOf(place), query))}
          keyExtractor={(_, index) => String(index)}
          keyboardShouldPersistTaps="always"
          initialNumToRender={20}
          style={styles.list}
          contentContainerStyle={styles.rows}
          renderItem={({ item: place, index }) => (
            <Pressable
              role="button"
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              onPress={() => {
                // The index counts the rows that are left after filtering: if only the third place
                // matches, it is 0.
                onPress?.(place as never, index);
                // Follows the callback, so the caller has the place before its screen shows again.
                close();
              }}
            >
              {place.icon && <ImagesComponent source={{ uri: place.icon }} resizeMode="contain" style={styles.mark} />}
              <AppText noTranslate style={styles.country}>
                {nameOf(place)}
              </AppText>
            </Pressable>
          )}
        />
      )}
    </SearchFrame>
  );
}
