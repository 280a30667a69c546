/*
 * Runs the history's slices in a real store without epics, so what is seen after a dispatch is the
 * work of the reducers alone. It follows a page of payments through saving, an error, a new fetch
 * and a reset, and checks how answers and search proposals are cut to shape.
 */
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { setSearchSuggestions } from './searchSuggestions';
import { TransactionActions } from './TransactionActions';
import { readTransactions, type TransactionRecord } from './transactionRecord';
import { transactionsSlices } from './transactionsSlices';

const [RECORD] = readTransactions({ data: [{ order: { id: 1 } }] }).data as [TransactionRecord];

/**
 * Each test gets its own store, so no page is left over from another.
 */
const start = () => createBundleStore({ slices: transactionsSlices, epics: [] });

test('a page stays through an error, and goes when the next one is fetched', () => {
  const { dispatch, getState } = start();
  const page = { transactionData: [RECORD], start: 0, rows: 5, fetchedDataCount: 1, totalCount: 9 };
  dispatch(TransactionActions.savePaymentModes({ mapping: ['Card'] }));
  dispatch(TransactionActions.saveTransactionsData(page));
  // No `data` is given here, so the rows that were loaded have to stay.
  dispatch(TransactionActions.setErrorState({ isError: true }));
  dispatch(TransactionActions.setFetchingState(false));
  expect(getState().transactions).toMatchObject({ data: [RECORD], fetchedDataCount: 1, isError: true });
  dispatch(TransactionActions.setFetchingState(true));
  expect(getState().transactions).toMatchObject({ data: [], fetching: true });
  // The reset clears the page only; the names of the ways to pay were loaded apart from it and
  // stay.
  dispatch(TransactionActions.resetTransactionsData());
  expect(getState().transactions).toMatchObject({ totalCount: 0, fetching: false, paymentModes: ['Card'] });
});

test('numbers may come as texts', () => {
  // The empty step is dropped, not kept as a hole.
  const sent = { order: { id: 7, amount: '98000' }, orderStatus: [null, { stateId: '4', statusId: '2' }] };
  expect(readTransactions({ data: [null, sent], totalCount: '9' })).toMatchObject({
    data: [{ order: { amount: 98000 }, orderStatus: [{ stateId: 4, statusId: 2 }] }],
    totalCount: 9,
  });
});

test('a search proposes five things at most', () => {
  const { dispatch, getState } = start();
  dispatch(setSearchSuggestions({ data: { data: { results: [1, 2, 3, 4, 5, 6, 7, 8] } } }));
  expect(getState().searchSuggestions.results).toEqual([1, 2, 3, 4, 5]);
  // An answer without data clears the old proposals.
  dispatch(setSearchSuggestions({ data: null }));
  expect(getState().searchSuggestions.results).toEqual([]);
});
