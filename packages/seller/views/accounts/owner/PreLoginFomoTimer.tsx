/*
 * Draws an offer as a row of picture, text and time left, with the words and the picture taken
 * from the seller config. useFomoCountdown keeps the time in a shared value, which the chip reads,
 * so that React need not render for each tick. The countdown stands still until it is started and
 * while the page is out of focus. Others steer it through the ref, and once it is finished the
 * expired text replaces the first one and the time disappears.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useAnimatedReaction, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { appStateHookCallback } from '@tavreno/common/domain/countdown/appStateHookCallback';
import { TimePill } from '@tavreno/common/domain/countdown/TimePill';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { useAppStateChange } from '@tavreno/common/shared/utilities/useAppStateChange';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { ConfigSelectors } from '../../shared/configReducer';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { FomoTimerHandle } from './fomoTimerRefs';
import { LANDING_IMAGES } from './LANDING_IMAGES';
import { useFomoCountdown } from './useFomoCountdown';

interface PreLoginFomoTimerProps {
  ref?: Ref<FomoTimerHandle>;
  /** Lies on a ground of its own. */
  isBg?: boolean;
  /** In seconds. */
  duration: number;
  /** It waits for somebody to start it. */
  initialStartWithLoader?: boolean;
}

/** What is left, in red once it is a tenth of the whole. */
const CountdownChip = ({ seconds, duration }: { seconds: SharedValue<number>; duration: number }) => {
  // React state, since the styles depend on it; it changes just when the limit is crossed, not
  // with each tick.
  const [isLate, setLate] = useState(false);
  // Of 600 seconds, 60 is already late and 61 is not. At 0 it is no longer late.
  useAnimatedReaction(
    () => seconds.value > 0 && seconds.value <= duration / 10,
    (now, before) => {
      // The reaction runs on the UI thread, so the setter has to be scheduled on the React Native
      // one. On the first run `before` is null, and the result is handed over whatever it is.
      if (now !== before) scheduleOnRN(setLate, now);
    },
  );
  return (
    <TimePill
      seconds={seconds}
      style={[styles.chip, isLate && styles.late]}
      testID="fomoTime"
      textStyle={[styles.time, isLate && styles.lateTime]}
    />
  );
};

const titleOf = (value: unknown) => {
  // A value that is no list gives an empty title. Each text gets a space after it, but the
  // highlighted words do not: a bold 'Post' followed by 'now' gives 'Post now ' and ['Post'].
  const segments = Array.isArray(value) ? value.map(fieldsOf) : [];
  return {
    text: segments.map(({ text }) => `${textOf(text)} `).join(''),
    wordsToHighlight: segments.filter(({ bold }) => bold).map(({ text }) => textOf(text)),
  };
};

/** An offer that runs out. Who goes away for a while finds as much time as there was. */
export const PreLoginFomoTimer = ({
  ref,
  isBg = false,
  duration,
  initialStartWithLoader = false,
}: PreLoginFomoTimerProps) => {
  const { imageUrl, text, expiredText } = useSellerSelector(ConfigSelectors.getFomoSectionConfig);
  const isFocused = useIsFocused();
  // Starting and loading are separate states: with initialStartWithLoader the timer begins stopped
  // and grey, otherwise it runs at once without the loader.
  const [isStarted, setStarted] = useState(!initialStartWithLoader);
  const [isLoading, setLoading] = useState(initialStartWithLoader);
  // The second argument holds the countdown back, so either reason is enough: not started, or not
  // in focus.
  const { timerValue, setPauseState, isFinished, finish } = useFomoCountdown(
    duration,
    !isStarted || !isFocused,
  );
  useAppStateChange(appStateHookCallback, { setPauseState, isFocused });
  // Without a dependency list the handle is made anew on each render, so its methods see the
  // current isStarted, isFinished and isLoading.
  useImperativeHandle(ref, () => ({
    startTimer: () => {
      // With no time to run, the loader stays and nothing starts.
      if (duration <= 0) return;
      setStarted(true);
      setLoading(false);
    },
    pauseTimer: () => setStarted(false),
    completeTimer: finish,
    // Tells whether it was started and has not ended; a page out of focus still counts as running.
    isCounterRunning: () => isStarted && !isFinished,
    toggleLoader: () => setLoading(!isLoading),
  }));

  const renderTime = () => {
    // The loader goes before everything else, even before a countdown that has ended.
    if (isLoading) return <StubBlock height={20} width={46} />;
    return !isFinished && <CountdownChip duration={duration} seconds={timerValue} />;
  };
  return (
    <View style={[styles.row, isBg && styles.ground]} testID="fomoTimer">
      <KitImage source={textOf(imageUrl) || LANDING_IMAGES.avatar} style={styles.avatar} />
      <HighlightedText
        {...titleOf(isFinished ? expiredText : text)}
        highlightStyle={FONTS.getFontStyle('500')}
        style={styles.title}
      />
      {renderTime()}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  ground: { padding: 10, borderRadius: 12, backgroundColor: COLORS.lightOrange6 },
  avatar: { width: 36, height: 36, borderRadius: 18 },
  title: { ...TEXT_STYLES.body, flex: 1, color: ROLES.light.text },
  chip: { width: 50, height: 24, borderRadius: 12, backgroundColor: COLORS.melt_orange },
  late: { backgroundColor: ROLES.light.danger },
  time: { ...TEXT_STYLES.note, ...FONTS.getFontStyle('500'), color: ROLES.light.text },
  lateTime: { color: COLORS.white },
});
