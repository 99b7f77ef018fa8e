import { useAppSelector } from '#/core/store';
import type { ScreenProps } from '#/navigation/screen-props';
import { SearchPage } from '#/widgets/SearchPage';

/** The states or provinces of the country that was asked about last; without a network, those known before. */
export function ListSearchState({ navigation, route }: Pick<ScreenProps<'ListSearchState'>, 'navigation' | 'route'>) {
  const states = useAppSelector(({ location }) => location.requestStateByCountryPayload) ?? [];
  const isLoading = useAppSelector(({ location }) => location.requestStateByCountryFetching);
  const close = () => navigation.goBack();
  return (
    <SearchPage
      screenName="list-search-state"
      placeholder="ENTER_STATE_NAME"
      items={states}
      nameOf={({ name }) => name ?? ''}
      isLoading={isLoading}
      onChoose={(state) => {
        route.params?.callBack?.(state);
        close();
      }}
      onClose={close}
    />
  );
}
