/*
 * Tracks what surrounds a rent payment: the payee account check, the receipt, the payer's consent
 * and dismissals, and where each order stands. Starting a payment puts the account check into
 * FETCHING, and the validation actions move it on to SUCCESS or ERROR. Order news is merged into a
 * map by order id, so partial updates add to what is known. The fields listed under `except` are
 * left out of the stored part.
 */
import { unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { API_ERROR_MSG } from '@tavreno/common/shared/strings/outcomeStrings';
import { saveOrderEntityId, setIsRentPaid } from './POCActions';
import {
  dismissLastRent,
  miscInfoMessages,
  paymentInitiated,
  rentpayAccountValidationErr,
  rentpayAccountValidationSuccess,
  resetNewReceiptUrl,
  saveNewReceiptUrl,
  saveWhatsappConsent,
  setRentPayOrderStatus,
} from './rentPayActions';

type Id = number | string;

/**
 * Each value repeats its key, which is why `keyof typeof accountStatus` can type the stored values
 * in the state below. An entry whose value differed from its key would no longer fit that type.
 */
export const accountStatus = { FETCHING: 'FETCHING', SUCCESS: 'SUCCESS', ERROR: 'ERROR' } as const;

export interface RentPayOrderStatus {
  readonly orderId: Id;
  /**
   * Undefined until some action for this order has carried a status.
   */
  readonly status?: string;
  /** Minutes until the payout. */
  readonly estimatedPayoutTime: number;
}

export interface RentPayState {
  showNewTag: boolean;
  landingPageCount: number;
  isRentPaid: boolean;
  rentReceiptUrl: string | null;
  newRentReceiptUrl: string | null;
  orderId: Id | null;
  entityId: Id | null;
  /** Null until the payer has been asked. */
  optWhatsapp: boolean | null;
  messages: readonly unknown[];
  /**
   * SUCCESS is also the starting value, so on its own it doesn't show that an account check has
   * run.
   */
  rentpayAccountStatus: keyof typeof accountStatus;
  rentpayAccountErrorMsg: string;
  happyUsers: { readonly Users: number; readonly Amount: number; readonly Rewards: number };
  maxOrderAmount: number;
  orderStatus: Readonly<Record<Id, RentPayOrderStatus>>;
  /** The order of which the payer wants to read no more. */
  dismissedLastRent: Id | null;
}

const START: RentPayState = {
  showNewTag: true,
  landingPageCount: 0,
  isRentPaid: false,
  rentReceiptUrl: null,
  newRentReceiptUrl: null,
  orderId: null,
  entityId: null,
  optWhatsapp: null,
  messages: [],
  rentpayAccountStatus: accountStatus.SUCCESS,
  rentpayAccountErrorMsg: API_ERROR_MSG.COMMON_ERROR,
  happyUsers: { Users: 50000, Amount: 100, Rewards: 2 },
  maxOrderAmount: 200000,
  orderStatus: {},
  dismissedLastRent: null,
};

/**
 * The last fallback, for an order whose payout time neither the action nor an earlier entry gives.
 */
const USUAL_PAYOUT_MINUTES = 2;

/** What is known of a payer's rent around the payment itself. */
export const rentPay: Slice<RentPayState> = {
  reducer: createImmutableReducer<RentPayState>(START, (on) => {
    on(setIsRentPaid, (state, isRentPaid) => ({ ...state, isRentPaid }));
    // The payload's `orderId` lands in `entityId`; the state's own `orderId` stays as it was. A
    // payload without one clears the field to null.
    on(saveOrderEntityId, (state, { orderId = null }) => ({ ...state, entityId: orderId }));
    on(saveNewReceiptUrl, (state, { newRentReceiptUrl }) => ({ ...state, newRentReceiptUrl }));
    on(resetNewReceiptUrl, (state) => ({ ...state, newRentReceiptUrl: null }));
    on(saveWhatsappConsent, (state, { optWhatsapp }) => ({ ...state, optWhatsapp }));
    on(dismissLastRent, (state, dismissedLastRent) => ({ ...state, dismissedLastRent }));
    on(miscInfoMessages, (state, { data }) => ({ ...state, messages: data }));
    on(paymentInitiated, (state) => ({ ...state, rentpayAccountStatus: accountStatus.FETCHING }));
    // The text of an earlier error stays in the state here and while FETCHING, so read it only
    // when the status is ERROR.
    on(rentpayAccountValidationSuccess, (state) => ({
      ...state,
      rentpayAccountStatus: accountStatus.SUCCESS,
    }));
    on(rentpayAccountValidationErr, (state, { rentpayAccountErrorMsg }) => ({
      ...state,
      rentpayAccountStatus: accountStatus.ERROR,
      rentpayAccountErrorMsg,
    }));
    // Fields merge one by one. For a new order 7, a status alone gives 2 minutes; a later action
    // with only `estimatedPayoutTime: 30` keeps that status and sets 30. A time of 0 is kept as
    // well, because `??` falls through only on null and undefined.
    on(setRentPayOrderStatus, (state, { orderId, status, estimatedPayoutTime }) => {
      // Object keys are strings, so the ids 7 and '7' find the same entry. It is undefined for an
      // order's first update.
      const before = state.orderStatus[orderId];
      const order: RentPayOrderStatus = {
        orderId,
        status: status ?? before?.status,
        estimatedPayoutTime: estimatedPayoutTime ?? before?.estimatedPayoutTime ?? USUAL_PAYOUT_MINUTES,
      };
      // Copies the map too, so the other orders keep their entries.
      return { ...state, orderStatus: { ...state.orderStatus, [orderId]: order } };
    });
    on(unsetUserData, (state) => ({
      ...state,
      showNewTag: true,
      landingPageCount: 0,
      isRentPaid: false,
      rentReceiptUrl: null,
      newRentReceiptUrl: null,
      optWhatsapp: null,
    }));
  }),
  stored: {
    key: 'rentPay',
    except: ['messages', 'rentpayAccountStatus', 'rentpayAccountErrorMsg', 'happyUsers', 'maxOrderAmount'],
  },
  onSignOut: 'clear',
};
