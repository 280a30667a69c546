import { createAction } from '@reduxjs/toolkit';
import { createWaitingAction } from '../state/createWaitingAction';
import type { PaymentRequest, PocOrderDetail } from '../state/pocTypes';
import type { cardKeys } from './cardDetails';
import type {
  BankEmiPlans,
  CardIssuer,
  CheckoutFlow,
  CheckoutPaymentData,
  ChosenWallet,
  EmiPlan,
  IinLookup,
  OrderDetails,
  SavedCard,
} from './checkoutTypes';
import type { ParsedMethods } from './parseMethods';

const PREFIX = 'POC_CHECKOUT/';

/** Whose ways to pay are asked for. Without an order: the form's. */
export type MethodsRequest = Pick<PaymentRequest, 'orderDetail' | 'paymentFlow'>;

export interface IinRequest {
  /** The first six digits of the card; nine, when six weren't enough. */
  number: string;
  transactionId?: number | string;
  callback?: (issuer: CardIssuer, number: string) => void;
}

export interface DownTimeRequest {
  rentType?: string;
  orderType?: string;
  /** In upper case. */
  cardDetails: readonly { cardIssuer?: string; cardNetwork?: string }[];
}

interface FormField {
  key: keyof typeof cardKeys;
  value: string | boolean;
}

/** The checkout in which the payer of a rent chooses a card or a wallet. */
export const CheckoutActions = {
  /** Before the next payment. */
  clearAllData: createAction(`${PREFIX}CLEAR_ALL_DATA`),
  setCurrentFlow: createAction<CheckoutFlow | null>(`${PREFIX}SET_CURRENT_FLOW`),
  setOrderDetails: createAction<OrderDetails>(`${PREFIX}SET_ORDER_DETAILS`),
  setPaymentData: createAction<CheckoutPaymentData | null | undefined>(`${PREFIX}SET_PAYMENT_DATA`),
  /** A repeated payment with its new fee or add-ons. */
  updateCurrentPaymentData: createAction<PocOrderDetail>(`${PREFIX}UPDATE_CURRENT_PAYMENT_DATA`),

  // The ways to pay
  fetchPaymentMethods: createWaitingAction<MethodsRequest, ParsedMethods>(`${PREFIX}FETCH_PAYMENT_METHODS`),
  fetchPaymentMethodsSuccess: createAction<ParsedMethods & { apiKeyId?: string }>(
    `${PREFIX}FETCH_PAYMENT_METHODS_SUCCESS`,
  ),
  disableCardMethod: createAction(`${PREFIX}DISABLE_CARD_METHOD`),
  fetchDownTime: createAction<DownTimeRequest>(`${PREFIX}FETCH_DOWN_TIME`),

  // Saved cards and wallets: the payer pays with one of them
  fetchSavedCards: createWaitingAction<MethodsRequest, CheckoutPaymentData>(`${PREFIX}FETCH_SAVED_CARDS`),
  fetchCategorySavedCards: createWaitingAction<{ orderType?: string }, CheckoutPaymentData>(
    `${PREFIX}FETCH_CATEGORY_SAVED_CARDS`,
  ),
  postDeleteCard: createWaitingAction<{ rentTypeId: number; tokenId: string }, unknown>(
    `${PREFIX}POST_DELETE_CARD`,
  ),
  deleteCardSuccess: createAction<string>(`${PREFIX}DELETE_CARD_SUCCESS`),
  setSelectedToken: createAction<SavedCard | null>(`${PREFIX}SET_SELECTED_TOKEN`),
  setSelectedWallet: createAction<ChosenWallet | null>(`${PREFIX}SET_SELECTED_WALLET`),

  // A new card
  setFormData: createAction<FormField>(`${PREFIX}SET_FORM_DATA`),
  /** The page on which it was typed is left. */
  forgetCard: createAction(`${PREFIX}FORGET_CARD`),
  setCardNumValid: createAction<boolean>(`${PREFIX}SET_CARD_NUM_VALID`),
  getIinData: createAction<IinRequest>(`${PREFIX}GET_IIN_DATA`),
  setIinData: createAction<IinLookup>(`${PREFIX}SET_IIN_DATA`),

  // Instalments
  setIsEmiEligible: createAction<boolean>(`${PREFIX}SET_IS_EMI_ELIGIBLE`),
  setParsedEmiPlansData: createAction<BankEmiPlans | null>(`${PREFIX}SET_PARSED_EMI_PLANS_DATA`),
  setSelectedEmiPlan: createAction<EmiPlan | null>(`${PREFIX}SET_SELECTED_EMI_PLAN`),

  // Consent, and the checks of who pays
  setConsentCheckbox: createAction(`${PREFIX}SET_CONSENT_CHECKBOX`),
  resetConsentCheckbox: createAction(`${PREFIX}RESET_CONSENT_CHECKBOX`),
  sendBureau: createAction<{ tenantName?: string }>(`${PREFIX}SEND_BUREAU`),
  /** The device's token goes to the back end. */
  sentJuicyScore: createAction(`${PREFIX}SENT_JUICY_SCORE`),
};
