import { createRefHandler } from '@tavreno/common/domain/countdown/createRefHandler';
import type { CountdownRef } from '@tavreno/common/domain/countdown/DiscountCountdown';

/** The countdowns that are on a page now. */
export const discountTimerRef = createRefHandler<CountdownRef>();

/** Stops the countdown, or lets it go on. */
export const setTimerPauseStatus = (isPaused: boolean): void => {
  for (const ref of discountTimerRef.getRefs()) ref.setPauseState(isPaused);
};
