import { createAction, createSelector } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';
import type { PartialSellerState as State } from './state/SellerState';

interface Discount {
  value?: number;
  /** "PERCENT"; else rupees. */
  metric?: string;
  /** So long it lasts, in seconds. */
  timeLeft?: number;
}

interface GuestDiscountState extends Discount {
  /** Milliseconds; -1 before it has begun. */
  timer: number;
  /** What has become of it once its owner was logged in. */
  outcome: string;
}

/** An owner who isn't logged in has a discount for as long as a countdown runs. */
export const fetchOwnerNonLoggedInDiscount = createAction('FETCH_OWNER_NON_LOGGED_IN_DISCOUNT');
export const discountFetched = createAction<Discount>('OWNER_NON_LOGGED_IN_DISCOUNT_FETCHED');
export const discountTimerState = createAction<number>('DISCOUNT_TIMER_STATE');
/** They have logged in in time: the back end keeps it for them. */
export const createEventDiscount = createAction('CREATE_EVENT_DISCOUNT');
export const createEventDiscountSuccess = createAction<string>('CREATE_EVENT_DISCOUNT_SUCCESS');

export const guestDiscount: Slice<GuestDiscountState> = {
  reducer: createImmutableReducer<GuestDiscountState>({ timer: -1, outcome: '' }, (on) => {
    on(discountFetched, (state, { value, metric, timeLeft }) => ({ ...state, value, metric, timeLeft }));
    on(discountTimerState, (state, timer) => ({ ...state, timer }));
    on(createEventDiscountSuccess, (state, outcome) => ({ ...state, outcome }));
  }),
  onSignOut: 'clear',
};

export const DiscountSelectors = {
  getDiscountTimer: (state: State): number => state?.guestDiscount?.timer ?? -1,
  getDiscountValue: (state: State): number | undefined => state?.guestDiscount?.value,
  getDiscountValueMetric: (state: State): string | undefined => state?.guestDiscount?.metric,
  getDiscountTimeLeft: (state: State): number | undefined => state?.guestDiscount?.timeLeft,
  /** What a guest has won who logged in in time. */
  getVoucherData: createSelector(
    [(state: State) => state?.guestDiscount?.outcome === SELLER_CONSTANTS.SUCCESS_CC],
    (applyVoucher) => ({ applyVoucher }),
  ),
};
