import { checkAmountValidity } from '../categories/categoryOptions';
import { getRentOrderMaxValue } from '../categories/rentTypes';
import type { PayrentState } from '../state/PayrentState';
import { POCSelectors } from '../state/POCSelectors';

/** The payee who is paid can be paid. What stands in the form of the other kind doesn't count. */
export const getIsPayeeComplete = (state: PayrentState): boolean =>
  POCSelectors.getIsLandlordNameValid(state) &&
  (POCSelectors.getIsUpiValid(state)
    ? POCSelectors.getIsUpiIdValidated(state)
    : POCSelectors.getAreBothAcctNosSame(state) && POCSelectors.getIsIfscValidated(state));

export const MAX_UPI_AMOUNT = getRentOrderMaxValue(null, true);

export const getIsTooMuchForUpi = (state: PayrentState): boolean => {
  const amount = POCSelectors.getAmount(state);
  return (
    POCSelectors.getIsUpiValid(state) &&
    checkAmountValidity(amount) &&
    !checkAmountValidity(amount, 0, MAX_UPI_AMOUNT)
  );
};

/** How much, and for what. */
export const getIsAmountComplete = (state: PayrentState): boolean =>
  POCSelectors.getIsAmountValid(state) && POCSelectors.getRentTypeId(state) !== undefined;

/** Everything that the order needs is there. It may still not be allowed. */
export const getIsFormComplete = (state: PayrentState): boolean =>
  getIsAmountComplete(state) && getIsPayeeComplete(state) && POCSelectors.getIsTenantNameValid(state);
