import { combineReducers, configureStore } from '@reduxjs/toolkit';
import type { Action, Reducer, Store } from 'redux';
import { createEpicMiddleware } from 'redux-observable';
import { persistStore, type Persistor } from 'redux-persist';
import { ajax } from '../network/ajax';
import { RESET_ALL_REDUCERS, RESET_REDUCER, type FluxAction } from './action';
import { callbackAfterLoader } from './callbackAfterLoader';
import { createCommonSlice, type CommonState } from './common/commonSlice';
import { joinEpics, type AppEpic, type Dispatch, type EpicDependencies } from './epics';
import { mergeSlices, persisted, type Stored } from './persistence';

export interface Slice<State> {
  reducer(state: State | undefined, action: Action<string>): State;
  /** What survives a restart. Nothing, when absent. */
  stored?: Stored<State>;
  /** What a sign-out does to it: a person's data always goes. */
  onSignOut: 'clear' | 'keep' | ((state: State) => State);
}

/** Resets go through each slice, below its persistence, so that what follows them is still saved. */
const resettable =
  <State extends object>({ reducer, onSignOut }: Slice<State>): Slice<State>['reducer'] =>
  (state, action) => {
    if (action.type === RESET_ALL_REDUCERS) return reducer(undefined, action);
    const next = reducer(state, action);
    if (action.type !== RESET_REDUCER || onSignOut === 'keep') return next;
    return onSignOut === 'clear' ? reducer(undefined, action) : onSignOut(next);
  };

const reducerOf = <State extends object>(slice: Slice<State>): Slice<State>['reducer'] =>
  slice.stored ? persisted(resettable(slice), slice.stored) : resettable(slice);

interface Options<State> {
  slices: { [Key in keyof State]: Slice<State[Key]> };
  epics: readonly AppEpic<NoInfer<State> & { common: CommonState }>[];
  /** Whole slices that are written under one record of the store's own. */
  stored?: Stored<NoInfer<State> & { common: CommonState }>;
}

export interface BundleStore<State = unknown> {
  getState(): State;
  dispatch: Dispatch<State>;
  /** The store itself, for the provider that hands it to the screens. */
  redux: Store;
  persistor: Persistor;
  /** Reads what was stored, once; resolves when every slice has it. */
  load(): Promise<void>;
  /** The `common` record as it lies in storage now: another bundle or the host may have changed it. */
  readCommon(): Promise<Partial<CommonState> | undefined>;
}

/** A bundle's own store: its table of slices beside the shared `common`, and its epics. */
export const createBundleStore = <Own>({
  slices,
  epics,
  stored,
}: Options<Own>): BundleStore<Own & { common: CommonState }> => {
  type State = Own & { common: CommonState };
  const common = createCommonSlice();
  const own = Object.entries(slices as unknown as Record<string, Slice<object>>).map(
    ([key, slice]) => [key, reducerOf(slice)] as const,
  );
  const combined = combineReducers({
    ...Object.fromEntries(own),
    common: common.reducer,
  }) as unknown as Reducer<State, Action<string>>;

  const epicMiddleware = createEpicMiddleware<FluxAction, FluxAction, State, EpicDependencies>({
    dependencies: { ajax, dispatch: (sent) => dispatch(sent) },
  });
  const store = configureStore({
    reducer: stored ? persisted(combined, stored, mergeSlices(combined(undefined, { type: '' }))) : combined,
    devTools: false,
    // Actions carry callbacks and promises, so the toolkit's checks for plain data stay off.
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false, actionCreatorCheck: false }).concat(
        callbackAfterLoader,
        epicMiddleware,
      ),
  });
  const dispatch = store.dispatch as unknown as Dispatch<State> & Dispatch;
  const persistor = persistStore(store, { manualPersist: true } as Parameters<typeof persistStore>[1]);
  epicMiddleware.run(joinEpics(epics));

  let loading: Promise<void> | undefined;
  const load = (): Promise<void> => {
    loading ??= new Promise((resolve) => {
      const check = (): void => {
        if (!persistor.getState().bootstrapped) return;
        stop();
        resolve();
      };
      const stop = persistor.subscribe(check);
      persistor.persist();
    });
    return loading;
  };

  return {
    getState: store.getState as () => State,
    dispatch,
    redux: store as unknown as Store,
    persistor,
    load,
    readCommon: common.read,
  };
};
