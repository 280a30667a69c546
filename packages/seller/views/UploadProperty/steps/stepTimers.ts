import { getPreLoginFomoTimerRef, type FomoTimerHandle } from '../../accounts/owner/fomoTimerRefs';

interface TimerRef {
  current: FomoTimerHandle | null;
}

const propertyDetailsTimer: TimerRef = { current: null };
const priceDetailsTimer: TimerRef = { current: null };

/** The countdown of an offer stands on several pages, and runs on the one in sight. */
export const getPropertyDetailSUPRef = (): TimerRef => propertyDetailsTimer;
export const getPriceDetailSUPRef = (): TimerRef => priceDetailsTimer;

/** Those of other pages wait. */
export const pauseOtherTimers = (own?: TimerRef): void =>
  [getPreLoginFomoTimerRef(), propertyDetailsTimer, priceDetailsTimer].forEach((timer) => {
    if (timer === own || !timer.current?.isCounterRunning()) return;
    timer.current.pauseTimer();
    timer.current.toggleLoader();
  });

export const startTimer = ({ current }: TimerRef): void => {
  if (!current?.isCounterRunning()) current?.startTimer();
};
