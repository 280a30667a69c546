/*
 * Names the changes the reducer of the countdown answers to, and the shape of what it keeps.
 * Stages and progress travel in separate actions, so the same offers can arrive again without
 * setting a running countdown back.
 */
import { createAction } from '@reduxjs/toolkit';
import { COUNTDOWN_DONE, type CountdownState } from '@tavreno/common/domain/countdown/countdownState';
import type { FomoDiscount } from '../pricing/fomoDataParsed';

export const setFomoDiscountData = createAction<{ fomoDiscountData: readonly ShownFomoDiscount[] }>(
  'SET_FOMO_DISCOUNT_DATA',
);
/**
 * Merged over the present countdown: fields that aren't named keep their value.
 */
export const setFomoDiscountConfig = createAction<Partial<FomoCountdown>>('SET_FOMO_DISCOUNT_CONFIG');
export const resetFomoImprovedTimer = createAction('RESET_FOMO_DISCOUNT_DATA');
/** Notes that it has been shown to its end. */
export const setFomoImprovedTimer = createAction('SET_LAST_SHOWN_TIME');

export const setFomoTimerStateAsDone = () => setFomoDiscountConfig(COUNTDOWN_DONE);

/** A stage with the width of its cell. */
export type ShownFomoDiscount = FomoDiscount & CountdownState['discounts'][number];

export interface FomoCountdown extends CountdownState {
  readonly discounts: readonly ShownFomoDiscount[];
}
