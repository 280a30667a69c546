import { fieldsOf, textOf } from '../../packages/common/shared/utilities/answerFields';
import { parseRecord } from './choices';

/** A browser keeps the app's key-value storage among the page's own entries, under this prefix. */
const PREFIX = 'tavreno\\';
const COMMON = `${PREFIX}persist:common`;
const VERSION = JSON.stringify({ version: 11, rehydrated: true });

export interface StoredUser {
  data: { login_auth_token?: string; uuid?: string; name?: string };
  userType?: string;
}

/** What is damaged counts as never stored. */
const recordIn = (text: unknown): Record<string, unknown> => {
  const read = parseRecord(textOf(text));
  return 'value' in read ? read.value : {};
};

/** The slice that bundles and host exchange: each of its parts is a JSON text inside the JSON text. */
const commonParts = (): Record<string, unknown> => recordIn(localStorage.getItem(COMMON));

export const storedUser = (): StoredUser | undefined => {
  const user = recordIn(commonParts().user);
  const data = fieldsOf(user.data);
  return textOf(data.login_auth_token) ? { ...user, data } : undefined;
};

/** Writes what a native app writes when a person logs in or out on its own screens. */
export const storeUser = (user: StoredUser | undefined): void => {
  const record = { data: {}, ...user, isLoggedIn: Boolean(user) };
  const parts = { _persist: VERSION, ...commonParts(), user: JSON.stringify(record) };
  localStorage.setItem(COMMON, JSON.stringify(parts));
};

/** Makes a bundle start from scratch the next time it opens. */
export const resetBundle = (bundleKey: string): void =>
  localStorage.setItem(`${PREFIX}resetAllReducers:${bundleKey}`, 'true');

/** As after a new install: the app's entries and what the native side kept. */
export const wipeStorage = (): void => localStorage.clear();
