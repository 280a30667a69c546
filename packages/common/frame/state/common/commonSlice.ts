import { combineReducers, type Action } from 'redux';
import { RESET_ALL_REDUCERS } from '../action';
import { mergeSlices, persisted, readStored, type Stored } from '../persistence';
import { createSharedStorage } from '../sharedStorage';
import { commonReducers } from './commonReducers';

export type CommonState = { [Key in keyof typeof commonReducers]: ReturnType<(typeof commonReducers)[Key]> };

/** The record that the bundles exchange; its form is known to the host. */
export const commonConfig = {
  key: 'common',
  version: 11,
  except: ['auth', 'loader'],
} satisfies Stored<CommonState>;

const combined = combineReducers(commonReducers);

const reducer = (state: CommonState | undefined, action: Action<string>): CommonState =>
  combined(action.type === RESET_ALL_REDUCERS ? undefined : state, action) as CommonState;

const START = reducer(undefined, { type: RESET_ALL_REDUCERS });

/** The `common` slice for one store, with its own view of the shared record. */
export const createCommonSlice = () => {
  const storage = createSharedStorage();
  return {
    reducer: persisted(reducer, { ...commonConfig, storage }, mergeSlices(START)),
    read: () => readStored(commonConfig.key, storage) as Promise<Partial<CommonState> | undefined>,
  };
};
