import { useEffect, useEffectEvent, useState } from 'react';
import { cancelAnimation, Easing, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';
import { progressAfter, secondsPast, stageTimeOf } from './countdownProgress';
import { COUNTDOWN_DONE, NO_COUNTDOWN, type CountdownState, type ShownStage } from './countdownState';

const SECOND = 1000;

export interface CountdownStore {
  /** As it is drawn. */
  countdown: CountdownState;
  /** As it stands at this moment. */
  read(): CountdownState;
  write(change: Partial<CountdownState>): void;
  /** Somebody pays at the price that it gives: time stands still until they are through. */
  isHeld?: boolean;
  /** What has passed is stored as often, in milliseconds, and not only when it stops: the app may be closed. */
  storesEvery?: number;
  /** A stage has run out. After the last one the countdown is done. */
  onStageEnd?: (stage: ShownStage, isLast: boolean) => void;
}

interface RunningCountdown {
  /** The seconds left in the running stage, on the UI thread. */
  timerValue: SharedValue<number>;
  setPauseState(isPaused: boolean): void;
}

/**
 * Runs a countdown from its last stage to its first while it is mounted. What has passed of a stage is stored whenever it
 * stops, so that it goes on from there.
 */
export const useCountdown = ({
  countdown,
  read,
  write,
  isHeld = false,
  storesEvery,
  onStageEnd,
}: CountdownStore): RunningCountdown => {
  const timerValue = useSharedValue(0);
  const [isPaused, setPauseState] = useState(false);
  const { discounts, discountIndex, isDiscountShown } = countdown;
  const last = discounts.length - 1;
  const isDue = last >= 0 && ((discountIndex === -1 && !isDiscountShown) || discountIndex > last);

  const begin = useEffectEvent(() => {
    // With its list: by its index alone a countdown can't begin at its first stage.
    write({ discounts, discountIndex: last, pastProgressConfig: NO_COUNTDOWN.pastProgressConfig });
  });
  useEffect(() => {
    if (isDue) begin();
  }, [isDue]);

  const stageTime = () => stageTimeOf(discounts, discountIndex);
  const timePast = useEffectEvent(() => secondsPast(stageTime(), read().pastProgressConfig));
  const goOn = useEffectEvent(() => {
    const over = discounts[discountIndex];
    if (discountIndex === 0) write(COUNTDOWN_DONE);
    else
      write({
        discountIndex: discountIndex - 1,
        pastProgressConfig: NO_COUNTDOWN.pastProgressConfig,
      });
    if (over) onStageEnd?.(over, discountIndex === 0);
  });
  const keep = useEffectEvent((index: number, seconds: number) => {
    const now = read();
    // Whoever signed out, or got a new countdown, has no use for the old one's progress.
    if (now.discountIndex !== index || !now.discounts[index]) return;
    write({
      discountIndex: index,
      pastProgressConfig: progressAfter(stageTimeOf(now.discounts, index), seconds),
    });
  });

  const hasStage = discountIndex >= 0 && discountIndex <= last;
  useEffect(() => {
    if (!hasStage || isPaused || isHeld) return undefined;
    const { line, bar } = stageTimeOf(discounts, discountIndex);
    const past = timePast();
    const left = Math.max(line + bar - past, 0);
    const startedAt = Date.now();
    timerValue.set(left);
    timerValue.set(
      withTiming(0, { duration: left * SECOND, easing: Easing.linear, reduceMotion: ReduceMotion.Never }),
    );
    const timer = setTimeout(() => goOn(), left * SECOND);
    const store = (): void => keep(discountIndex, past + (Date.now() - startedAt) / SECOND);
    const storing = storesEvery && setInterval(store, storesEvery);
    return () => {
      clearTimeout(timer);
      if (storing) clearInterval(storing);
      cancelAnimation(timerValue);
      store();
    };
  }, [hasStage, isPaused, isHeld, storesEvery, discounts, discountIndex, timerValue]);

  return { timerValue, setPauseState };
};
