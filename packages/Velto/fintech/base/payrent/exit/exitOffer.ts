import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import type { SuiteState } from '../../shared/state/SuiteState';
import { ExitIntentSelectors } from '../offers/ExitIntentSelectors';
import { minutesToMS } from './spinUtils';

const USUAL_MINUTES = 5;

/** Rupees off the fee. */
export const getOfferAmount = (state: SuiteState): number =>
  Number(ExitIntentSelectors.getExitIntentDiscountAmount(state)) || 0;

/** How long the offer holds, in milliseconds. */
export const getOfferTime = (state: SuiteState): number =>
  minutesToMS(Number(ExitIntentSelectors.getPocExitIntentPaymentTime(state)) || USUAL_MINUTES);

/** When it ends. Nothing while there is none. */
export const getOfferEnd = (state: SuiteState): number | undefined => {
  const start = numberOf(ExitIntentSelectors.getDiscountStartTime(state));
  return start && ExitIntentSelectors.getExitIntentTimerVisibility(state)
    ? start + getOfferTime(state)
    : undefined;
};
