import type { Slice } from '../../frame/state/createBundleStore';
import { createImmutableReducer } from '../../frame/state/createImmutableReducer';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import type { HooksData } from './PocCardHookActions';
import { PocCardHookActions } from './PocCardHookActions';

export interface PocHookState {
  /** Null until it is known whether there are any. */
  hooksData: HooksData | null;
}

export interface PocCardHookState extends PocHookState {
  showPill: boolean;
  pillCloseAt: number | null;
}

const hooksReducer = <State extends PocHookState>(initialState: State) =>
  createImmutableReducer(initialState, (on) => {
    on(PocCardHookActions.fetchContentDataSuccess, (state, hooksData) => ({ ...state, hooksData }));
    on(PocCardHookActions.fetchContentDataError, (state) => ({ ...state, hooksData: state.hooksData ?? {} }));
  });

// Campaigns are the same for everybody and asked for once a start, so a sign-out keeps them.

/** The campaign hooks beside what the suite and the seller app remember of their pill. */
export const pocCardHook: Slice<PocCardHookState> = {
  reducer: hooksReducer<PocCardHookState>({ showPill: false, pillCloseAt: null, hooksData: null }),
  stored: { key: 'pocCardHook', only: ['pillCloseAt'] },
  onSignOut: 'keep',
};

/** The campaign hooks alone. */
export const pocHook: Slice<PocHookState> = {
  reducer: hooksReducer<PocHookState>({ hooksData: null }),
  onSignOut: 'keep',
};

/** Each bundle has its hooks under the key that its store gives them. */
export const createPocHookSelectors = <Key extends string>(key: Key) => ({
  getHooksData: (state: { readonly [key in Key]?: PocHookState }): HooksData =>
    state[key]?.hooksData ?? EMPTY_STATE.OBJECT,
  getIsPending: (state: { readonly [key in Key]?: PocHookState }): boolean => state[key]?.hooksData === null,
});

export const PocHookSelectors = createPocHookSelectors('pocCardHook');
