import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { REWARD_ANIMATIONS } from './REWARD_ANIMATIONS';

const Arrows = () => <LottieAnimation autoPlay source={REWARD_ANIMATIONS.pullArrows} style={styles.fill} />;

/** Where the coin is pulled to: arrows lead down, and up again once it may be let go. */
export const StageFloor = ({ pull }: { pull: SharedValue<number> }) => {
  const down = useAnimatedStyle(() => ({ opacity: 1 - pull.get() }));
  const up = useAnimatedStyle(() => ({ opacity: pull.get() }));
  return (
    <View pointerEvents="none" style={styles.floor}>
      <View style={styles.layer}>
        <LottieAnimation autoPlay source={REWARD_ANIMATIONS.pullFloor} style={styles.fill} />
      </View>
      <Animated.View style={[styles.layer, down]}>
        <Arrows />
      </Animated.View>
      <Animated.View style={[styles.layer, styles.turned, up]}>
        <Arrows />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  // What lies beneath the edge must not make the stage scroll.
  floor: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  layer: { position: 'absolute', bottom: 0, width: WINDOW_WIDTH, aspectRatio: 54 / 49 },
  turned: { bottom: -WINDOW_WIDTH / 4, transform: [{ rotate: '180deg' }] },
  fill: { width: '100%', height: '100%' },
});
