/*
 * Gathers the history's slices; the keys here are their names in the state.
 */
import { mtp } from './mtp';
import { searchSuggestions } from './searchSuggestions';
import { transactionListsSlice } from './transactionLists';
import { transactions } from './transactions';

export const transactionsSlices = {
  searchSuggestions,
  transactions,
  mtp,
  transactionLists: transactionListsSlice,
};
