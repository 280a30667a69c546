import { useIsFocused } from '@react-navigation/native';
import type { CountdownState } from '@tavreno/common/domain/countdown/countdownState';
import { createRefHandler } from '@tavreno/common/domain/countdown/createRefHandler';
import { DiscountCountdown, type CountdownRef } from '@tavreno/common/domain/countdown/DiscountCountdown';
import type { Dispatchable } from '@tavreno/common/frame/state/epics';
import { useSelector, useStore } from 'react-redux';
import { isPaying } from '../purchase/isPaying';
import type { PremiumState } from '../state/PremiumState';

/** The countdowns that are on a page now. */
export const discountTimerRef = createRefHandler<CountdownRef>();

/** Stops a running countdown, or lets it go on. */
export const setTimerPauseStatus = (isPaused: unknown): void => {
  if (typeof isPaused !== 'boolean') return;
  for (const ref of discountTimerRef.getRefs()) ref.setPauseState(isPaused);
};

interface ImprovedTimerProps {
  isDarkTheme?: boolean;
  /** Which countdown runs. */
  getTpDiscounts(state: PremiumState): CountdownState;
  /** How it is kept. */
  setTpDiscountConfig(change: Partial<CountdownState>): Dispatchable;
}

/** The plan's discount, which shrinks as time goes by. */
export const ImprovedTimer = ({ isDarkTheme, getTpDiscounts, setTpDiscountConfig }: ImprovedTimerProps) => {
  const store = useStore<PremiumState>();
  return (
    <DiscountCountdown
      countdown={useSelector(getTpDiscounts)}
      isDarkTheme={isDarkTheme}
      isFocused={useIsFocused()}
      isHeld={useSelector(isPaying)}
      read={() => getTpDiscounts(store.getState())}
      refs={discountTimerRef}
      write={(change) => void store.dispatch(setTpDiscountConfig(change) as never)}
    />
  );
};
