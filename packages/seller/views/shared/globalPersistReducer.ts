/*
 * Holds a handful of flags, a counter and a fingerprint id that are stored on the phone and stay
 * there when the seller signs out. Actions change them through the reducer, and the selectors read
 * them back, giving undefined as long as the slice isn't in the state.
 */
import { createAction } from '@reduxjs/toolkit';
import { createGlobalPersist } from '@tavreno/common/domain/shell/globalPersist';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import type { PartialSellerState as State } from './state/SellerState';

export const isOpenWebView = createAction<boolean>('SET_IS_OPEN_WEBVIEW');
export const setFingerPrintId = createAction<string>('SET_FINGER_PRINT_ID');
const offerSwiped = createAction<boolean>('TP_ZOMATO_OFFER_SWIPED');
const incrementSachetBlocker = createAction('INCREMENT_SACHET_BLOCKER');

const reducer = createGlobalPersist(
  {
    isZomatoSwiped: false,
    isPLTagVisible: true,
    /** How often the premium plan has stood in the way. */
    tpSachetBlocker: 0,
    isOpenWebView: false,
    fingerPrintId: '',
  },
  { isZomatoSwiped: offerSwiped, isOpenWebView, fingerPrintId: setFingerPrintId },
  (on) => {
    // Adds one to what is there, so it needs the old state: 2 becomes 3.
    on(incrementSachetBlocker, (state) => ({ ...state, tpSachetBlocker: state.tpSachetBlocker + 1 }));
  },
);

/**
 * Derived from the starting values, so a field added there reaches the slice's type by itself.
 */
type GlobalPersistState = ReturnType<typeof reducer>;

/** What a person has seen already. */
export const globalPersistReducer: Slice<GlobalPersistState> = {
  reducer,
  stored: { key: 'globalPersistReducer' },
  onSignOut: 'keep',
};

export const GlobalPersistSelectors = {
  isFendlowNewTagVisible: (state: State) => state?.globalPersistReducer?.showFendlowNewTag,
  isTavrenoPremiumNewTagVisible: (state: State) => state?.globalPersistReducer?.showTavrenoPremiumNewTag,
};
