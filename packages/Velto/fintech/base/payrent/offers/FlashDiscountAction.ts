/*
 * Defines the actions of the flash discount: its experiment and eligibility flags, the last order,
 * the current discount and the time difference. The fetch action carries nothing and only asks;
 * the matching set action brings the yes or no.
 */
import { createAction } from '@reduxjs/toolkit';

const PREFIX = 'FLASH_DISCOUNT/';

export const FlashDiscountActionTypes = {
  SET_EXPERIMENT_ELIGIBLE: `${PREFIX}SET_EXPERIMENT_ELIGIBLE`,
  SET_IS_TIME_EXHAUST: `${PREFIX}SET_IS_TIME_EXHAUST`,
  SET_LAST_ORDER_TIME: `${PREFIX}SET_LAST_ORDER_TIME`,
  SET_CURR_DISCOUNT: `${PREFIX}SET_CURR_DISCOUNT`,
  SET_TIME_DIFFERENCE: `${PREFIX}SET_TIME_DIFFERENCE`,
  FETCH_ELIGIBLE_FOR_FLASH_DISCOUNT: `${PREFIX}FETCH_ELIGIBLE_FOR_FLASH_DISCOUNT`,
  SET_ELIGIBLE_FOR_FLASH_DISCOUNT: `${PREFIX}SET_ELIGIBLE_FOR_FLASH_DISCOUNT`,
} as const;

const Types = FlashDiscountActionTypes;

/** When the last rent was paid, and how much it was. */
export interface LastOrder {
  /**
   * Number or text, so a reader has to convert it before doing sums with it.
   */
  readonly time?: number | string;
  readonly amount?: number | string;
}

/**
 * Despite its name, setLastOrderTime carries the amount as well, and may carry undefined in place
 * of an order.
 */
export const FlashDiscountAction = {
  setExperimentEligible: createAction<unknown>(Types.SET_EXPERIMENT_ELIGIBLE),
  setIsTimeExhaust: createAction<unknown>(Types.SET_IS_TIME_EXHAUST),
  setLastOrderTime: createAction<LastOrder | undefined>(Types.SET_LAST_ORDER_TIME),
  setCurrDiscount: createAction<number>(Types.SET_CURR_DISCOUNT),
  setTimeDifference: createAction<number>(Types.SET_TIME_DIFFERENCE),
  fetchEligibleForFlashDiscount: createAction(Types.FETCH_ELIGIBLE_FOR_FLASH_DISCOUNT),
  setEligibleForFlashDiscount: createAction<boolean>(Types.SET_ELIGIBLE_FOR_FLASH_DISCOUNT),
};
