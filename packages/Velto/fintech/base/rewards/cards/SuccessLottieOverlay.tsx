/*
 * Covers the page with the payment animation, then plays a sound, tells the parent and fades out.
 * Two clocks lead to the same finish: one runs from the mount, the other from the moment the
 * animation has loaded, and the earlier one wins. Three flags carry the overlay from loaded to
 * over to gone, and each starts the effect for the next step.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { isIos } from '@tavreno/common/platform/platform';
import { playSound } from '@tavreno/common/platform/sound';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { REWARD_ANIMATIONS } from './REWARD_ANIMATIONS';

interface SuccessLottieOverlayProps {
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  onFinishDarkLottieAnim?: () => void;
}

/** From the start of the animation to its burst, in milliseconds. */
const BURST = 2600;
const FADE = 350;
/** A player that doesn't report keeps nobody any longer. */
const PATIENCE = 4000;

/** The payment went through: a tick on black, that bursts with a sound and gives way to the page. */
export const SuccessLottieOverlay = ({
  containerStyle,
  style,
  onFinishDarkLottieAnim = EMPTY_STATE.METHOD,
}: SuccessLottieOverlayProps) => {
  const [isLoaded, setLoaded] = useState(false);
  const [isOver, setOver] = useState(false);
  const [isGone, setGone] = useState(false);
  const opacity = useSharedValue(1);
  const silence = useRef(EMPTY_STATE.METHOD);

  // The check lets the later clock pass without a second sound or a second call to the parent. As
  // an effect event it sees the current isOver, though the timers were set in earlier renders.
  const finish = useEffectEvent(() => {
    if (isOver) return;
    setOver(true);
    opacity.set(withTiming(0, { duration: FADE }));
    // Kept so that unmounting can stop the sound. Until then the ref holds a method that can be
    // called without a check.
    silence.current = playSound(isIos() ? 'bubblepop.mp3' : 'tap.mp3');
    onFinishDarkLottieAnim();
  });

  // Loaded after 500 ms, the burst comes at 3100, before this limit. Loaded after 2000 it would
  // come at 4600, so the limit ends it at 4000.
  useEffect(() => {
    const patience = setTimeout(() => finish(), PATIENCE);
    return () => {
      clearTimeout(patience);
      silence.current();
    };
  }, []);
  useEffect(() => {
    if (!isLoaded) return undefined;
    const burst = setTimeout(() => finish(), BURST);
    return () => clearTimeout(burst);
  }, [isLoaded]);

  // Waits as long as the fade takes; removing the view at once would cut the fade off.
  useEffect(() => {
    if (!isOver) return undefined;
    const gone = setTimeout(() => setGone(true), FADE);
    return () => clearTimeout(gone);
  }, [isOver]);

  const faded = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  // The component stays mounted and draws nothing, so the sound can play on. Touches already reach
  // the page during the fade, through pointerEvents.
  if (isGone) return null;
  return (
    <Animated.View
      pointerEvents={isOver ? 'none' : 'auto'}
      style={[styles.container, containerStyle, faded]}
      testID="dark_intro"
    >
      <LottieAnimation
        autoPlay
        loop={false}
        onAnimationLoaded={() => setLoaded(true)}
        renderMode="SOFTWARE"
        resizeMode="cover"
        source={REWARD_ANIMATIONS.fendlowTranSucLottie}
        style={[styles.animation, style]}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  container: StyleSheet.absoluteFill,
  animation: { width: '100%', height: '100%', elevation: 99, backgroundColor: COLORS.black00 },
});
