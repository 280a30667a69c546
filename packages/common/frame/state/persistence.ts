import type { Action, Reducer } from 'redux';
import { createTransform, persistReducer, type PersistConfig } from 'redux-persist';
import { Storage, type KeyValueStorage } from '../../platform/storage';

/** Where the persistence layer keeps the record of a key. */
export const storageKeyOf = (key: string): string => `persist:${key}`;

export interface Stored<State> {
  /** Names a record of the phone, not of the bundle: a slice of another form needs another key. */
  key: string;
  version?: number;
  /** Only these fields are written … */
  only?: readonly (keyof State & string)[];
  /** … or all but these. */
  except?: readonly (keyof State & string)[];
  /** What is written of a field in place of its value: a request's state, say, ends with the app. */
  as?: { readonly [Field in keyof State]?: (value: State[Field]) => State[Field] };
  storage?: KeyValueStorage;
}

type Merge<State> = (stored: Partial<State>, current: State) => State;

/** What was never stored keeps its value. */
const mergeFields = <State extends object>(stored: Partial<State>, current: State): State => ({
  ...current,
  ...stored,
});

/** For a record of slices: in each of them, what an older app didn't store yet starts afresh. */
export const mergeSlices =
  <State extends object>(start: State): Merge<State> =>
  (stored, current) => {
    const slices = Object.entries(stored)
      .filter(([name]) => name in start)
      .map(([name, slice]) => [
        name,
        Array.isArray(slice) ? slice : { ...start[name as keyof State], ...(slice as object) },
      ]);
    return { ...current, ...Object.fromEntries(slices) };
  };

export const persisted = <State extends object, Act extends Action>(
  reducer: Reducer<State, Act>,
  { key, version, only, except, as = {}, storage = Storage }: Stored<State>,
  merge: Merge<State> = mergeFields,
): Reducer<State, Act> => {
  const whitelist: string[] | undefined = only && [...only];
  const blacklist: string[] = [...(except ?? [])];
  // An older app may have stored more than this one does.
  const isStored = (name: string): boolean =>
    name !== '_persist' && (whitelist?.includes(name) ?? true) && !blacklist.includes(name);
  const takeStored = (stored: State, _old: State, current: State): State => {
    const fields = Object.entries(stored).filter(([name]) => isStored(name));
    return merge(Object.fromEntries(fields) as Partial<State>, current);
  };
  return persistReducer(
    {
      key,
      version,
      storage,
      // Reads are immediate here, and a late one must never be taken for an empty storage.
      timeout: 0,
      whitelist,
      blacklist,
      transforms: Object.entries(as).map(([field, write]) =>
        createTransform(write as (value: unknown) => unknown, null, { whitelist: [field] }),
      ),
      stateReconciler: takeStored as PersistConfig<State>['stateReconciler'],
    },
    reducer,
  ) as unknown as Reducer<State, Act>;
};

/** The stored state under a key, or absent. A record that can't be read counts as none. */
export const readStored = async (
  key: string,
  storage: KeyValueStorage = Storage,
): Promise<Record<string, unknown> | undefined> => {
  const text = await storage.getItem(storageKeyOf(key));
  if (!text) return undefined;
  try {
    const fields = Object.entries(JSON.parse(text) as Record<string, string>);
    return Object.fromEntries(fields.map(([name, value]) => [name, JSON.parse(value) as unknown]));
  } catch {
    return undefined;
  }
};
