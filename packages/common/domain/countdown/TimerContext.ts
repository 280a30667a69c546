import { createContext, use } from 'react';
import type { SharedValue } from 'react-native-reanimated';

export interface RunningTimer {
  /** The seconds left in the running stage: an animated value on the UI thread. */
  readonly timerValue: SharedValue<number>;
}

export const TimerContext = createContext<RunningTimer | null>(null);

/** Only below a countdown. */
export const useTimer = (): RunningTimer => {
  const timer = use(TimerContext);
  if (!timer) throw new Error('There is no countdown above');
  return timer;
};
