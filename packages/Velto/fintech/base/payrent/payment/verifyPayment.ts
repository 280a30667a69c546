import type { OpenPayment } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import { POCActions } from '../state/POCActions';
import { showRentSuccess } from './finishRent';
import { PaymentRunActions } from './paymentRun';
import { orderedRentOf } from './rentPayment';
import { runPayment, type PaymentRoad } from './runPayment';
import { unverified } from './settleOnRoad';

/** Takes the message away that covers the page, unless it has gone by itself. */
export const closeMessage = (): void => {
  const navigator = getSuiteNavigator();
  if (navigator?.getCurrentRoute()?.name === 'POC_ERROR_MODAL') navigator.goBack();
};

/** Asks whether the money has come that the gateway has taken. Only a clear yes leads to the success page. */
export const verifyPayment = async (road: PaymentRoad, payment: OpenPayment): Promise<void> => {
  const { paymentFlow, isCashfreePayment } = orderedRentOf(payment);
  road.store.dispatch(PaymentRunActions.asks(true));
  let failure: unknown;
  const { isVerified } = await createPromiseDispatch(
    POCActions.fetchPaymentSignatureReq,
    road.store.dispatch,
    {
      body: { ...payment.result },
      paymentFlow,
      isCashfreePayment,
    },
  ).catch((error: unknown) => {
    failure = error;
    return { isVerified: false };
  });
  if (isVerified) return showRentSuccess(road.store, payment);
  const onRetry = (): void => {
    closeMessage();
    void runPayment(road, () => verifyPayment(road, payment));
  };
  throw unverified(road, payment, failure, () =>
    road.navigation.navigate('POC_ERROR_MODAL', { type: 'TRANSACTION_PENDING', onRetry }),
  );
};
