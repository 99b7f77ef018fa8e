import { isHuaweiServiceAvailable } from '#/core/launch/device-identity';
import { useAppSelector } from '#/core/state/store';
import { canDrawFlags } from '#/platform/flags';
import { AppText } from '#/widgets/AppText';
import type { Country } from './countries';
import { useCountries } from './use-countries';

/** What any list to search for a country needs. A flag stands before its name where the device can draw it. */
export function useCountrySearch() {
  const hasFlags = !useAppSelector(isHuaweiServiceAvailable) && canDrawFlags();
  const findCountries = useCountries()?.findCountries;
  return {
    placeholder: 'SEARCH_BY_COUNTRY',
    find: (query: string) => findCountries?.(query) ?? [],
    isLoading: !findCountries,
    nameOf: ({ name }: Country) => name,
    renderSign: ({ flag }: Country) =>
      hasFlags && (
        <AppText noTranslate style={{ fontSize: 22 }}>
          {flag}
        </AppText>
      ),
  } as const;
}
