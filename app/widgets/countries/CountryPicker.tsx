/*
 * Joins the country search to a search card and closes the screen after a choice or on request.
 */
import type { ScreenProps } from '#/navigation/screen-props';
import { SearchCard } from '#/widgets/pickers/SearchCard';
import type { Country } from './countries';
import { useCountrySearch } from './country-search';

export interface CountryPickerParams {
  /**
   * Adds a note such as "+49" to each country that has a calling code.
   */
  hasCallingCodes?: boolean;
  onChoose?: (country: Country) => void;
}

/** The countries of the world, to choose one. */
export function CountryPicker({ navigation, route }: Pick<ScreenProps<'CountryPicker'>, 'navigation' | 'route'>) {
  // The screen may be opened without params; both options are then simply off.
  const { hasCallingCodes, onChoose } = route.params ?? {};
  const search = useCountrySearch();
  const close = () => navigation.goBack();

  return (
    <SearchCard
      {...search}
      noteOf={({ callingCode }) => (hasCallingCodes && callingCode ? `+${callingCode}` : '')}
      onChoose={(country) => {
        // The caller gets the country before the screen goes back.
        onChoose?.(country);
        close();
      }}
      onClose={close}
    />
  );
}
