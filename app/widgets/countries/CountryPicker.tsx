import { isHuaweiServiceAvailable } from '#/core/device-identity';
import { useAppSelector } from '#/core/store';
import type { ScreenProps } from '#/navigation/screen-props';
import { canDrawFlags } from '#/platform/flags';
import { AppText } from '#/widgets/AppText';
import { SearchCard } from '#/widgets/pickers/SearchCard';
import type { Country } from './countries';
import { useCountries } from './use-countries';

export interface CountryPickerParams {
  hasCallingCodes?: boolean;
  onChoose?: (country: Country) => void;
}

/** The countries of the world, to choose one. */
export function CountryPicker({ navigation, route }: Pick<ScreenProps<'CountryPicker'>, 'navigation' | 'route'>) {
  const { hasCallingCodes, onChoose } = route.params ?? {};
  const hasFlags = !useAppSelector(isHuaweiServiceAvailable) && canDrawFlags();
  const findCountries = useCountries()?.findCountries;
  const close = () => navigation.goBack();

  return (
    <SearchCard
      placeholder="SEARCH_BY_COUNTRY"
      find={(query) => findCountries?.(query) ?? []}
      nameOf={({ name }) => name}
      renderSign={({ flag }) =>
        hasFlags && (
          <AppText noTranslate style={{ fontSize: 22 }}>
            {flag}
          </AppText>
        )
      }
      noteOf={({ callingCode }) => (hasCallingCodes && callingCode ? `+${callingCode}` : '')}
      onChoose={(country) => {
        onChoose?.(country);
        close();
      }}
      onClose={close}
    />
  );
}
