import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { useStore } from 'react-redux';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { newestSerp } from '../filters/filterParams';
import { handleRedirectToProjectSerp } from '../filters/filterThunks';

/** Opens a page of results on top: the search of another page with some filters changed. Back, that one is as it was. */
export const useResultsOnTop = (): ((filterEntities: FilterParams, serpId?: number) => void) => {
  const dispatch = useSuiteDispatch();
  const store = useStore<SuiteState>();
  const navigation = useSuiteNavigation();
  return (filterEntities, serpId) => {
    // A second press comes while the page is already opening.
    if (!navigation.isFocused()) return;
    dispatch(handleRedirectToProjectSerp({ serpId, filterEntities }));
    navigation.push('searchResults', { serpId: newestSerp(store.getState().filterParams) });
  };
};
