import type { OpenPayment } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { OpenPaymentActions } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import { getPaymentsFor } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { comesBackText } from '@tavreno/common/domain/checkout/openPayments/openPaymentTexts';
import {
  findDoubt,
  lookAgain,
  settleDoubt,
  type Doubt,
} from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { PaymentRunActions } from './paymentRun';
import { PaymentStopped, type MessageRoad } from './runPayment';

/** Shows the outcome of a payment that was found paid. */
type Finish = (payment: OpenPayment) => Promise<void>;

const settle = async (
  { store }: MessageRoad,
  look: () => Promise<Doubt | undefined>,
  finish: Finish,
  payAgain: () => void,
): Promise<boolean> => {
  const { run } = store.getState().paymentRun;
  store.dispatch(PaymentRunActions.asks(true));
  const doubt = await look();
  store.dispatch(PaymentRunActions.asks(false));
  if (!doubt || store.getState().paymentRun.run !== run) return false;
  if (doubt.verdict !== 'paid')
    throw new PaymentStopped(() => {
      void settleDoubt(store, doubt).then((mayPay) => mayPay && payAgain());
    });
  await finish(doubt.payment);
  return true;
};

/**
 * Before something is paid: an earlier payment for it may have gone through, whatever its payer was told. Tells whether
 * they see that success now. While nobody knows, they decide themselves, and `payAgain` begins anew.
 */
export const settleEarlier = (
  road: MessageRoad,
  thing: string,
  finish: Finish,
  payAgain: () => void,
): Promise<boolean> =>
  getPaymentsFor(road.store.getState(), [thing]).length
    ? settle(road, () => findDoubt(road.store, [thing]), finish, payAgain)
    : Promise.resolve(false);

/** The same once the gateway has told of a failure. When nothing was paid, the caller says so. */
export const settleFailed = (
  road: MessageRoad,
  id: string,
  finish: Finish,
  payAgain: () => void,
): Promise<boolean> => {
  road.store.dispatch(OpenPaymentActions.reported({ id, reported: 'failed' }));
  return settle(road, () => lookAgain(road.store, id), finish, payAgain);
};

/** After a verification that found no payment: the order has failed although the money had gone, or nobody knows yet. */
export const unverified = (
  { store, navigation }: MessageRoad,
  { id, total }: OpenPayment,
  error: unknown,
  tellPending: () => void,
  /** Without it the page beneath the message is where they pay again. */
  onRetry?: () => void,
): PaymentStopped => {
  const isRefused = fieldsOf(error).status === 400;
  store.dispatch(OpenPaymentActions.answered({ id, standing: isRefused ? 'over' : 'unpaid' }));
  if (!isRefused) return new PaymentStopped(tellPending);
  const subtitle = comesBackText(total);
  return new PaymentStopped(() =>
    navigation.navigate('POC_ERROR_MODAL', { type: 'TRANSACTION_RETURNED', subtitle, onRetry }),
  );
};
