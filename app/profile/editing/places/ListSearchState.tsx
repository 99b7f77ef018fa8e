/*
 * Lists the states held in the location slice and hands the chosen one to callBack. It requests
 * nothing itself: whoever opens it must have dispatched requestStateByCountry, as EditAddress
 * does.
 */
import { adviceFor } from '#/core/backend/failure-reason';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { SearchPage } from '#/widgets/SearchPage';

/** The states or provinces of the country that was asked about last. */
export function ListSearchState({ navigation, route }: Pick<ScreenProps<'ListSearchState'>, 'navigation' | 'route'>) {
  // An error is explained only while there are no states at all; once some are held, an empty list
  // means that the search found nothing.
  const {
    requestStateByCountryPayload: states,
    requestStateByCountryFetching: isLoading,
    requestStateByCountryError: error,
  } = useAppSelector(({ location }) => location);
  const close = () => navigation.goBack();

  return (
    <SearchPage
      screenName="list-search-state"
      placeholder="ENTER_STATE_NAME"
      items={states ?? []}
      nameOf={({ name }) => name ?? ''}
      messageOf={() => (error && !states ? adviceFor(new Error(error)) : translate('NO_RESULTS_FOUND'))}
      isLoading={isLoading}
      onChoose={(state) => {
        route.params?.callBack?.(state);
        close();
      }}
      onClose={close}
    />
  );
}
