import type { Store } from 'redux';
import type { SuiteState } from '../shared/state/SuiteState';
import { transactionLists } from './transactionLists';

/** The same list from its first page: something in it has changed. */
export const reloadList = ({ dispatch, getState }: Store<SuiteState>, key: string): void => {
  const { filter, state } = transactionLists.getList(getState(), key);
  if (filter && state !== 'closed') dispatch(transactionLists.actions.open(filter, key));
};
