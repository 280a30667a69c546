/*
 * Reads single fields of the flash discount's state; the slice is required here, so the reducer
 * must be mounted before any of these runs.
 */
import type { FlashDiscountState } from './flashDiscountReducer';

interface State {
  readonly flashDiscountReducer: FlashDiscountState;
}

export const FlashDiscountSelectors = {
  getLastOrderTime: (state: State) => state.flashDiscountReducer.lastOrderSuccessAt,
  getLastOrderAmount: (state: State) => state.flashDiscountReducer.amount,
  getIsExperimentEligible: (state: State) => state.flashDiscountReducer.isExpEnable,
  getCurrDiscountIndex: (state: State) => state.flashDiscountReducer.currDiscountIndex,
  getTimeDifference: (state: State) => state.flashDiscountReducer.timeDifference,
};
