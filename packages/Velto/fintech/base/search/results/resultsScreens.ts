/*
 * Ties the searchResults route to its screen, which getComponent hands over when called.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { ResultsRoutes } from './resultsRoutes';
import { SearchResultsScreen } from './SearchResultsScreen';

export const resultsScreens: ScreenRows<ResultsRoutes> = {
  searchResults: { getComponent: () => SearchResultsScreen },
};
