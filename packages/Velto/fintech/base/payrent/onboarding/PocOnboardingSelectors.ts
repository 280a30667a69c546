/*
 * Derives what the onboarding pages show and when they let the payer continue, from the shared
 * payment selectors and the rules in payeeRules. The pages use these both while rendering and on a
 * press, so the functions only read the state. The sentence about the payment is memoised, because
 * it is put together from six inputs.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { otherServicesStrings as strings } from '@tavreno/common/shared/strings/otherServicesStrings';
import type { SuiteState } from '../../shared/state/SuiteState';
import { creditTypes } from '../categories/rentTypes';
import {
  getIsAmountComplete,
  getIsFormComplete,
  getIsPayeeComplete,
  getIsTooMuchForUpi,
} from '../form/payeeRules';
import { getMaskedAccountNumber } from '../payment/payeeAccount';
import { POCSelectors } from '../state/POCSelectors';

const AMOUNT_STEP = 1;
const SUMMARY_STEP = 4;

/** What the steps of a newcomer's first payment show, and when they let the payer go on. */
export const PocOnboardingSelectors = {
  // The empty text is also a signal: AmountScreen leaves out its login link on it.
  getPaidBeforeText: (state: SuiteState): string => (getIsLoggedIn(state) ? '' : strings.paidBefore),
  getIsSelectedCategoryExhausted: POCSelectors.isSelectedCategoryExhausted,
  getHideContinueButtonForAmountScreen: (state: SuiteState): boolean =>
    POCSelectors.isSelectedCategoryExhausted(state) || !getIsAmountComplete(state),
  // A complete payee isn't enough; an amount too large for UPI hides the button as well.
  getHideContinueButtonForUpiScreen: (state: SuiteState): boolean =>
    getIsTooMuchForUpi(state) || !getIsPayeeComplete(state),
  /** What a UPI id can take isn't asked again here. */
  getDisableButtonForTenantNameScreen: (state: SuiteState): boolean =>
    POCSelectors.isSelectedCategoryExhausted(state) ||
    POCSelectors.getConvFeeLoader(state) ||
    !getIsFormComplete(state),
  getShowAllCategories: (state: SuiteState): boolean => state.pocOnboardingV4Reducer.showAllCategories,
  getDisableCategorySelectionForOnboardingHeader: (state: SuiteState): boolean => {
    const step = POCSelectors.getPocOnboardingIndex(state);
    // The category can be changed on step 1, and on step 4 by someone logged in. Steps 2 and 3
    // have it disabled, and so does step 4 without a login.
    return !(step === AMOUNT_STEP || (step === SUMMARY_STEP && getIsLoggedIn(state)));
  },
  /** The whole payment in a sentence. */
  getPaymentDetailsForTenantNameScreen: createSelector(
    [
      POCSelectors.getRentTypeItem,
      POCSelectors.getAmount,
      POCSelectors.getLandlordName,
      POCSelectors.getIsUpiValid,
      POCSelectors.getUpiData,
      POCSelectors.getAcctNumber,
    ],
    (category, amount, name, isUpi, { upiId }, accountNumber): string => {
      // Without a category the id falls back to 1, so the sentence takes its wording from
      // creditTypes[1] if there is one.
      const id = category?.id ?? 1;
      // Only the account branch uses the number, and it masks it first; the UPI id is shown in
      // full.
      const way = isUpi
        ? strings.andPayingViaUpi(upiId)
        : strings.andPayingViaAccount(getMaskedAccountNumber(accountNumber));
      // The wording in creditTypes goes before the category's own rentType, and an empty text is
      // the last resort.
      const what = creditTypes[id] ?? category?.rentType ?? '';
      return `${strings.payingHouseRent(what, numberWithCommas(amount), name)} ${way}`;
    },
  ),
};
