/*
 * Follows the last payment in two fields, one for the order and one for the payment, which move
 * separately as the payment actions arrive.
 */
import { unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import {
  orderStatusFail,
  paymentInitiated,
  updatePostTransactionRewards,
  verifySignatureErr,
  verifySignatureSuccess,
} from './rentPayActions';

export interface PaymentStatusState {
  orderStatus: 'pending' | 'success' | 'failure' | null;
  paymentStatus: 'pending' | 'success' | null;
  /** What the last payment has earned. */
  rewards: unknown;
}

const START: PaymentStatusState = { orderStatus: null, paymentStatus: null, rewards: null };

/** How far the last payment has come. An order can stand while its payment is still unverified. */
export const paymentStatus: Slice<PaymentStatusState> = {
  reducer: createImmutableReducer<PaymentStatusState>(START, (on) => {
    // Leaves paymentStatus alone: after a signature error it still reads 'pending' beside the
    // failed order.
    on(orderStatusFail, (state) => ({ ...state, orderStatus: 'failure' }));
    // Starts both fields afresh, but the rewards of the payment before stay until new ones replace
    // them.
    on(paymentInitiated, (state) => ({ ...state, orderStatus: 'pending', paymentStatus: null }));
    on(verifySignatureErr, (state) => ({ ...state, orderStatus: 'success', paymentStatus: 'pending' }));
    on(verifySignatureSuccess, (state) => ({ ...state, orderStatus: 'success', paymentStatus: 'success' }));
    // An answer without data ends as null, so earlier rewards don't pass for those of this
    // payment.
    on(updatePostTransactionRewards, (state, { data = null }) => ({ ...state, rewards: data }));
    on(unsetUserData, () => START);
  }),
  onSignOut: 'clear',
};
