import { combineReducers, configureStore, createAction } from '@reduxjs/toolkit';
import type { Action, Middleware, Reducer, Store } from 'redux';
import { createEpicMiddleware } from 'redux-observable';
import { persistStore, type Persistor } from 'redux-persist';
import type { KeyValueStorage } from '../../platform/storage';
import { createAjax } from '../network/ajax';
import type { ModuleKey } from '../navigation/navigationRefs';
import { createNonFatalReporter } from '../reports/nonFatalReports';
import { RESET_ALL_REDUCERS, RESET_REDUCER, type FluxAction } from './action';
import { callbackAfterLoader } from './callbackAfterLoader';
import { createCommonSlice, type CommonState } from './common/commonSlice';
import { joinEpics, type AppEpic, type Dispatch, type EpicDependencies } from './epics';
import { createDataOwner, type RecordPlace } from './dataOwner';
import { followHostSignOut } from './followHostSignOut';
import { isStored, mergeSlices, persisted, type Stored } from './persistence';
import type { StoreExtras } from './saveNow';

export interface Slice<State> {
  reducer(state: State | undefined, action: Action<string>): State;
  /** What survives a restart. Nothing, when absent. */
  stored?: Stored<State>;
  /** What a sign-out does to it: a person's data always goes. */
  onSignOut: 'clear' | 'keep' | ((state: State) => State);
}

/** What a store of these slices holds. */
export type StateOf<Slices> = {
  [Name in keyof Slices]: Slices[Name] extends {
    reducer(state: undefined, action: Action<string>): infer State;
  }
    ? State
    : never;
} & { common: CommonState };

/** For slices whose stored data is somebody else's: they end as if that user had signed out. */
export const clearSlices = createAction<readonly string[]>('CLEAR_SLICES');

/** Resets go through each slice, below its persistence, so that what follows them is still saved. */
const resettable =
  <State extends object>(name: string, { reducer, onSignOut }: Slice<State>): Slice<State>['reducer'] =>
  (state, received) => {
    if (received.type === RESET_ALL_REDUCERS) return reducer(undefined, received);
    const isForeign = clearSlices.match(received) && received.payload.includes(name);
    const action = isForeign ? { type: RESET_REDUCER } : received;
    const next = reducer(state, action);
    if (action.type !== RESET_REDUCER || onSignOut === 'keep') return next;
    return onSignOut === 'clear' ? reducer(undefined, action) : onSignOut(next);
  };

const isReset = (action: unknown): boolean =>
  [RESET_REDUCER, RESET_ALL_REDUCERS].includes((action as Action<string>).type);

interface Options<State> {
  slices: { [Key in keyof State]: Slice<State[Key]> };
  epics: readonly AppEpic<NoInfer<State> & { common: CommonState }>[];
  /** Whose store it is: what goes wrong in its requests is filed there. Without one, under the bundle on top. */
  module?: ModuleKey;
  /** Names the record of a slice, by the key that the slice gives it: bundles that use one slice would else share it. */
  keyOf?(key: string): string;
  /** What the bundle does with each action before its reducers and epics have it. */
  middleware?: readonly Middleware[];
  /** Whole slices that are written under one record of the store's own. */
  stored?: Stored<NoInfer<State> & { common: CommonState }>;
}

export interface BundleStore<State = unknown> {
  getState(): State;
  dispatch: Dispatch<State>;
  /** The store itself, for the provider that hands it to the screens. */
  redux: Store;
  persistor: Persistor;
  /** Reads what was stored, once; resolves when every slice has it, and nothing that is another user's. */
  load(): Promise<void>;
  /** Writes what is still to be written. Rejects when that fails. */
  save(): Promise<void>;
  /** The `common` record as it lies in storage now: another bundle or the host may have changed it. */
  readCommon(): Promise<Partial<CommonState> | undefined>;
}

/** A bundle's own store: its table of slices beside the shared `common`, and its epics. */
export const createBundleStore = <Own>({
  slices,
  epics,
  module,
  keyOf = (key) => key,
  middleware = [],
  stored,
}: Options<Own>): BundleStore<Own & { common: CommonState }> => {
  type State = Own & { common: CommonState };
  let writeFailure: Error | undefined;
  const onWriteFail = (error: Error): void => {
    writeFailure = error;
  };
  const owner = createDataOwner();
  const common = createCommonSlice(onWriteFail);
  const table = slices as unknown as Readonly<Record<string, Slice<object>>>;
  const storageFor = (record: RecordPlace, names: readonly string[]): KeyValueStorage | undefined => {
    const personal = names.filter((name) => table[name]?.onSignOut !== 'keep');
    return personal.length ? owner.storageFor(record, personal) : record.storage;
  };

  const reducerOf = (name: string, slice: Slice<object>): Slice<object>['reducer'] => {
    const reducer = resettable(name, slice);
    if (!slice.stored) return reducer;
    const own = { ...slice.stored, key: keyOf(slice.stored.key) };
    return persisted(reducer, { ...own, storage: storageFor(own, [name]) }, { onWriteFail });
  };
  const combined = combineReducers({
    ...Object.fromEntries(Object.entries(table).map(([name, slice]) => [name, reducerOf(name, slice)])),
    common: common.reducer,
  }) as unknown as Reducer<State, Action<string>>;

  const storedWhole = (whole: Stored<State>): typeof combined => {
    const names = Object.keys(table).filter((name) => isStored(whole, name));
    const merge = mergeSlices(combined(undefined, { type: '' }));
    return persisted(combined, { ...whole, storage: storageFor(whole, names) }, { merge, onWriteFail });
  };

  const followOwner: Middleware =
    ({ getState }) =>
    (next) =>
    (action) => {
      const result = next(action);
      owner.follow((getState() as State).common.user.data, isReset(action));
      return result;
    };

  const reports = createNonFatalReporter(module);
  const epicMiddleware = createEpicMiddleware<FluxAction, FluxAction, State, EpicDependencies>({
    dependencies: {
      ajax: createAjax({ failed: reports.logNonFatalNetworkEvent }),
      reports,
      dispatch: (sent) => dispatch(sent),
    },
  });
  const store = configureStore({
    reducer: stored ? storedWhole(stored) : combined,
    devTools: false,
    // Actions carry callbacks and promises, so the toolkit's checks for plain data stay off.
    middleware: (defaults) =>
      defaults({
        thunk: { extraArgument: { save: () => save() } satisfies StoreExtras },
        serializableCheck: false,
        immutableCheck: false,
        actionCreatorCheck: false,
      }).concat(callbackAfterLoader, ...middleware, epicMiddleware, followOwner),
  });
  const dispatch = store.dispatch as unknown as Dispatch<State> & Dispatch;
  const persistor = persistStore(store, { manualPersist: true } as Parameters<typeof persistStore>[1]);
  epicMiddleware.run(joinEpics([...epics, followHostSignOut]));

  const readStored = (): Promise<void> =>
    new Promise((resolve) => {
      const check = (): void => {
        if (!persistor.getState().bootstrapped) return;
        stop();
        resolve();
      };
      const stop = persistor.subscribe(check);
      persistor.persist();
    });

  const clearForeign = (): void => {
    const foreign = owner.claim((store.getState() as State).common.user.data);
    if (foreign.length) store.dispatch(clearSlices(foreign));
  };

  let loading: Promise<void> | undefined;
  const load = (): Promise<void> => {
    loading ??= readStored().then(clearForeign);
    return loading;
  };

  const save = async (): Promise<void> => {
    // A store that hasn't read its records writes none.
    if (!loading) return;
    writeFailure = undefined;
    await persistor.flush();
    if (writeFailure) throw writeFailure;
  };

  return {
    getState: store.getState as () => State,
    dispatch,
    redux: store as unknown as Store,
    persistor,
    load,
    save,
    readCommon: common.read,
  };
};
