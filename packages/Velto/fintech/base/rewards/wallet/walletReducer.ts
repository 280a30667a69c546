/*
 * Keeps the wallet's balance, expiring amount and history, along with what the payer has chosen in
 * the payment form. `answers` handles the data, and `keepLoaders` wraps it to run the two loader
 * flags from the asked, came and failed actions, so no case here sets them. Only the two intro box
 * flags are stored; money is fetched anew, and `isBalanceKnown` therefore starts out false.
 */
import { keepLoaders } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { WalletActions, type ExpiringBalance } from './WalletActions';

export interface WalletState {
  /** Rupees. */
  balance: number;
  /** The payer may have money that hasn't loaded. */
  isBalanceKnown: boolean;
  /**
   * Null means that nothing is known, be it before the first answer or after a failure.
   */
  expiring: ExpiringBalance | null;
  history: {
    /** The transactions whose money is still there, or was spent. */
    readonly nonExpiredData: readonly AnswerFields[];
    /**
     * The server's count, except after an empty page, when it is the number of entries held.
     */
    readonly totalCount: number;
  };
  /** Rupees earned in all. */
  totalAmount: number;

  // The payment
  isCheckedForm: boolean;
  isCheckedReturningUser: boolean;
  isFullPayment: boolean;
  payableAmount: number;
  /**
   * Filled piece by piece or as a whole, and emptied by its own reset action.
   */
  returningSheet: AnswerFields;

  /**
   * True from the asked action until the matching came or failed action.
   */
  loaders: { balance: boolean; history: boolean };
  isIntroBoxShown: boolean;
  isIntroBoxShownV2: boolean;
}

/**
 * Also what a reset returns to, so a new field needs a sensible empty value here.
 */
const START: WalletState = {
  balance: 0,
  isBalanceKnown: false,
  expiring: null,
  history: { nonExpiredData: [], totalCount: 0 },
  totalAmount: 0,
  isCheckedForm: false,
  isCheckedReturningUser: false,
  isFullPayment: false,
  payableAmount: 0,
  returningSheet: {},
  loaders: { balance: false, history: false },
  isIntroBoxShown: false,
  isIntroBoxShownV2: false,
};

const answers = createImmutableReducer<WalletState>(START, (on) => {
  // Once true, `isBalanceKnown` stays so until a reset; a later failed request doesn't bring back
  // the dash.
  on(WalletActions.fetchWalletBalanceSuccess, (state, { walletBalance }) => ({
    ...state,
    balance: walletBalance,
    isBalanceKnown: true,
  }));
  on(WalletActions.fetchExpiredWalletSuccess, (state, expiring) => ({ ...state, expiring }));
  // An old expiring amount isn't kept, unlike an old balance.
  on(WalletActions.fetchExpiredWalletFailure, (state) => ({ ...state, expiring: null }));
  on(WalletActions.fetchWalletHistorySuccess, (state, { data, start, totalCount, totalAmount }) => {
    // A page from 0 starts the list afresh, as on a reload; others are appended. With 20 entries
    // held, a page from 20 with 5 entries makes 25. Entries aren't compared with each other, so a
    // later `start` has to match the number already held.
    const nonExpiredData = start === 0 ? data : [...state.history.nonExpiredData, ...data];
    // If the total says 45 but the page after 40 entries is empty, the count becomes 40, and
    // whoever compares the two sees that nothing is left to load.
    return {
      ...state,
      // A page without entries is the end, whatever the total says.
      history: { nonExpiredData, totalCount: data.length ? totalCount : nonExpiredData.length },
      totalAmount,
    };
  });

  on(WalletActions.toggleWalletForm, (state, isCheckedForm) => ({ ...state, isCheckedForm }));
  on(WalletActions.toggleRetUserWallet, (state, isCheckedReturningUser) => ({
    ...state,
    isCheckedReturningUser,
  }));
  on(WalletActions.updateIsWalletFullPayment, (state, isFullPayment) => ({ ...state, isFullPayment }));
  on(WalletActions.setWalletPayableAmount, (state, payableAmount) => ({ ...state, payableAmount }));
  on(WalletActions.updateReturningBotttomSheetAll, (state, returningSheet) => ({ ...state, returningSheet }));
  // Merges the given fields into the sheet and keeps the others, whereas the action above replaces
  // it whole.
  on(WalletActions.updateReturningBotttomSheetIndi, (state, part) => ({
    ...state,
    returningSheet: { ...state.returningSheet, ...part },
  }));
  on(WalletActions.resetPayBottomSheetData, (state) => ({ ...state, returningSheet: {} }));

  on(WalletActions.isIntroBoxShown, (state, isIntroBoxShown) => ({ ...state, isIntroBoxShown }));
  // The payload may be missing, hence the empty default. With `keepIntroBoxValue` the two intro
  // flags survive; everything else goes back to the start either way, loaders included.
  on(
    WalletActions.resetWalletReducer,
    ({ isIntroBoxShown, isIntroBoxShownV2 }, { keepIntroBoxValue } = {}) =>
      keepIntroBoxValue ? { ...START, isIntroBoxShown, isIntroBoxShownV2 } : START,
  );
});

/** The payer's cashback. */
export const walletReducer: Slice<WalletState> = {
  reducer: keepLoaders(answers, {
    balance: {
      asked: WalletActions.fetchWalletBalance,
      came: WalletActions.fetchWalletBalanceSuccess,
      failed: WalletActions.fetchWalletBalanceFailure,
    },
    history: {
      asked: WalletActions.fetchWalletHistory,
      came: WalletActions.fetchWalletHistorySuccess,
      failed: WalletActions.fetchWalletHistoryFail,
    },
  }),
  stored: { key: 'walletReducer', only: ['isIntroBoxShown', 'isIntroBoxShownV2'] },
  onSignOut: 'clear',
};
