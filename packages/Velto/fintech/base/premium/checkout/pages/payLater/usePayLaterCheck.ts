import { useDispatch } from 'react-redux';
import type { SubPaymentMode } from '@tavreno/common/domain/checkout/variant/checkoutState';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { getFilteredPaylaterByEligibilityStatus, type PayLaterSplit } from '../../payLaterEligibility';
import { tpCustomCheckoutNonPocCheckoutActions as own } from '../../tpCheckoutActions';

/** Asks who lends to whoever has a phone number. */
export const usePayLaterCheck = (subPaymentModes: readonly SubPaymentMode[]) => {
  const dispatch = useDispatch();
  return async (contact: string): Promise<PayLaterSplit> => {
    const answer = await createPromiseDispatch(own.checkEligibilityOfDifferentPaymentMode, dispatch, {
      subPaymentModes,
      contact,
    });
    return getFilteredPaylaterByEligibilityStatus(answer, subPaymentModes);
  };
};
