import { fetchedTextSearchResults } from '@tavreno/common/domain/search/searchActions';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { filter, map } from 'rxjs';
import { changeFilter } from '../filters/filterActions';
import { filtersOf } from '../filters/filterParams';
import type { FilterState } from '../filters/filterState';

/** The search becomes what a typed text asks for. Without a place in the text, it stays where it was. */
const applyTypedSearch: AppEpic<FilterState> = (actions, state) =>
  actions.pipe(
    filter(fetchedTextSearchResults.match),
    map(({ payload }) => {
      if (payload.status === 'failure')
        return showNewToast('Your search could not be read. Please try again.');
      const { filters } = payload;
      const { base } = filtersOf(state.value.filterParams);
      return changeFilter({ filters: { ...filters, base: filters.base?.length ? filters.base : base } });
    }),
  );

export const resultsEpics = [applyTypedSearch];
