/*
 * Supplies two time limits of the shop as Reanimated shared values, so that a clock can move
 * without a React render for each tick. The discount's time is kept by useCountdown, which reads
 * and writes the plan's state in the store. The flash sale has no such state: its hook animates
 * the seconds it was given down to zero, and a timer of the same length ends the sale in the
 * store.
 */
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { Easing, ReduceMotion, useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated';
import { NO_COUNTDOWN } from '@tavreno/common/domain/countdown/countdownState';
import { useCountdown } from '@tavreno/common/domain/countdown/useCountdown';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { setTpDiscountConfig } from '../../premiumPlanActions';
import { isPaying } from '../../purchase/isPaying';
import type { PremiumState } from '../../state/PremiumState';
import { storeActions } from '../state/pageV2Actions';
import { tpV2Selectors } from '../state/tpV2Selectors';

const SECOND = 1000;

/** Only the discount that it takes off runs out. */
const isTimerDiscount = (state: PremiumState): boolean =>
  tpV2Selectors.getTpV2MultipleDiscounts(state)[0]?.type === 'TP_TIMER_DISCOUNT';

/**
 * A pause stops the countdown but doesn't hide it: isShown in the hook below leaves timerPause
 * out, so the value stays on show while useCountdown gets NO_COUNTDOWN.
 */
const isRunning = (state: PremiumState): boolean =>
  state.tpRevampV2.isTimerStarted && !state.tpRevampV2.timerPause && isTimerDiscount(state);

/** Runs the plan's countdown as long as its discount counts. The seconds left of its stage, or nothing without one. */
export const useTpV2DiscountTime = (): SharedValue<number> | undefined => {
  const dispatch = useSuiteDispatch();
  const store = useStore<PremiumState>();
  const isShown = useSuiteSelector((state) => state.tpRevampV2.isTimerStarted && isTimerDiscount(state));
  const { timerValue } = useCountdown({
    countdown: useSuiteSelector((state) => (isRunning(state) ? state.tenantMonitization : NO_COUNTDOWN)),
    // Read from the store at the time of the call, not from the last render.
    read: () => store.getState().tenantMonitization,
    write: (change) => void dispatch(setTpDiscountConfig(change)),
    isHeld: useSuiteSelector(isPaying),
  });
  return isShown ? timerValue : undefined;
};

/** The seconds left of the flash sale, which ends whether or not somebody looks. */
export const useFlashSaleTime = (): SharedValue<number> | undefined => {
  const dispatch = useSuiteDispatch();
  const seconds = useSuiteSelector(({ tpRevampV2 }) => tpRevampV2.flashSaleTime);
  const timeLeft = useSharedValue(0);
  const end = useEffectEvent(() => {
    dispatch(storeActions.setTpFlashSaleData({ flashSale: false, flashSaleTime: 0 }));
  });
  useEffect(() => {
    // Zero or missing seconds start nothing, which is also the state that end leaves behind.
    if (!seconds) return undefined;
    timeLeft.set(seconds);
    // Linear, so that the value falls by one each second: 90 seconds run from 90 to 0 in 90000 ms.
    // Without ReduceMotion.Never, a device set to reduced motion would jump straight to 0.
    timeLeft.set(
      withTiming(0, { duration: seconds * SECOND, easing: Easing.linear, reduceMotion: ReduceMotion.Never }),
    );
    const timer = setTimeout(() => end(), seconds * SECOND);
    return () => clearTimeout(timer);
  }, [seconds, timeLeft]);
  return seconds ? timeLeft : undefined;
};
