/*
 * Gives a component the whole seconds left until a moment, reading the clock afresh at each tick,
 * so a late tick corrects the number instead of stretching the countdown.
 */
import { useEffect, useState } from 'react';

const SECOND = 1000;

/**
 * Rounds up, so 1200 ms left give 2 and 0 comes only at the moment itself. A past time gives 0,
 * not a negative number.
 */
const secondsUntil = (time: number): number => Math.max(0, Math.ceil((time - Date.now()) / SECOND));

/** Counts down to a moment; 0 from then on. */
export const useSecondsUntil = (time: number): number => {
  const [left, setLeft] = useState(() => secondsUntil(time));
  useEffect(() => {
    const tick = (): void => {
      const next = secondsUntil(time);
      setLeft(next);
      if (!next) clearInterval(timer);
    };
    const timer = setInterval(tick, SECOND);
    // Must come after the timer is made, because a moment already past clears it in this very
    // call. It also brings the number up to date at once when the time changes.
    tick();
    return () => clearInterval(timer);
  }, [time]);
  return left;
};
