/*
 * Keeps the outcome of reading a typed search. `initTextSearch` puts the status back to 'init', an
 * answer then replaces the whole state, and a failed request changes the status alone.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '../../frame/state/createBundleStore';
import { createImmutableReducer } from '../../frame/state/createImmutableReducer';
import { fieldsOf } from '../../shared/utilities/answerFields';
import type { FilterParams } from './FilterParams';
import { fetchedTextSearchResults } from './searchActions';

export interface TextSearchState {
  searchStatus: 'init' | 'success' | 'failure';
  /** What the typed text asks for. */
  extractedFilters?: FilterParams;
}

/** Before a new text is read. */
export const initTextSearch = createAction('INIT_TEXT_SEARCH');

export const textSearchSlice: Slice<TextSearchState> = {
  reducer: createImmutableReducer<TextSearchState>({ searchStatus: 'init', extractedFilters: {} }, (on) => {
    // The filters of the text before stay until the next answer, so they count only while the
    // status is 'success'.
    on(initTextSearch, (state) => ({ ...state, searchStatus: 'init' }));
    on(fetchedTextSearchResults, (_state, result) => ({
      searchStatus: result.status,
      extractedFilters: result.status === 'success' ? result.filters : undefined,
    }));
    // Any status in the payload but 'success' becomes 'failure'.
    on.failed(fetchedTextSearchResults, (state, payload) => ({
      ...state,
      searchStatus: fieldsOf(payload).status === 'success' ? 'success' : 'failure',
    }));
  }),
  onSignOut: 'clear',
};
