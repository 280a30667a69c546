import type { Store } from 'redux';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { SuiteState } from '../../shared/state/SuiteState';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import type { PaymentRequest } from '../state/pocTypes';
import { readPayment } from './currentPayment';

/**
 * Whether the payer has seen what the payment costs, so that it can begin. A fee that is missing is asked for: then the
 * payer reads the total first, and presses again.
 */
export const pricePayment = async (
  { dispatch, getState }: Pick<Store<SuiteState>, 'dispatch' | 'getState'>,
  asked: Pick<PaymentRequest, 'orderDetail' | 'paymentFlow'>,
): Promise<boolean> => {
  if (POCSelectors.getConvFeeLoader(getState())) return false;
  if (readPayment(getState(), asked).fee) return true;
  try {
    await createPromiseDispatch(POCActions.fetchConvFee, dispatch, { paymentFlow: asked.paymentFlow });
  } catch (error) {
    if (!(error instanceof RequestDropped))
      dispatch(showNewToast(textOf(error) || otherServicesStrings.somethingWentWrongError));
  }
  return false;
};
