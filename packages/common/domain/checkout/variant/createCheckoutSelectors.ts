/*
 * Reads a checkout out of the state of its bundle, for pages and epics alike. Every reader starts
 * from `getCheckout`, apart from the user's name, which comes from the common state. Readers that
 * build a new object are memoized, so they return the same one until their input changes; the
 * others hand out what the slice holds.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { CommonState } from '../../../frame/state/common/commonSlice';
import type {
  CardErrors,
  CardInfoMap,
  CardValues,
  CheckoutState,
  DearerOrder,
  PaymentModeConfig,
  SubPaymentMode,
  SubscriptionInfo,
} from './checkoutState';

/** What the readers of a checkout need of their bundle's state. Its own slice lies beside this. */
export interface CheckoutRoot {
  readonly common: Pick<CommonState, 'user'>;
}

/**
 * Supplies the fields that a partly filled card lacks: with only `cardNo` saved, the other three
 * still arrive as text.
 */
const NO_CARD: CardValues = { cardNo: '', expiry: '', cardHolderName: '', cvv: '' };
const NO_ERRORS: CardErrors = {};
/**
 * One shared object, because a fresh `{}` on each call would look like a change to whoever
 * compares references.
 */
const NO_SUBSCRIPTION: SubscriptionInfo = {};

/** The readers of one variant: each takes the whole state of its bundle. */
export const createCheckoutSelectors = (sliceKey: string) => {
  // The slice's place is known only at run time, hence the cast. The store must hold the slice
  // under exactly this key, or the readers built on it fail on undefined.
  const getCheckout = (state: CheckoutRoot): CheckoutState =>
    (state as unknown as Readonly<Record<string, CheckoutState>>)[sliceKey] as CheckoutState;

  return {
    getCheckout,
    getCustomCheckoutNonPocPaymentConfig: createSelector(
      getCheckout,
      ({ razorPayConfig, resolveCallback, rejectCallback, orderType }) => ({
        razorPayConfig,
        resolveCallback,
        rejectCallback,
        orderType,
      }),
    ),
    getPaymentModeConfig: (state: CheckoutRoot): PaymentModeConfig => getCheckout(state).paymentModeConfig,
    getUpiIntents: (state: CheckoutRoot): readonly object[] => getCheckout(state).upiIntents,
    getDearerOrder: (state: CheckoutRoot): DearerOrder | null => getCheckout(state).dearerOrder,
    getIsAsking: (state: CheckoutRoot): boolean => getCheckout(state).isAsking,
    // Gives empty text as long as no user data is loaded, so callers needn't check for undefined.
    getUserName: (state: CheckoutRoot): string => state.common.user.data?.name ?? '',
    getIins: (state: CheckoutRoot): CardInfoMap => getCheckout(state).innMapping,
    getSubcriptionData: (state: CheckoutRoot): SubscriptionInfo =>
      getCheckout(state).subscriptionInfo ?? NO_SUBSCRIPTION,
    getCardPaymentPreservedValuesAndErrors: createSelector(
      (state: CheckoutRoot) => getCheckout(state).cards,
      ({ errors = NO_ERRORS, values }) => ({ errors, values: { ...NO_CARD, ...values } }),
    ),
    getNetBankingPreservedValuesAndErrors: createSelector(
      (state: CheckoutRoot) => getCheckout(state).netBanking,
      ({ selectedBank = null, isError = false }) => ({ selectedBank, isBankListVisible: false, isError }),
    ),
    getWalletsSavedValuesAndErrors: createSelector(
      (state: CheckoutRoot) => getCheckout(state).wallets,
      ({ selectedItem = null }): { selectedItem: SubPaymentMode | null; isError: boolean } => ({
        selectedItem,
        isError: false,
      }),
    ),
  };
};

export type CheckoutSelectors = ReturnType<typeof createCheckoutSelectors>;
