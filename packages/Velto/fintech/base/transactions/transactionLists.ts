/*
 * Sets up the paged lists of payments: a page number becomes a row offset in the address, and the
 * answer is read by readTransactions. The epic of these lists runs with transactionEpics, and
 * their reducer is exported as a slice.
 */
import { createPagedList, type PagedLists } from '@tavreno/common/frame/network/createPagedList';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { headersWithAuthToken } from '../shared/headersWithAuthToken';
import type { SuiteState } from '../shared/state/SuiteState';
import { readTransactions, type TransactionRecord } from './transactionRecord';
import { PAGE_SIZE, transactionsUrl, type TransactionQuery } from './transactionsUrls';

export const idOfTransaction = ({ order }: TransactionRecord): number | string => order.id;

/** The lists of payments that somebody scrolls: those of the tabs by their type, the others by a name. */
export const transactionLists = createPagedList({
  name: 'TRANSACTION_LISTS',
  idOf: idOfTransaction,
  // The slice must be mounted in the store under this same name.
  select: (state: SuiteState) => state.transactionLists,
  // Pages count from 1 and the back end counts rows from 0: page 3 with 10 rows starts at 20.
  request: (query: TransactionQuery, page, state, { ajax }) =>
    ajax.get<unknown>(
      transactionsUrl(query, (page - 1) * (query.rows ?? PAGE_SIZE)),
      headersWithAuthToken(state),
    ),
  // The received count travels beside the items because it can be larger than their number.
  parse: (answer) => {
    const { data, received, totalCount } = readTransactions(answer);
    return { items: data, received, total: totalCount };
  },
});

export const transactionListsSlice: Slice<PagedLists<TransactionRecord, TransactionQuery>> = {
  reducer: transactionLists.reducer,
  onSignOut: 'clear',
};
