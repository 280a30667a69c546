/*
 * Runs the shared checkout pages on the plan checkout's own state, by a copy of its variant in
 * which two actions and one selector are replaced. The replaced selector reads the typed card from
 * tpcardflow and fills in what is missing: with only a cvv stored, the other three fields come out
 * as empty strings. It is memoized, so the pages get the same object until tpcardflow changes.
 */
import { createSelector } from '@reduxjs/toolkit';
import { CheckoutStack } from '@tavreno/common/domain/checkout/pages/CheckoutStack';
import type { PagesVariant } from '@tavreno/common/domain/checkout/variant/CheckoutVariant';
import type { CheckoutRoot } from '@tavreno/common/domain/checkout/variant/createCheckoutSelectors';
import type { PremiumState } from '../state/PremiumState';
import { tpCheckout } from './tpCheckout';
import { tpCustomCheckoutNonPocCheckoutActions as own } from './tpCheckoutActions';
import { getTpCheckout } from './tpCheckoutSelectors';

/**
 * The replacements below must stand after these are spread, or the spread would win.
 */
const { actions, selectors } = tpCheckout;

/** The pages keep the card that is being typed in a place of its own. */
const pagesVariant: PagesVariant = {
  ...tpCheckout,
  actions: {
    ...actions,
    saveErrorAndValuesInCardMode: own.saveTpErrorAndValuesInCardMode as never,
    initializeThePaymentModeValues: own.tpInitializeThePaymentModeValuesAction as never,
  },
  selectors: {
    ...selectors,
    getCardPaymentPreservedValuesAndErrors: createSelector(
      (state: CheckoutRoot) => getTpCheckout(state as PremiumState).tpcardflow,
      ({ errors = {}, values }) => ({
        errors,
        values: { cardNo: '', expiry: '', cardHolderName: '', cvv: '', ...values },
      }),
    ) as typeof selectors.getCardPaymentPreservedValuesAndErrors,
  },
};

/** The pages on which the plan is paid. */
export const RazorPayModalNavigationStack = () => <CheckoutStack variant={pagesVariant} />;
