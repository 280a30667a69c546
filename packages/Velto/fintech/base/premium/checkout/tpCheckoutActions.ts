import { createAction } from '@reduxjs/toolkit';
import type { SubPaymentMode } from '@tavreno/common/domain/checkout/variant/checkoutState';
import type { PayPress } from '@tavreno/common/domain/checkout/variant/createCheckoutActions';
import type { Waiting } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { PayLaterSplit } from './payLaterEligibility';
import type { OrderMatch, SavedCards, TpCheckoutFields } from './tpCheckoutState';

/** What only the checkout of the plan does. */
export const tpCustomCheckoutNonPocCheckoutActions = {
  /** Orders the plan, unless that was done, and pays the order. */
  createTpOrderOnRazorPay: createAction<PayPress>('CREATE_TP_ORDER_ON_RAZORPAY'),
  saveMatchBodyBeforeOrderCreate: createAction<OrderMatch>('TP_MATCH_ORDER_CREATE_BODY_BEFORE_CALL'),
  saveCreateOrderApiPrice: createAction<{ price: number }>('SAVING_CREATE_ORDER_API_PRICE'),

  updateTpAddOns: createAction<Pick<TpCheckoutFields, 'tpPriceCalculator'>>('TP_UPDATE_ADDONS'),
  /** Takes one add-on, or drops one: in the price, and in the order that is still to be created. */
  updateTpAddOnsToAllStore: createAction<{ selectedAddon?: string; selectedAddonToBeDeleted?: string }>(
    'TP_UPDATE_ADDONS_TO_ALL_STORE',
  ),

  fetchSavedCards: createAction<Waiting>('TP_FETCH_SAVED_CARDS'),
  saveTpCards: createAction<SavedCards>('TP_CC_SAVE_CARDS'),
  saveTpErrorAndValuesInCardMode: createAction<TpCheckoutFields['tpcardflow']>(
    'TP_SAVE_ERROR_AND_VALUES_IN_CARD_MODE',
  ),
  tpInitializeThePaymentModeValuesAction: createAction('TP_INITIALIZE_PAYMENT_MODE_VALUES'),

  checkEligibilityOfDifferentPaymentMode: createAction<
    {
      subPaymentModes: readonly SubPaymentMode[];
      /** By default the order's. */
      contact?: string;
      /** By default true. */
      saveToStore?: boolean;
    } & Waiting
  >('CHECK_ELIGIBITY_OF_DIFFERENT_MODE'),
  saveFilteredPayLaterMode: createAction<PayLaterSplit>('SAVE_FILTERED_PAY_LATER_MODE'),

  fetchRZConfigDataForCCV2: createAction('FETCH_RZ_CONFIG_DATA_FOR_TP_CC_V2'),
  saveRZConfigDataForCCV2: createAction<Pick<TpCheckoutFields, 'offerData' | 'razorPayInfo'>>(
    'SAVE_RZ_CONFIG_DATA_FOR_TP_CC_V2',
  ),
};
