import { Keyboard } from 'react-native';
import type { UnknownAction } from 'redux';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { fetchEMIPlans, togglePOCFullScreenLoader } from '../state/POCActions';
import type { EmiPlansRequest } from '../state/pocTypes';
import { CheckoutActions } from './CheckoutActions';
import type { EmiPlan } from './checkoutTypes';

const plansOf = (list: unknown): EmiPlan[] =>
  (Array.isArray(list) ? list : []).map(fieldsOf).flatMap((plan) => {
    const duration = numberIn(plan.duration);
    const interestRate = numberIn(plan.interestRate);
    return duration === undefined || interestRate === undefined ? [] : [{ ...plan, duration, interestRate }];
  });

/**
 * Asks which instalments the card's bank offers, and says whether it offers any. Whoever opens the list of them takes the
 * loader down once it stands. A failure changes nothing: what is known of this card's plans still holds.
 */
export const fetchEmiPlans = async (
  request: EmiPlansRequest,
  dispatch: (action: UnknownAction) => unknown,
  navigateToPlansList: boolean,
): Promise<boolean> => {
  if (navigateToPlansList) {
    dispatch(togglePOCFullScreenLoader(true));
    Keyboard.dismiss();
  }
  try {
    const answer = await createPromiseDispatch(fetchEMIPlans, dispatch, { ...request, navigateToPlansList });
    const { plansData, bankName, enabled } = fieldsOf(answer);
    const isEnabled = enabled === true;
    dispatch(
      CheckoutActions.setParsedEmiPlansData({
        emiPlans: plansOf(fieldsOf(plansData)[request.bankCode ?? '']),
        bankName: textOf(bankName),
      }),
    );
    dispatch(CheckoutActions.setIsEmiEligible(request.isEmiEligible === true && isEnabled));
    return isEnabled;
  } catch (error) {
    if (error instanceof RequestDropped) {
      // A newer question answers for the card: this one only takes its own loader down.
      if (navigateToPlansList) dispatch(togglePOCFullScreenLoader(false));
      return false;
    }
    dispatch(togglePOCFullScreenLoader(false));
    dispatch(showNewToast(otherServicesStrings.somethingWentWrongError));
    return false;
  }
};
