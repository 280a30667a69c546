import { REHYDRATE } from 'redux-persist';
import { reportFault } from '../reports/nonFatalReports';
import { RESET_ALL_REDUCERS } from '../state/action';
import { commonConfig, type CommonState } from '../state/common/commonSlice';
import { signOutUser, unsetChatUserLogInData, userDetailsSuccess } from '../state/common/userActions';
import type { BundleStore } from '../state/createBundleStore';
import type { BundleKey } from './BundleInfo';
import { StorageUtils } from './StorageUtils';

export interface ExtraParams {
  profileUuid?: string;
}

type CommonStore = Pick<BundleStore<{ common: CommonState }>, 'getState' | 'dispatch'> &
  Pick<BundleStore, 'load' | 'save' | 'readCommon'>;

const RETRY_AFTER = 300;

const twice = async <Result>(task: () => Promise<Result>): Promise<Result> => {
  try {
    return await task();
  } catch {
    await new Promise<void>((resolve) => setTimeout(() => resolve(), RETRY_AFTER));
    return task();
  }
};

const startAfresh = async (store: CommonStore, bundleKey: BundleKey): Promise<void> => {
  store.dispatch({ type: RESET_ALL_REDUCERS });
  try {
    await store.save();
    await StorageUtils.deleteIsResetAllReducersKey(bundleKey);
  } catch (error) {
    // The old state is still stored: with the flag the next start tries again.
    reportFault(`Resetting ${bundleKey}`, error);
  }
};

const takeStored = (store: CommonStore, stored: Partial<CommonState> | undefined): void => {
  store.dispatch({ type: REHYDRATE, key: commonConfig.key, payload: stored } as { type: string });
};

/** Done when the callback runs, which it does in every store: see `followHostSignOut`. */
const signOut = (store: CommonStore, token: string): Promise<void> =>
  new Promise((resolve) => {
    store.dispatch(unsetChatUserLogInData());
    store.dispatch(
      signOutUser({
        login_auth_token: token,
        hasUserLoggedOutFromNative: true,
        callback: () => resolve(),
      }),
    );
  });

/**
 * Brings a bundle's store up to what is stored now. The host, or another bundle, may have logged the user out since
 * the store last ran: then the old user is signed out first, and whoever is logged in now takes over.
 */
export const rehydrate = async (store: CommonStore, bundleKey?: BundleKey): Promise<ExtraParams> => {
  const stored = await twice(store.readCommon);
  await store.load();
  const inMemory = store.getState().common.user.data.login_auth_token;
  const inStorage = stored?.user?.data?.login_auth_token;
  takeStored(store, stored);
  if (bundleKey && (await StorageUtils.isResetAllReducers(bundleKey))) {
    // After the stored state, so that what is reset differs from it and is written.
    await startAfresh(store, bundleKey);
    return {};
  }
  if (inMemory && inMemory !== inStorage) {
    await signOut(store, inMemory);
    takeStored(store, stored);
  }
  return { profileUuid: stored?.user?.data?.profile_uuid };
};

/**
 * A guest has logged in on the host's screens, or in another bundle, or whoever is here has done so again. What is open
 * stays as it is, also the city and the service, and is theirs from now on.
 */
export const takeLogin = async (store: CommonStore): Promise<void> => {
  const { user } = (await store.readCommon()) ?? {};
  const token = user?.data?.login_auth_token;
  // A root of the same bundle may have begun it.
  if (!token || token === store.getState().common.user.data.login_auth_token) return;
  takeStored(store, { user });
  // Whoever waits for a login hears of this one too.
  store.dispatch(userDetailsSuccess({ response: user.data, userType: user.userType }));
};

/** What a person can choose when the storage can't be read: the device's own record is given up. */
export const startClean = async (store: CommonStore): Promise<ExtraParams> => {
  await store.load();
  store.dispatch({ type: RESET_ALL_REDUCERS });
  return {};
};
