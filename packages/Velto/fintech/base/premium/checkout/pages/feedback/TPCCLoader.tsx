/*
 * A dark overlay with an animation, a pulsing bar and a text. It takes no props and has no end of
 * its own: it pulses from mount to unmount, so the parent decides how long it shows.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { TP_LOADER_TEXT } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';

/**
 * The time is for one direction, so a full pulse, up and back, takes 1000 ms.
 */
const PULSE = { duration: 500, easing: Easing.inOut(Easing.ease) };

/** Covers a page from the press on its pay button until the payment has ended. */
export const TPCCLoader = () => {
  const pulse = useSharedValue(0);
  useEffect(() => {
    // -1 repeats without end, and true runs every second pass backwards, so the bar fades back
    // instead of jumping to its start.
    pulse.set(withRepeat(withTiming(1, PULSE), -1, true));
    // The repeat doesn't finish by itself, so it has to be cancelled on unmount.
    return () => cancelAnimation(pulse);
  }, [pulse]);
  // Maps the pulse to an opacity that never reaches zero: 0 gives 0.3, 0.5 gives 0.65 and 1 gives
  // 1.
  const glow = useAnimatedStyle(() => ({ opacity: interpolate(pulse.get(), [0, 1], [0.3, 1]) }));

  return (
    <DarkLook value>
      <Loading accessibilityLabel={TP_LOADER_TEXT} style={styles.cover} testID="checkout_loader">
        <LottieAnimation
          autoPlay
          source={require('../../../../assets/lottie/premiumDiamond.lottie') as number}
          style={styles.diamond}
        />
        <Animated.View style={[styles.bar, glow]} />
        <View>
          <RoleText style={styles.text}>{TP_LOADER_TEXT}</RoleText>
        </View>
      </Loading>
    </DarkLook>
  );
};

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 24,
    backgroundColor: COLORS.black80,
  },
  diamond: { width: 130, height: 130 },
  bar: { width: 20, height: 4, borderRadius: 2, backgroundColor: COLORS.white },
  text: { textAlign: 'center' },
});
