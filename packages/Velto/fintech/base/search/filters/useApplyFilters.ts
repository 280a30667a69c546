import { useDispatch } from 'react-redux';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { changeFilter, fetchSerpListing } from './filterActions';

/** Other filters for the page of results on top, and the homes that they find. */
export const useApplyFilters = (): ((filters: FilterParams) => void) => {
  const dispatch = useDispatch();
  return (filters) => {
    dispatch(changeFilter({ filters }));
    dispatch(fetchSerpListing());
  };
};
