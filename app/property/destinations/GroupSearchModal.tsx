/*
 * Shows a search field over a list of hotels in sections by country, and reports the one that is
 * pressed. The list comes with the route's parameters, and findDestinations filters it anew on
 * each render from the query held here. A press hands the hotel to the caller's onPress and then
 * closes the modal, so what happens to the choice is up to the screen that opened it.
 */
import { useState } from 'react';
import { Pressable, SectionList, type TextInputProps, View } from 'react-native';
import { switchLevelPresets } from '#/core/levels';
import { isTremonaApp } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import type { CompanyCountry, CompanyHotel } from '#/property/company-slice';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { SearchFrame } from '#/widgets/pickers/SearchFrame';
import { findDestinations } from './company-lists';
import { styles } from './place-rows.styles';

/**
 * Everything is optional. A null or missing dataSection is taken as an empty list, which shows the
 * line for no results.
 */
export interface GroupSearchParams {
  dataSection?: readonly CompanyCountry[] | null;
  /** Who asks: the card lies below its own search field. */
  currentScreen?: string;
  keyboardType?: TextInputProps['keyboardType'];
  /** Gets the hotel and its place among those of its country. */
  onPress?: (hotel: CompanyHotel, index: number) => void;
}

/**
 * Looked up by currentScreen for the top of the search frame: exploreDestination gives 10, and a
 * name that is not listed here, or none, gives 20.
 */
const TOPS: Partial<Record<string, number>> = { exploreDestination: 10, listSearchHotelCompany: 15 };

/** All of the company's hotels by country, to choose one. */
export function GroupSearchModal({ navigation, route }: Pick<ScreenProps<'GroupSearchModal'>, 'navigation' | 'route'>) {
  const { dataSection, currentScreen = '', keyboardType, onPress } = route.params ?? {};
  // Keeps the list from the moment of opening, so a refresh in the store does not move rows under
  // the guest's finger.
  const [countries] = useState(dataSection ?? []);
  const [query, setQuery] = useState('');
  // Names may take two lines under one app's presets and a single line under the others.
  const lines = useAppSelector((state) => (isTremonaApp(switchLevelPresets(state)) ? 2 : 1));
  const close = () => navigation.goBack();

  // An empty query is part of every country's name, so the modal opens with the full list. Taps
  // persist with the keyboard open, otherwise the first tap on a row would merely dismiss the
  // keyboard. Row keys fall back from id to property_id to the index.
  return (
    <SearchFrame
      autoFocus
      label={translate('SEARCH_FOR_DESTINATION')}
      top={TOPS[currentScreen] ?? 20}
      style={[styles.card, { width: '92%' }]}
      query={query}
      keyboardType={keyboardType}
      onType={setQuery}
      onClose={close}
    >
      <SectionList
        sections={findDestinations(countries, query)}
        keyExtractor={({ id, property_id }, index) => String(id ?? property_id ?? index)}
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="always"
        initialNumToRender={20}
        style={styles.list}
        contentContainerStyle={styles.rows}
        renderSectionHeader={({ section }) => (
          <View role="heading" style={[styles.row, styles.heading]}>
            <Icon name="map-marker" size={20} color={color.tremonaSearchIconColor} />
            <AppText noTranslate numberLines={lines} style={styles.country}>
              {section.country_name}
            </AppText>
          </View>
        )}
        renderItem={({ item: hotel, index }) => (
          <Pressable
            role="button"
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            onPress={() => {
              // The caller gets the hotel before the modal goes back. The index counts the rows
              // now shown in the section, so after a search by hotel name it is the place among
              // the matches.
              onPress?.(hotel, index);
              close();
            }}
          >
            {hotel.icon && <ImagesComponent source={{ uri: hotel.icon }} resizeMode="contain" style={styles.mark} />}
            <AppText noTranslate numberLines={lines} style={styles.name}>
              {hotel.property_name}
            </AppText>
          </Pressable>
        )}
        ListEmptyComponent={<AppText style={styles.none}>NO_RESULTS_FOUND</AppText>}
      />
    </SearchFrame>
  );
}
