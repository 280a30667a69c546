import { recentSearches } from '@tavreno/common/domain/search/recentSearches';
import { searchCount } from '@tavreno/common/domain/search/searchCount';
import { textSearchSlice } from '@tavreno/common/domain/search/textSearchState';
import { filterParams } from './filterParams';
import { filterPropertyScreen } from './filterPropertyScreen';
import { homepageBrands } from './pgBrands';
import { serpListings } from './serpListings';
import { trendingProjects } from './trendingProjects';

export const filterSlices = {
  filterParams,
  filterPropertyScreen,
  homepageBrands,
  recentSearches,
  searchCount,
  serpListings,
  textSearch: textSearchSlice,
  trendingProjects,
};
