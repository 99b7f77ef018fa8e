/*
 * Offers the supported languages on a search page and reports the chosen id with its name. Entries
 * without a name are left out, and no languages at all give an empty list.
 */
import { useAppSelector } from '#/core/state/store';
import type { ScreenProps } from '#/navigation/screen-props';
import { SearchPage } from '#/widgets/SearchPage';

export interface LanguageListParams {
  onLanguageSelected?: (language: { id: string; value: string }) => void;
}

/** The languages in which the hotel can write to its guests. */
export function ListSearchLanguage({
  navigation,
  route,
}: Pick<ScreenProps<'ListSearchLanguage'>, 'navigation' | 'route'>) {
  const languages = useAppSelector((state) => state.language.supportedLanguages) ?? {};
  const { onLanguageSelected } = route.params ?? {};
  const close = () => navigation.goBack();
  return (
    <SearchPage
      screenName="list-search-language"
      placeholder="SEARCH_PREFERED_LANGUAGE"
      isOnlySearch
      items={Object.entries(languages).filter(([, name]) => name)}
      nameOf={([, name]) => name}
      onChoose={([id, value]) => {
        // Without a callback a press does nothing and the page stays open; with one, the choice is
        // reported before the page closes.
        if (!onLanguageSelected) return;
        onLanguageSelected({ id, value });
        close();
      }}
      onClose={close}
    />
  );
}
