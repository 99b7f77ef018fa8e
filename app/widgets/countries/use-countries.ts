import { useRead } from '#/widgets/web-pages/use-read';

/** What is known of all countries weighs as much as a few screens: it comes with the first list that shows them. */
export const useCountries = () => useRead(() => import('./countries'), 'countries');
