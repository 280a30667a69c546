import type { Action, Reducer } from 'redux';
import { persistReducer, type PersistConfig } from 'redux-persist';
import { Storage, type KeyValueStorage } from '../../platform/storage';

/** Where the persistence layer keeps the record of a key. */
export const storageKeyOf = (key: string): string => `persist:${key}`;

export interface Stored<State> {
  key: string;
  version?: number;
  /** Only these fields are written … */
  only?: readonly (keyof State & string)[];
  /** … or all but these. */
  except?: readonly (keyof State & string)[];
  storage?: KeyValueStorage;
}

/** Stored fields replace the same fields of the start; what was never stored keeps its initial value. */
const overTheStart = <State extends object>(stored: State, _old: State, start: State): State => {
  const { _persist: _mark, ...fields } = stored as State & { _persist?: unknown };
  return { ...start, ...fields };
};

export const persisted = <State extends object, Act extends Action>(
  reducer: Reducer<State, Act>,
  { key, version, only, except, storage = Storage }: Stored<State>,
  merge: (stored: State, old: State, start: State) => State = overTheStart,
): Reducer<State, Act> =>
  persistReducer(
    {
      key,
      version,
      storage,
      // Reads are immediate here, and a late one must never be taken for an empty storage.
      timeout: 0,
      whitelist: only as string[] | undefined,
      blacklist: except as string[] | undefined,
      stateReconciler: merge as PersistConfig<State>['stateReconciler'],
    },
    reducer,
  ) as unknown as Reducer<State, Act>;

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
