import { createAction } from '@reduxjs/toolkit';
import type { Waiting } from '../../../shared/utilities/createPromiseDispatch';
import type { PageNavigation } from '../../../ui/pager/createModalStack';
import type {
  CardErrors,
  CardInfoMap,
  CardValues,
  CheckoutError,
  CheckoutState,
  DearerOrder,
  PaymentConfig,
  PaymentModeConfig,
} from './checkoutState';

/** A press on a pay button. Its promise ends with the gateway's answer, or with an error for the page to show. */
export interface PayPress extends Waiting {
  /** The order with the fields of its method, the amount in paise. */
  paymentConfig: PaymentConfig;
  navigation: PageNavigation;
  /** Rupees on the pay button: the payer has agreed to no more. */
  shown?: number;
  /** A failure ends the checkout. */
  isRemoveStack?: boolean;
}

/** The actions of one variant. Their types begin with its prefix, so that no other variant answers them. */
export const createCheckoutActions = (prefix: string) => {
  const creator = <Payload = void>(type: string) => createAction<Payload>(`${prefix}${type}`);
  return {
    saveRazorPayCustomCheckoutInitialInfo: creator<Partial<CheckoutState>>(
      'SAVE_NON_POC_INITIAL_PAYMENT_CONFIG',
    ),
    saveInitializedValues: creator<Partial<CheckoutState>>('SAVE_INITIAL_VALUES'),
    setRazorPayConfig: creator<PaymentConfig>('SET_RAZORPAY_PAYMENT_CONFIG'),
    resetNonPocCustomCheckoutStore: creator('RESET_NON_POC_CUSTOM_CHECKOUT_STORE'),

    /** Asks for the ways to pay. Its promise tells the page whether they came. */
    getPaymentModeData: creator<{ orderType: string } & Waiting>('GET_PAYMENT_MODE_DATA'),
    savePaymentModeConfig: creator<PaymentModeConfig>('SAVE_PAYMENT_MODE_CONFIG'),
    saveUpiIntents: creator<readonly object[]>('SAVE_UPI_INTENTS'),

    hitRazorPayPaymentAction: creator<PayPress>('HIT_RAZORPAY_PAYMENT_ACTION'),
    saveRazorPayCustomCheckoutError: creator<CheckoutError>('SAVE_RAZORPAY_CUSTOM_CHECKOUT_ERROR'),
    saveDearerOrder: creator<DearerOrder>('SAVE_DEARER_ORDER'),
    askAboutPayment: creator('ASK_ABOUT_PAYMENT'),
    /** One page back, or with `removeStack` out of the checkout. */
    hitHandleNavigationCustomCheckoutFlow: creator<{ navigation?: PageNavigation; removeStack?: boolean }>(
      'HANDLE_NON_POC_BACK_NAVIGATION_EPIC',
    ),

    /** Fills in the payer's name, and wipes what was typed of a card. */
    initializeThePaymentModeValues: creator('INITIALIZE_PAYMENT_MODE_VALUES'),
    saveErrorAndValuesInCardMode: creator<{ errors?: CardErrors; values?: Partial<CardValues> }>(
      'SAVE_ERROR_AND_VALUES_IN_CARD_MODE',
    ),
    saveErrorAndValuesInNetModes: creator<CheckoutState['netBanking']>('SAVE_ERROR_AND_VALUES_IN_NET_MODES'),
    saveErrorAndValuesInWalletMode: creator<CheckoutState['wallets']>('SAVE_ERROR_AND_VALUES_IN_WALLET_MODE'),

    /** The first six or nine digits of a card. */
    fetchIInByCardNumber: creator<{ cardNo: string }>('FETCH_IIN_BY_CARD_NO'),
    saveIinOfCard: creator<CardInfoMap>('SAVE_IIN_OF_CARD'),
  };
};

export type CheckoutActions = ReturnType<typeof createCheckoutActions>;
