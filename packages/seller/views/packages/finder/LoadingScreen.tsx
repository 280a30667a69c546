/*
 * Shows a filling bar and a changing picture while the package is looked for. One shared value
 * runs from 0 to 4 and drives both: the bar follows it on the UI thread, frame by frame, and its
 * whole numbers are sent to React to choose the picture. The component doesn't tell anyone when
 * the bar is full.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import House from 'lucide-react-native/icons/house';
import Package from 'lucide-react-native/icons/package-check';
import Seekers from 'lucide-react-native/icons/users';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../../shared/sellerEvents';
import { FINDER_TEXTS } from './FINDER_TEXTS';

/**
 * One more than there are steps: the index runs from 0 to 4, and the last picture appears when the
 * bar is full.
 */
const PICTURES = [House, Seekers, Package, House, Seekers] as const;
const STEPS = [1, 2, 3, 4] as const;
/**
 * Milliseconds between two steps. The three rests come on top of `duration`: 4 seconds become 4.9.
 */
const REST = 300;

interface LoadingScreenProps {
  /** Of all steps, in seconds. */
  duration: number;
  originalSource: string;
}

/** Something is found: a bar fills in four steps, and each has its picture. */
export const LoadingScreen = ({ duration, originalSource }: LoadingScreenProps) => {
  const [index, setIndex] = useState(0);
  const progress = useSharedValue(0);
  useEffect(() => {
    // Seconds become milliseconds, shared out evenly: 4 seconds give 1000 for each of the four
    // steps.
    const step = { duration: (duration * 1000) / STEPS.length };
    const [first, ...others] = STEPS.map((to) => withTiming(to, step));
    // The first step starts at once; only those after it wait for the rest.
    if (first !== undefined)
      progress.set(withSequence(first, ...others.map((move) => withDelay(REST, move))));
    // Without this the animation would go on after the screen has gone, or compete with the one
    // for a new duration.
    return () => cancelAnimation(progress);
  }, [duration, progress]);
  useAnimatedReaction(
    () => Math.floor(progress.get()),
    (reached, before) => {
      // React is called only when a whole number is reached, not on every frame. State can't be
      // set directly from the UI thread, hence the scheduling.
      if (reached !== before) scheduleOnRN(setIndex, reached);
    },
  );
  // A quarter of the track for each step: a progress of 2.5 gives 62.5%.
  const fill = useAnimatedStyle(() => ({ width: `${progress.get() * 25}%` }));

  const tell = useEffectEvent(() =>
    trackEvent(EC.PLAN_DISCOVERY, EA.SEEN, { screen: FINDER_TEXTS.DISCOVERY_SCREEN, originalSource }),
  );
  // Runs on mount only; a new duration restarts the bar but isn't reported as another view.
  useEffect(() => tell(), []);

  const Picture = PICTURES[index] ?? House;
  return (
    <View accessibilityLiveRegion="polite" style={styles.panel} testID="planDiscovery">
      <View style={styles.picture}>
        <Picture color={ROLES.light.accent} size={72} strokeWidth={1.2} />
      </View>
      <View style={styles.track}>
        <Animated.View style={[styles.fill, fill]} />
      </View>
      <RoleText style={styles.text}>{FINDER_TEXTS.LOADING_MESSAGE}</RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { alignItems: 'center', rowGap: 24, paddingHorizontal: 32 },
  picture: { padding: 36, borderRadius: 72, backgroundColor: ROLES.light.tint },
  track: { width: 200, height: 6, overflow: 'hidden', borderRadius: 3, backgroundColor: ROLES.light.line },
  fill: { height: 6, borderRadius: 3, backgroundColor: ROLES.light.accent },
  text: {
    fontFamily: FONTS.appFontMedium,
    fontSize: 22,
    lineHeight: 28,
    color: COLORS.black51,
    textAlign: 'center',
  },
});
