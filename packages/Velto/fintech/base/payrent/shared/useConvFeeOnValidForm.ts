import { useEffect, useRef } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { RentProtectSelectors } from '../../insurance/RentProtectSelectors';
import { ReferralSelectors } from '../../rewards/referral/ReferralSelectors';
import { WalletSelectors } from '../../rewards/wallet/WalletSelectors';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { ExitIntentSelectors } from '../offers/ExitIntentSelectors';
import { POCActions } from '../state/POCActions';
import { pocPaymentFlows, type PocPaymentFlow } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import { DuruvoZivoSelectors } from '../subscription/DuruvoZivoSelectors';

/** They ask for the fee of their card themselves. */
const CARD_PAGES: readonly (string | undefined)[] = [
  'CUSTOM_CHECKOUT_NEW',
  'CUSTOM_CHECKOUT_SAVED_CARDS',
  'CASHFREE_CHECKOUT_NEW',
];

const isFormComplete = (state: SuiteState): boolean =>
  POCSelectors.getIsAmountValid(state) &&
  POCSelectors.getIsTenantNameValid(state) &&
  POCSelectors.getIsLandlordNameValid(state) &&
  (POCSelectors.getIsUpiValid(state)
    ? POCSelectors.getIsUpiIdValidated(state)
    : POCSelectors.getIsIfscValidated(state) && POCSelectors.getAreBothAcctNosSame(state));

/** What the fee depends on, as one text. Empty while something is missing. */
const getPricedForm = (state: SuiteState): string =>
  isFormComplete(state)
    ? JSON.stringify([
        POCSelectors.getAmount(state),
        POCSelectors.getRentTypeId(state),
        POCSelectors.getBeneficiaryDetails(state),
        POCSelectors.getTenantName(state),
        DuruvoZivoSelectors.getIsFormSubscriptionChecked(state),
        DuruvoZivoSelectors.getPocSubscriptionDetails(state).subscribed,
        RentProtectSelectors.getIsFormRentProtectApplied(state),
        WalletSelectors.getWalletBal(state),
        WalletSelectors.isCheckedForm(state),
        ReferralSelectors.getIsInviteCodeAppliedSuccess(state),
        ExitIntentSelectors.getDiscountEligibility(state),
      ])
    : '';

/**
 * Keeps the fee that of what stands in the form, for a page that shows it: once for each change, as soon as the form is
 * complete. What changes while another page is open counts when the payer is back.
 */
export const useConvFeeOnValidForm = (paymentFlow: PocPaymentFlow = pocPaymentFlows.PAYMENT_FORM) => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const form = useSuiteSelector(getPricedForm);
  const pricedForm = useRef('');

  const fetchConvFee = (): void => {
    if (CARD_PAGES.includes(getSuiteNavigator()?.getCurrentRoute()?.name)) return;
    dispatch(POCActions.fetchConvFee({ paymentFlow }));
  };

  useEffect(() => {
    if (!isFocused || pricedForm.current === form) return;
    pricedForm.current = form;
    if (form) dispatch(POCActions.fetchConvFee({ paymentFlow }));
  }, [dispatch, form, isFocused, paymentFlow]);

  return { fetchConvFee };
};
