import type { Store } from 'redux';
import type { OpenPayment } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { OpenPaymentActions } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import type { SuiteState } from '../../shared/state/SuiteState';
import { openInstead } from '../navigator/openInstead';
import { paidActions } from './paidActions';
import { parsePaymentSignatureData } from './paymentOutcome';
import { PaymentRunActions } from './paymentRun';
import { orderedRentOf } from './rentPayment';
import { pause } from './runPayment';

type SuiteStore = Pick<Store<SuiteState>, 'dispatch' | 'getState'>;

/** The page of the success comes first, so that the loader never uncovers the one that paid. */
const BEFORE_SUCCESS_MS = 50;
const SUCCESS_OPENS_MS = 450;

/** Leads to the success page of a payment whose money has come, and forgets that it was open. */
export const showRentSuccess = async ({ dispatch }: SuiteStore, payment: OpenPayment): Promise<void> => {
  dispatch(PaymentRunActions.verified(orderedRentOf(payment)));
  await pause(BEFORE_SUCCESS_MS);
  openInstead('TRANSACTION_SUCCESS_SCREEN');
  dispatch(OpenPaymentActions.seen({ id: payment.id }));
  await pause(SUCCESS_OPENS_MS);
};

/** The same when the money was found to have come. All that was bought with the rent counts as bought. */
export const finishRent = async (store: SuiteStore, payment: OpenPayment, isQuiet = false): Promise<void> => {
  const { paymentFlow } = orderedRentOf(payment);
  for (const action of paidActions(parsePaymentSignatureData(payment.orders), paymentFlow))
    store.dispatch(action);
  if (!isQuiet) await showRentSuccess(store, payment);
};
