/*
 * Defines the actions through which screens and handlers talk about the fee subscription: loading
 * its data, its modal, applying it, ordering it, and its FAQ and terms. It holds no state and
 * sends no requests; the creators only build typed actions. Loading the FAQ or the terms is split
 * into a request action and separate success and failure actions, so whatever handles the request
 * has to dispatch the outcome itself.
 */
import { createAction } from '@reduxjs/toolkit';
import type { CheckoutPaymentData } from '../checkout/checkoutTypes';
import { createWaitingAction } from '../state/createWaitingAction';
import type { PocOrderDetail } from '../state/pocTypes';

/**
 * Keeps these types apart from actions of the same name elsewhere: FETCH_FAQ becomes
 * 'CREDIT_PLUS/FETCH_FAQ', which a plain 'FETCH_FAQ' doesn't match.
 */
const PREFIX = 'CREDIT_PLUS/';

/**
 * Match on these constants rather than retyping the keys, since a key and its string can differ:
 * PAY_CARD_BUTTON_PRESSED stands for 'CREDIT_PLUS/CARD_PAY_CARD_BUTTON_PRESSED'.
 */
export const DuruvoZivoActionTypes = {
  GET_SUBSCRIPTION_DATA: `${PREFIX}GET_SUBSCRIPTION_DATA`,
  SET_SUBSCRIPTION_DATA: `${PREFIX}SET_SUBSCRIPTION_DATA`,
  OPEN_SUBSCRIPTION_MODAL: `${PREFIX}OPEN_SUBSCRIPTION_MODAL`,
  CLOSE_SUBSCRIPTION_MODAL: `${PREFIX}CLOSE_SUBSCRIPTION_MODAL`,
  TOGGLE_SUBSCRIPTION_SELECTION: `${PREFIX}TOGGLE_SUBSCRIPTION_SELECTION`,
  SUBSCRIPTION_APPLY: `${PREFIX}SUBSCRIPTION_APPLY`,
  SUBSCRIPTION_APPLY_CLEAR: `${PREFIX}SUBSCRIPTION_APPLY_CLEAR`,
  SET_POC_SUBSCRIBED: `${PREFIX}SET_POC_SUBSCRIBED`,
  CREATE_SUBSCRIPTION_ORDER: `${PREFIX}CREATE_SUBSCRIPTION_ORDER`,
  PAY_CARD_BUTTON_PRESSED: `${PREFIX}CARD_PAY_CARD_BUTTON_PRESSED`,
  RENT_WITH_SUBSCRIPTION_MODAL_OPENED: `${PREFIX}RENT_WITH_SUBSCRIPTION_MODAL_OPENED`,
  UPDATE_TRANSACTION_DATA: `${PREFIX}UPDATE_TRANSACTION_DATA`,
  FETCH_FAQ: `${PREFIX}FETCH_FAQ`,
  FETCH_FAQ_SUCCESS: `${PREFIX}FETCH_FAQ_SUCCESS`,
  FETCH_FAQ_FAILURE: `${PREFIX}FETCH_FAQ_FAILURE`,
  FETCH_TNC: `${PREFIX}FETCH_TNC`,
  FETCH_TNC_SUCCESS: `${PREFIX}FETCH_TNC_SUCCESS`,
  FETCH_TNC_FAILURE: `${PREFIX}FETCH_TNC_FAILURE`,
  UPDATE_CHECKBOX: `${PREFIX}UPDATE_CHECKBOX`,
  RESET_FORM_CHECKBOX: `${PREFIX}RESET_FORM_CHECKBOX`,
} as const;

const Types = DuruvoZivoActionTypes;

/**
 * Fields that aren't named can still be read, but as `unknown`, so they need a type check before
 * use.
 */
type Open = Readonly<Record<string, unknown>>;

/** The payer's subscription, and the plan on offer. */
export interface SubscriptionDetails extends Open {
  readonly subscribed?: boolean;
  /** Bought in this run of the app. */
  readonly newSubscribed?: boolean;
  readonly isNewAppSubscribedUser?: boolean;
  readonly renewInAdvance?: boolean;
  readonly name?: string;
  /** Rupees. */
  readonly displayPrice?: number;
  /** Of the fee, in percent. */
  readonly discount?: number;
  readonly maxDiscount?: number;
  readonly maxSavingsOnSinglePurchase?: number;
  readonly validityInMonths?: number;
  /** Payments that it makes cheaper. */
  readonly maxQuotaTimes?: number;
  /**
   * May be absent or null, and otherwise a number or a string, so handle each form before
   * calculating with it.
   */
  readonly endDate?: number | string | null;
  readonly productId?: number | string;
}

/** With what the subscription's sheet is opened. */
export interface SubscriptionModalOptions {
  readonly type?: string;
  readonly hideNativeTabBar?: boolean;
  readonly fromNewPayment?: boolean;
  readonly fromLastFlow?: boolean;
  readonly orderDetail?: PocOrderDetail;
  /** Gets the order to pay. */
  readonly submitCb?: (order: PocOrderDetail) => void;
}

/** What a payment offered beside itself, and for which category. */
export interface PastOffer extends Open {
  readonly rentTypeId?: number;
}

/** A subscription that waits to be paid, with the payer's saved cards. */
export type SubscriptionOrder = CheckoutPaymentData & Required<Pick<CheckoutPaymentData, 'responseDtos'>>;

/**
 * Declared outside the object because two of its entries share this one creator. Both names
 * therefore produce the same type, and a handler can't tell which was used. It carries no payload,
 * so the new value has to be worked out from the current state.
 */
const toggleSubscriptionSelection = createAction(Types.TOGGLE_SUBSCRIPTION_SELECTION);

/**
 * `updateCheckbox` brings the new value with it, unlike the toggles. The success payloads of the
 * FAQ and the terms may be null or undefined, so their handlers must accept an empty answer.
 * Opening the rent-with-subscription modal records the time in `meta` when the action is created,
 * in milliseconds, which spares reducers from reading the clock and lets them stay pure.
 */
export const DuruvoZivoActions = {
  getFendlowSubscriptionData: createWaitingAction<object, unknown>(Types.GET_SUBSCRIPTION_DATA),
  setFendlowSubscriptionData: createAction<SubscriptionDetails>(Types.SET_SUBSCRIPTION_DATA),
  openSubscriptionModal: createAction<SubscriptionModalOptions | undefined>(Types.OPEN_SUBSCRIPTION_MODAL),
  closeSubscriptionModal: createAction(Types.CLOSE_SUBSCRIPTION_MODAL),
  toggleSubscriptionSelection,
  toggleSubscriptionFormCheckboxSelection: toggleSubscriptionSelection,
  applySubscription: createAction(Types.SUBSCRIPTION_APPLY),
  clearApplySubscription: createAction(Types.SUBSCRIPTION_APPLY_CLEAR),
  setPOCSubscribed: createAction(Types.SET_POC_SUBSCRIBED),
  createSubscriptionOrder: createWaitingAction<object, SubscriptionOrder>(Types.CREATE_SUBSCRIPTION_ORDER),
  fendlowCardButtonPressed: createAction(Types.PAY_CARD_BUTTON_PRESSED),
  rentWithSubscriptionModalOPened: createAction(Types.RENT_WITH_SUBSCRIPTION_MODAL_OPENED, () => ({
    payload: undefined,
    meta: { time: Date.now() },
  })),
  updateTransactionData: createAction<PastOffer>(Types.UPDATE_TRANSACTION_DATA),
  fetchFaq: createWaitingAction<object, unknown>(Types.FETCH_FAQ),
  fetchFaqSuccess: createAction<readonly Open[] | null | undefined>(Types.FETCH_FAQ_SUCCESS),
  fetchFaqFailure: createAction<unknown>(Types.FETCH_FAQ_FAILURE),
  fetchTnc: createWaitingAction<object, unknown>(Types.FETCH_TNC),
  fetchTncSuccess: createAction<Open | null | undefined>(Types.FETCH_TNC_SUCCESS),
  fetchTncFailure: createAction<unknown>(Types.FETCH_TNC_FAILURE),
  updateCheckbox: createAction<boolean>(Types.UPDATE_CHECKBOX),
  resetFormCheckbox: createAction(Types.RESET_FORM_CHECKBOX),
};
