import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { LottieAnimation } from '../../../ui/images/LottieAnimation';
import { COLORS } from '../../../ui/theme/COLORS';
import { ACCOUNT_IMAGES } from '../ACCOUNT_IMAGES';

interface SuccessTickCardProps {
  onAnimationFinish: () => void;
}

/** Longer than the tick takes: a phone that can't play it goes on all the same. */
const PATIENCE = 4000;

/** Says that somebody is verified, over the card on which they typed. */
export const SuccessTickCard = ({ onAnimationFinish }: SuccessTickCardProps) => {
  const scale = useSharedValue(0);
  const grown = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  const isOver = useRef(false);
  const finish = (): void => {
    if (isOver.current) return;
    isOver.current = true;
    onAnimationFinish();
  };
  const giveUp = useEffectEvent(finish);

  useEffect(() => {
    scale.set(withSpring(1));
    const patience = setTimeout(() => giveUp(), PATIENCE);
    return () => clearTimeout(patience);
  }, [scale]);

  return (
    <Animated.View accessibilityLabel="Verified" accessibilityRole="alert" style={[styles.card, grown]}>
      <LottieAnimation
        autoPlay
        loop={false}
        onAnimationFinish={(isCancelled) => !isCancelled && finish()}
        resourceId="successTick"
        source={ACCOUNT_IMAGES.greenTick}
        speed={0.5}
        style={styles.tick}
      />
    </Animated.View>
  );
};

const SIDE = 164;

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: SIDE,
    height: SIDE,
    borderRadius: 8,
    backgroundColor: COLORS.white,
    boxShadow: '1px 1px 3px rgba(0, 0, 0, 0.25)',
    elevation: 7,
  },
  tick: { width: SIDE, height: SIDE },
});
