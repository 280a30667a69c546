/*
 * Turns the answer to a typed search into a change of filters. Each textSearch action records the
 * question asked at that moment and waits for the next fetchedTextSearchResults; the request
 * itself is not made here. A failed answer, or one that reads nothing, ends in a toast, any other
 * in changeFilter.
 */
import { questionOf } from '@tavreno/common/domain/search/questionOf';
import { readsNothing } from '@tavreno/common/domain/search/readsNothing';
import { fetchedTextSearchResults, textSearch } from '@tavreno/common/domain/search/searchActions';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { filter, map, switchMap, take } from 'rxjs';
import { changeFilter } from '../filters/filterActions';
import { filtersOf } from '../filters/filterParams';
import { serviceSearched, type FilterState } from '../filters/filterState';

/** The search becomes what a typed text asks for. Without a place in the text, it stays where it was. */
const applyTypedSearch: AppEpic<FilterState> = (actions, state) =>
  actions.pipe(
    filter(textSearch.match),
    switchMap(() => {
      // A function, because the state has to be read twice: now, and again when the answer
      // arrives.
      const question = (): string => questionOf(filtersOf(state.value.filterParams));
      const asked = question();
      return actions.pipe(
        filter(fetchedTextSearchResults.match),
        take(1),
        // Who has chosen another city, service or filter meanwhile has moved on.
        filter(() => question() === asked),
        map(({ payload }) => {
          if (payload.status === 'failure')
            return showNewToast('Your search could not be read. Please try again.');
          const { filters } = payload;
          if (readsNothing(filters, serviceSearched(state.value).name))
            return showNewToast('We found no place or filter in your words. Try “2 BHK under 80 L”.');
          // Read when the answer comes, so the fallbacks below are the current ones. With a plot
          // service, a text that names no property type keeps the chosen one; otherwise the type
          // is taken from the answer, even if absent.
          const { base, property } = filtersOf(state.value.filterParams);
          const { isPlotSelected } = state.value.common.service;
          return changeFilter({
            filters: {
              ...filters,
              base: filters.base?.length ? filters.base : base,
              property: filters.property?.length || !isPlotSelected ? filters.property : property,
            },
          });
        }),
      );
    }),
  );

export const resultsEpics = [applyTypedSearch];
