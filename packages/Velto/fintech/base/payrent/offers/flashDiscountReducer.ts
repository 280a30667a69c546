import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { FlashDiscountAction } from './FlashDiscountAction';

export interface FlashDiscountState {
  /** The back end offers it to this payer. */
  isExpEnable: boolean;
  lastOrderSuccessAt?: number | string;
  amount?: number | string;
  /** The step of the discount that is shown now. */
  currDiscountIndex?: number;
  timeDifference?: number;
}

/** A discount on the next payment for those who have just paid. */
export const flashDiscountReducer: Slice<FlashDiscountState> = {
  reducer: createImmutableReducer<FlashDiscountState>({ isExpEnable: false }, (on) => {
    on(FlashDiscountAction.setLastOrderTime, (state, { time, amount } = {}) => ({
      ...state,
      lastOrderSuccessAt: time,
      amount,
    }));
    on(FlashDiscountAction.setCurrDiscount, (state, currDiscountIndex) => ({ ...state, currDiscountIndex }));
    on(FlashDiscountAction.setTimeDifference, (state, timeDifference) => ({ ...state, timeDifference }));
    on(FlashDiscountAction.fetchEligibleForFlashDiscount, (state) => ({ ...state, isExpEnable: false }));
    on(FlashDiscountAction.setEligibleForFlashDiscount, (state, isExpEnable) => ({ ...state, isExpEnable }));
  }),
  // The last payment is the payer's own.
  onSignOut: 'clear',
};
