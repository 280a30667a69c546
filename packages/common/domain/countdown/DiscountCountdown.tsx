/*
 * Shows the stages of a shrinking discount and ties their clock to what the user can see.
 * `useCountdown` runs the time on the store that comes in as props, and its timer value goes down
 * through `TimerContext` to the title and the cells. Its pause switch is worked from three sides:
 * the app's state, the screen's focus and whoever holds the ref.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppStateChange } from '../../shared/utilities/useAppStateChange';
import { DarkLook } from '../../ui/theme/DarkLook';
import { appStateHookCallback } from './appStateHookCallback';
import { CountdownCell } from './CountdownCell';
import { stageTimeOf } from './countdownProgress';
import { getRunningStage } from './countdownState';
import { getLastOfferTxt } from './countdownTexts';
import type { RefHandler } from './createRefHandler';
import { TimerContext } from './TimerContext';
import { TimerGradientBackground } from './TimerGradientBackground';
import { TimerTitle } from './TimerTitle';
import { useCountdown, type CountdownStore } from './useCountdown';

/** What others can do to a running countdown. */
export interface CountdownRef {
  setPauseState(isPaused: boolean): void;
}

interface DiscountCountdownProps extends CountdownStore {
  isDarkTheme?: boolean;
  /** Its screen is on top. */
  isFocused: boolean;
  /** Where it can be found while it is mounted. */
  refs: RefHandler<CountdownRef>;
}

/**
 * Time runs from the last index down to 0, so the lower indexes are the ones still ahead. With
 * four stages and index 2 running, 0 and 1 are coming and 3 is over.
 */
const stateOf = (index: number, running: number) => {
  if (index === running) return 'running';
  return index < running ? 'coming' : 'over';
};

/** A discount that shrinks from stage to stage, and the time that is left of each. */
export const DiscountCountdown = ({
  isDarkTheme = false,
  isFocused,
  refs,
  ...store
}: DiscountCountdownProps) => {
  const { timerValue, setPauseState } = useCountdown(store);
  const { discounts, discountIndex } = store.countdown;
  const stage = getRunningStage(store.countdown);

  useAppStateChange(appStateHookCallback, { setPauseState, isFocused });

  // Whoever comes back from another page finds it running.
  const resume = useEffectEvent(() => setPauseState(false));
  useEffect(() => {
    // Gaining focus resumes; losing it changes nothing here. The resume is an effect event, so
    // focus alone decides when this runs.
    if (isFocused) resume();
  }, [isFocused]);

  useEffect(() => {
    // One object for both calls below: the handler finds a ref by identity, so a fresh object in
    // the cleanup would remove nothing.
    const ref: CountdownRef = { setPauseState };
    refs.setRefs(ref);
    return () => refs.removeRef(ref);
  }, [refs, setPauseState]);

  // Stands after the hooks, so that they run on each render. At index -1 there is no stage to
  // draw, yet `useCountdown` has to run for the countdown to begin.
  if (!stage) return null;
  return (
    <DarkLook value={isDarkTheme}>
      <TimerContext value={{ timerValue }}>
        <TimerGradientBackground style={styles.background}>
          <TimerTitle title={getLastOfferTxt(stage.text, stage.value ?? '')} />
          <View style={styles.cells}>
            {discounts.map((item, index) => (
              <CountdownCell
                key={index}
                stage={item}
                state={stateOf(index, discountIndex)}
                time={stageTimeOf(discounts, index)}
              />
            ))}
          </View>
        </TimerGradientBackground>
      </TimerContext>
    </DarkLook>
  );
};

const styles = StyleSheet.create({
  background: { padding: 12, gap: 10, borderRadius: 12, overflow: 'hidden' },
  cells: { flexDirection: 'row', alignItems: 'flex-end' },
});
