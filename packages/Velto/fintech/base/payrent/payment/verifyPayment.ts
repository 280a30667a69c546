import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { removeComaFromAmount } from '@tavreno/common/shared/format/amountText';
import { getNavigationRefV2 } from '../../shared/navigationRefs';
import type { SuiteState } from '../../shared/state/SuiteState';
import { openInstead } from '../navigator/openInstead';
import { POCActions } from '../state/POCActions';
import { askIfPaid } from './askIfPaid';
import type { CurrentPayment } from './currentPayment';
import { paidActions } from './paidActions';
import { parsePaymentSignatureData } from './paymentOutcome';
import { PaymentRunActions, type OrderedPayment, type TakenPayment } from './paymentRun';
import { pause, PaymentStopped, runPayment, type PaymentRoad } from './runPayment';

/** The page of the success comes first, so that the loader never uncovers the one that paid. */
const BEFORE_SUCCESS_MS = 50;
const SUCCESS_OPENS_MS = 450;

const identityOf = ({ payeeAccount, amount, rentTypeId }: CurrentPayment): string =>
  JSON.stringify([payeeAccount, removeComaFromAmount(String(amount)), rentTypeId]);

/** The same payment, when its money has gone and nobody has confirmed it yet: it isn't paid a second time. */
export const findTakenPayment = (
  { paymentRun }: SuiteState,
  payment: CurrentPayment,
): TakenPayment | undefined =>
  paymentRun.unverified.find((taken) => identityOf(taken.payment) === identityOf(payment));

/** In which a gateway's failure is doubted. After it, the same payment is another one. */
const DOUBTED_MS = 60 * 60 * 1000;

const showSuccess = async ({ store }: PaymentRoad, paid: OrderedPayment): Promise<void> => {
  store.dispatch(PaymentRunActions.verified(paid));
  await pause(BEFORE_SUCCESS_MS);
  openInstead('TRANSACTION_SUCCESS_SCREEN');
  await pause(SUCCESS_OPENS_MS);
};

/**
 * Leads to the success page when the last order was the same payment, and its money has come although the gateway told of
 * a failure: it isn't paid a second time. Tells whether it did.
 */
export const finishPaidOrder = async (road: PaymentRoad, payment: CurrentPayment): Promise<boolean> => {
  const { dispatch, getState } = road.store;
  const { run, ordered } = getState().paymentRun;
  if (ordered?.orderId === undefined || identityOf(ordered.payment) !== identityOf(payment)) return false;
  if (Date.now() - ordered.orderedAt > DOUBTED_MS) return false;
  const isPaid = await askIfPaid(road.store, ordered.orderId);
  if (!isPaid || getState().paymentRun.run !== run) return false;
  const parts = parsePaymentSignatureData(ordered.parts);
  for (const action of paidActions(parts, ordered.paymentFlow)) dispatch(action);
  await showSuccess(road, ordered);
  return true;
};

/** Takes the message away that covers the page, unless it has gone by itself. */
export const closeMessage = (): void => {
  const navigator = getNavigationRefV2().current;
  if (navigator?.getCurrentRoute()?.name === 'POC_ERROR_MODAL') navigator.goBack();
};

/** Asks whether the money has come. Only a clear yes leads to the success page. */
export const verifyPayment = async (road: PaymentRoad, taken: TakenPayment): Promise<void> => {
  const { dispatch } = road.store;
  const { isVerified } = await createPromiseDispatch(POCActions.fetchPaymentSignatureReq, dispatch, {
    body: { ...taken.result },
    paymentFlow: taken.paymentFlow,
    isCashfreePayment: taken.isCashfreePayment,
  }).catch(() => ({ isVerified: false }));
  if (!isVerified) {
    const onRetry = (): void => {
      closeMessage();
      void runPayment(road, () => verifyPayment(road, taken));
    };
    throw new PaymentStopped(() =>
      road.navigation.navigate('POC_ERROR_MODAL', { type: 'TRANSACTION_PENDING', onRetry }),
    );
  }
  await showSuccess(road, taken);
};
