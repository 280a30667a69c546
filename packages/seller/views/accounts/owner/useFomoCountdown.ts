/*
 * Runs a countdown of a single stage whose progress is kept in the store. The hook translates
 * between two store values, the share that is left and the finished flag, and the state that
 * useCountdown works with: read goes one way, write the other.
 */
import { useState } from 'react';
import type { CountdownState } from '@tavreno/common/domain/countdown/countdownState';
import { useCountdown } from '@tavreno/common/domain/countdown/useCountdown';
import { ConfigSelectors, setFomoTimerFinished, setFomoTimerState } from '../../shared/configReducer';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { storeGetState } from '../../shared/storeHolder';

const STORED_EVERY = 2000;
const { getFomoTimerFinished, getFomoTimerState } = ConfigSelectors;

/** A countdown of one stage. The store knows how much is left of it, from 1 to 0; 0 also before it begins. */
export const useFomoCountdown = (duration: number, isHeld: boolean) => {
  const dispatch = useSellerDispatch();
  // Held in state so that the array stays the same one from render to render; a later change of
  // duration has no effect.
  const [discounts] = useState([{ time: duration, style: { flex: 1 } }]);
  const isFinished = useSellerSelector(getFomoTimerFinished);
  // With 0.75 left the bar stands at 0.25. With 0 left it stands at 0 and not at 1, because 0
  // means that nothing has begun.
  const stateOf = (isOver: boolean, left: number): CountdownState => ({
    discounts,
    discountIndex: isOver ? -1 : 0,
    isDiscountShown: isOver,
    pastProgressConfig: { lineProgress: 0, barProgress: left && 1 - left },
  });

  const write = ({ isDiscountShown, pastProgressConfig }: Partial<CountdownState>): void => {
    // The way back: a bar at 0.25 stores 0.75, and no bar counts as 1. A share of 0 is never
    // stored but sets the finished flag, as a stored 0 would read as not begun.
    const left = 1 - (pastProgressConfig?.barProgress ?? 0);
    if (isDiscountShown || left <= 0) dispatch(setFomoTimerFinished(true));
    else dispatch(setFomoTimerState(left));
  };
  const countdown = useCountdown({
    countdown: stateOf(isFinished, 0),
    read: () => {
      const state = storeGetState();
      return stateOf(getFomoTimerFinished(state), getFomoTimerState(state));
    },
    write,
    isHeld,
    storesEvery: STORED_EVERY,
  });
  return { ...countdown, isFinished, finish: () => dispatch(setFomoTimerFinished(true)) };
};
