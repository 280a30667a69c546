/*
 * Keeps the proposals of the search in the store, with a flag for a request under way. The fetch
 * action raises the flag, and either the answer or the error lowers it. The slice sends nothing
 * itself.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';

export const fetchSearchSuggestions = createAction<unknown>('RENTPAY_SEARCH_AUTOCOMPLETE');
/** With the answer as it came. */
export const setSearchSuggestions = createAction<unknown>('SET_RENTPAY_SEARCH_AUTOCOMPLETE_RESULT');
export const searchSuggestionsFailed = createAction<unknown>('SET_RENTPAY_SEARCH_AUTOCOMPLETE_ERROR');

export interface SearchSuggestionsState {
  fetching: boolean;
  results: readonly unknown[];
}

const MOST = 5;

/**
 * The list lies two levels of data deep. Of eight results the first five are kept; anything but an
 * array gives an empty list.
 */
const resultsOf = (answer: unknown): readonly unknown[] => {
  const { results } = fieldsOf(fieldsOf(fieldsOf(answer).data).data);
  return Array.isArray(results) ? results.slice(0, MOST) : [];
};

/** What the search of paying rent proposes while somebody types. */
export const searchSuggestions: Slice<SearchSuggestionsState> = {
  reducer: createImmutableReducer<SearchSuggestionsState>({ fetching: false, results: [] }, (on) => {
    // Earlier results stay during a new request; only an answer or a failure replaces them.
    on(fetchSearchSuggestions, (state) => ({ ...state, fetching: true }));
    on(setSearchSuggestions, (_state, answer) => ({ fetching: false, results: resultsOf(answer) }));
    on(searchSuggestionsFailed, () => ({ fetching: false, results: [] }));
  }),
  onSignOut: 'clear',
};
