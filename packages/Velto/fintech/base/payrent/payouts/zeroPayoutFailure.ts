/*
 * Holds the failed payments, the new account meant for them and the branch found for its code. The
 * set of failed payments and the verifying flags change separately: a new list leaves the flags
 * alone, and new flags leave the list alone. They meet when one payment is settled and goes from
 * both. Every handler returns a new object or the shared start value, so earlier states remain
 * usable for comparison.
 */
import { unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { networkStatus } from '../shared/networkStatus';
import { ZeroPayoutActions, type NewBankAccount, type TransactionId } from './ZeroPayoutActions';

export interface ZeroPayoutState {
  failedTransactions: ReadonlySet<TransactionId>;
  /** Of the new account. */
  ifsc: {
    readonly code: string | null;
    /** The bank and its branch. */
    readonly address: string | null;
    readonly status: keyof typeof networkStatus;
  };
  newBankAccountDetails: NewBankAccount;
  /** Whose new account is being tried. */
  verifyingData: Readonly<Record<TransactionId, boolean>>;
  pennyDropStatus: string | null;
  loaders: { readonly pennyDropStatus: boolean };
  errors: { readonly pennyDropStatus: unknown };
}

/**
 * The status is "success" before anything was looked up, so it tells of a found branch only
 * together with a code that isn't null.
 */
const NO_IFSC: ZeroPayoutState['ifsc'] = { code: null, address: null, status: networkStatus.success };

/**
 * The same object is the initial state, the value after clearing and the source of the default
 * empty set, so nothing may mutate it.
 */
const START: ZeroPayoutState = {
  failedTransactions: new Set(),
  ifsc: NO_IFSC,
  newBankAccountDetails: { accountNumber: null, ifscCode: null, transactionUuid: null },
  verifyingData: {},
  pennyDropStatus: null,
  loaders: { pennyDropStatus: false },
  errors: { pennyDropStatus: null },
};

/**
 * Code and address survive a pending or failed lookup, so they can belong to an earlier code than
 * the one just asked about.
 */
const withIfscStatus = (
  state: ZeroPayoutState,
  status: ZeroPayoutState['ifsc']['status'],
): ZeroPayoutState => ({ ...state, ifsc: { ...state.ifsc, status } });

/** Payments that didn't reach the payee, and the accounts that they shall go to instead. */
export const zeroPayoutFailure: Slice<ZeroPayoutState> = {
  reducer: createImmutableReducer<ZeroPayoutState>(START, (on) => {
    on(ZeroPayoutActions.setTotalFailedTransaction, (state, { data = START.failedTransactions }) => ({
      ...state,
      failedTransactions: data,
    }));
    // The id must have the type it was stored with. Object keys are strings, but the set is
    // compared strictly: 7 would remove the flag under "7" and yet leave the string "7" in the
    // set.
    on(ZeroPayoutActions.updateTotalFailedTransaction, (state, { id }) => {
      const { [id]: _verified, ...verifyingData } = state.verifyingData;
      const failedTransactions = new Set([...state.failedTransactions].filter((other) => other !== id));
      return { ...state, failedTransactions, verifyingData };
    });
    // Replaces all flags, so an id that is absent from the payload stops being verified. The
    // handler below merges a single flag instead.
    on(ZeroPayoutActions.setTransactionsStatus, (state, verifyingData) => ({ ...state, verifyingData }));
    on(ZeroPayoutActions.setIsVerifyingBankAccount, (state, { transactionUuid, state: isVerifying }) => ({
      ...state,
      verifyingData: { ...state.verifyingData, [transactionUuid]: isVerifying },
    }));

    on(ZeroPayoutActions.ifscCodeNew, (state) => withIfscStatus(state, networkStatus.pending));
    on(ZeroPayoutActions.ifscCodeErr, (state) => withIfscStatus(state, networkStatus.failure));
    // An empty or missing address is stored as null, which leaves readers one value to test for.
    on(ZeroPayoutActions.setNewAcIfsc, (state, { ifsc: { code, address } }) => ({
      ...state,
      ifsc: { code, address: address || null, status: networkStatus.success },
    }));
    // Resets the looked-up branch; newBankAccountDetails keeps its value.
    on(ZeroPayoutActions.unsetNewBankAccountDetails, (state) => ({ ...state, ifsc: NO_IFSC }));
    on(ZeroPayoutActions.setNewBankAccountDetails, (state, newBankAccountDetails) => ({
      ...state,
      newBankAccountDetails,
    }));

    on([ZeroPayoutActions.clearData, unsetUserData], () => START);
  }),
  onSignOut: 'clear',
};
