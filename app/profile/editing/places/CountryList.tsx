/*
 * Offers a searchable list of countries to three askers: the residence and the nationality in the
 * profile, and an address that is being edited. Both screens wrap the same CountryList, which
 * passes the country to its onChoose and then goes back; they differ in what onChoose does.
 * Nationality saves the name alone, residence saves name and code, and for an address both go to
 * callBack instead.
 */
import type { Navigation, ScreenProps } from '#/navigation/screen-props';
import type { Country } from '#/widgets/countries/countries';
import { useCountrySearch } from '#/widgets/countries/country-search';
import { SearchPage } from '#/widgets/SearchPage';
import { useSaving } from '../use-saving';

interface Props {
  screenName: string;
  navigation: Navigation;
  onChoose: (country: Country) => void;
}

/** The countries of the world. Closes as soon as one is chosen. */
function CountryList({ screenName, navigation, onChoose }: Props) {
  const search = useCountrySearch();
  const close = () => navigation.goBack();
  return (
    <SearchPage
      screenName={screenName}
      {...search}
      onChoose={(country) => {
        // Nothing waits for the result, so the page closes even while a save is still under way.
        onChoose(country);
        close();
      }}
      onClose={close}
    />
  );
}

export interface ResidenceParams {
  /** For an address: the country is handed back, not saved. */
  countryAddress?: boolean;
  /**
   * With countryAddress set but no callBack, the choice is dropped: nothing is saved, and the page
   * still closes.
   */
  callBack?: (answer: { country: string; country_code: string }) => void;
}

/** Where the guest lives. The profile waits until that is saved. */
export function ListSearchResidence({ navigation, route }: ScreenProps<'ListSearchResidence'>) {
  // Opened without params, countryAddress is undefined and the choice goes to the profile.
  const { countryAddress, callBack } = route.params ?? {};
  const { save } = useSaving('RESIDENCE');
  return (
    <CountryList
      screenName="list-search-residence"
      navigation={navigation}
      onChoose={({ name: country, code: country_code }) =>
        countryAddress ? callBack?.({ country, country_code }) : save({ country, country_code })
      }
    />
  );
}

export function ListSearchNationality({ navigation }: ScreenProps<'ListSearchNationality'>) {
  const { save } = useSaving('NATIONALITY');
  return (
    <CountryList
      screenName="list-search-nationality"
      navigation={navigation}
      onChoose={({ name: nationality }) => save({ nationality })}
    />
  );
}
