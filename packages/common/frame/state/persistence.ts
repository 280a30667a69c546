import type { Action, Reducer } from 'redux';
import { createTransform, persistReducer, type PersistConfig } from 'redux-persist';
import { Storage, type KeyValueStorage } from '../../platform/storage';
import { fieldsOf } from '../../shared/utilities/answerFields';

/** Where the persistence layer keeps the record of a key. */
export const storageKeyOf = (key: string): string => `persist:${key}`;

export interface Stored<State> {
  /** Names a record of the phone, unless the bundle's store has names of its own: a slice of another form needs another. */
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

interface Lists {
  only?: readonly string[];
  except?: readonly string[];
}

/** Whether a field goes into the record. */
export const isStored = ({ only, except = [] }: Lists, field: string): boolean =>
  (only?.includes(field) ?? true) && !except.includes(field);

type Merge<State> = (stored: Partial<State>, current: State) => State;

const kindOf = (value: unknown): string => {
  if (Array.isArray(value)) return 'list';
  return typeof value === 'object' && value ? 'record' : 'plain';
};

/** Whoever reads a list, or a record, must find one. */
const isReadable = (stored: unknown, start: unknown): boolean =>
  start === null || start === undefined || kindOf(stored) === kindOf(start);

/** What was never stored, or by an older app in another form, keeps its value. */
const mergeFields = <State extends object>(stored: Partial<State>, current: State): State => ({
  ...current,
  ...Object.fromEntries(
    Object.entries(stored).filter(([name, value]) => isReadable(value, current[name as keyof State])),
  ),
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

interface Persistence<State> {
  merge?: Merge<State>;
  /** Writes come later than changes: whoever needs to know hears of one that failed here. */
  onWriteFail(error: Error): void;
}

export const persisted = <State extends object, Act extends Action>(
  reducer: Reducer<State, Act>,
  { key, version, only, except, as = {}, storage = Storage }: Stored<State>,
  { merge = mergeFields, onWriteFail }: Persistence<State>,
): Reducer<State, Act> => {
  const takeStored = (stored: State, _old: State, current: State): State => {
    // An older app may have stored more than this one does.
    const fields = Object.entries(stored).filter(
      ([name]) => name !== '_persist' && isStored({ only, except }, name),
    );
    return merge(Object.fromEntries(fields) as Partial<State>, current);
  };
  return persistReducer(
    {
      key,
      version,
      storage,
      // Reads are immediate here, and a late one must never be taken for an empty storage.
      timeout: 0,
      whitelist: only && [...only],
      blacklist: except && [...except],
      writeFailHandler: onWriteFail,
      transforms: Object.entries(as).map(([field, write]) =>
        createTransform(write as (value: unknown) => unknown, null, { whitelist: [field] }),
      ),
      stateReconciler: takeStored as PersistConfig<State>['stateReconciler'],
    },
    reducer,
  ) as unknown as Reducer<State, Act>;
};

/** What a text holds, or absent when it is damaged. */
export const parsed = (text: unknown): unknown => {
  try {
    return JSON.parse(String(text)) as unknown;
  } catch {
    return undefined;
  }
};

/** The stored state under a key, or absent. What is damaged counts as never stored. */
export const readStored = async (
  key: string,
  storage: KeyValueStorage = Storage,
): Promise<Record<string, unknown> | undefined> => {
  const text = await storage.getItem(storageKeyOf(key));
  if (!text) return undefined;
  const fields = Object.entries(fieldsOf(parsed(text))).map(
    ([name, value]) => [name, parsed(value)] as const,
  );
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined));
};
