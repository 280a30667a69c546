import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { removeComaFromAmount } from '@tavreno/common/shared/format/amountText';
import { getNavigationRefV2 } from '../../shared/navigationRefs';
import type { SuiteState } from '../../shared/state/SuiteState';
import { openInstead } from '../navigator/openInstead';
import { POCActions } from '../state/POCActions';
import type { CurrentPayment } from './currentPayment';
import { PaymentRunActions, type TakenPayment } from './paymentRun';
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
  dispatch(PaymentRunActions.verified(taken));
  await pause(BEFORE_SUCCESS_MS);
  openInstead('TRANSACTION_SUCCESS_SCREEN');
  await pause(SUCCESS_OPENS_MS);
};
