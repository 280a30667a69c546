import { combineReducers, type Action } from 'redux';
import { Storage } from '../../../platform/storage';
import { fieldsOf, textOf } from '../../../shared/utilities/answerFields';
import { RESET_ALL_REDUCERS } from '../action';
import { mergeSlices, parsed, persisted, readStored, storageKeyOf, type Stored } from '../persistence';
import { createSharedStorage, type Change } from '../sharedStorage';
import { commonReducers } from './commonReducers';
import { NOBODY } from './user';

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

const merge = (stored: Partial<CommonState>, current: CommonState): CommonState => {
  const next = mergeSlices(START)(stored, current);
  const data: unknown = next.user.data;
  return typeof data === 'object' && data ? next : { ...next, user: NOBODY };
};

export interface Login {
  /** Empty when nobody is logged in. */
  token: string;
  /** Whose it is. */
  person: string;
}

export const loginOf = (user: unknown): Login => {
  const { login_auth_token, uuid } = fieldsOf(fieldsOf(user).data);
  return { token: textOf(login_auth_token), person: textOf(uuid) };
};

const tokenIn = (user: string | undefined): string => loginOf(parsed(user)).token;

/** The login by which the phone goes now, whoever has changed it. */
export const storedLogin = (): Login => {
  const { user } = fieldsOf(parsed(Storage.getItemSync(storageKeyOf(commonConfig.key))));
  return loginOf(parsed(textOf(user)));
};

/**
 * A bundle in the background may have a login that has ended since, on the host's screens or in another bundle. What
 * it still hears about that user must not log anybody in, or out.
 */
const mayWrite = (field: string, { known, next, stored }: Change): boolean => {
  if (field !== 'user' || tokenIn(known) === tokenIn(stored)) return true;
  return !tokenIn(known) && Boolean(tokenIn(next));
};

/** The `common` slice for one store, with its own view of the shared record. */
export const createCommonSlice = (onWriteFail: (error: Error) => void) => {
  const storage = createSharedStorage(mayWrite);
  return {
    reducer: persisted(reducer, { ...commonConfig, storage }, { merge, onWriteFail }),
    read: () => readStored(commonConfig.key, storage) as Promise<Partial<CommonState> | undefined>,
  };
};
