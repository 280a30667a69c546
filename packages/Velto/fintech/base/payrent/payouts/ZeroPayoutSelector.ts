/*
 * Reads the failed-payout slice for callers whose state, or the slice in it, may be missing: the
 * failed transactions then come back as an empty set, the rest as undefined.
 */
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { TransactionId } from './ZeroPayoutActions';
import type { ZeroPayoutState } from './zeroPayoutFailure';

type State = { readonly zeroPayoutFailure?: Partial<ZeroPayoutState> } | undefined;

export const ZeroPayoutSelector = {
  getTotalFailedTransactions: (state: State): ReadonlySet<TransactionId> =>
    state?.zeroPayoutFailure?.failedTransactions ?? EMPTY_STATE.SET,
  getPennyDropStatus: (state: State) => state?.zeroPayoutFailure?.pennyDropStatus,
  getVerifyingData: (state: State) => state?.zeroPayoutFailure?.verifyingData,
};
