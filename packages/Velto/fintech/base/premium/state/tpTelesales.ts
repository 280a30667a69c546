/*
 * Holds the state of the page that compares the plans, apart from the slice of the main plan pages
 * although many field names are the same. Product lists and header texts are merged by type, and
 * the discount payload is spread over the top level. The visible minutes and seconds are kept
 * separately from the countdown fields and have resets of their own.
 */
import { NO_COUNTDOWN, type CountdownState } from '@tavreno/common/domain/countdown/countdownState';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { TMstatus, type TmStatus } from '@tavreno/common/shared/constants/orderTypes';
import * as Actions from '../premiumPlanActions';
import { TM_TIMER_MINUTE, TM_TIMER_SECOND } from './planConstants';
import type { Id, Open, TpAddOn, TpProductsByPage } from './planTypes';

export interface TpTelesalesState extends CountdownState {
  status: TmStatus;
  orderId: Id | null;
  paymentId: Id | null;
  deepDiscountEnabled: boolean;
  userFeedbackEnabled: boolean;
  canOpenDiscountModalFromSurvey: boolean;
  lastLeadPayload: Open;
  productId: Id | null;
  fallbackProductId: Id | null;
  isProductFetching: boolean;
  lastTimerShown: unknown;
  showFallbackPrice: boolean;
  tmTimerMinute: number;
  tmTimerSecond: number;
  tmProducts: TpProductsByPage;
  loaders: { premiumUserData: boolean; faqs: boolean };
  /** When the countdown last began afresh, in milliseconds. */
  resetTimerDate: number;
  /** Per service. */
  headerCopy: Readonly<Record<string, unknown>>;
  selectedAddons: readonly TpAddOn[];
}

/**
 * Shared by the starting state and updateTeleSalesLastTimerShown, so the timer begins from the
 * same values in both.
 */
const TIMER = { tmTimerMinute: TM_TIMER_MINUTE, tmTimerSecond: TM_TIMER_SECOND };

/**
 * Also serves as onSignOut, so the clock is read afresh for each reset.
 */
const start = (): TpTelesalesState => ({
  status: TMstatus.INIT,
  orderId: null,
  paymentId: null,
  deepDiscountEnabled: false,
  userFeedbackEnabled: false,
  canOpenDiscountModalFromSurvey: true,
  lastLeadPayload: {},
  productId: null,
  fallbackProductId: null,
  isProductFetching: false,
  lastTimerShown: null,
  showFallbackPrice: false,
  ...TIMER,
  tmProducts: { rent: { variantA: {}, variantB: {} }, buy: { variantA: {}, variantB: {} } },
  loaders: { premiumUserData: false, faqs: false },
  ...NO_COUNTDOWN,
  resetTimerDate: Date.now(),
  headerCopy: { rent: null, buy: null },
  selectedAddons: [],
});

/** What the page that compares the plans has of its own. */
export const tpTelesales: Slice<TpTelesalesState> = {
  reducer: createImmutableReducer(start(), (on) => {
    // Showing another timer puts minutes and seconds back to their starting values and takes the
    // fallback price away.
    on(Actions.updateTeleSalesLastTimerShown, (state, { lastTimerShown }) => ({
      ...state,
      ...TIMER,
      lastTimerShown,
      showFallbackPrice: false,
    }));
    on(Actions.updateTMTimer, (state, { tmTimerMinute, tmTimerSecond }) => ({
      ...state,
      tmTimerMinute,
      tmTimerSecond,
    }));
    // Replaces one variant of one type, and ends the fetching in the same step, so the list and
    // the flag change together.
    on(Actions.storeTeleSalesProductList, (state, { type, variant, products }) => ({
      ...state,
      tmProducts: { ...state.tmProducts, [type]: { ...state.tmProducts[type], [variant]: products } },
      isProductFetching: false,
    }));
    // Spread without the check that the main plan slice makes, so each of these actions yields a
    // new state object.
    on(Actions.setTpTeleSalesDiscountConfig, (state, told) => ({ ...state, ...told }));
    // Resets the countdown fields only; tmTimerMinute and tmTimerSecond keep running values.
    on(Actions.resetTeleSalesDiscount, (state) => ({
      ...state,
      ...NO_COUNTDOWN,
      resetTimerDate: Date.now(),
    }));
    // Copy for rent leaves that for buy in place.
    on(Actions.setTpExclusiveHeader, (state, { type, data }) => ({
      ...state,
      headerCopy: { ...state.headerCopy, [type]: data },
    }));
    on(Actions.setAddonOnTaleSale, (state, selectedAddons) => ({ ...state, selectedAddons }));
  }),
  onSignOut: start,
};
