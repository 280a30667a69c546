/*
 * Draws a bar that grows to its share within a second, with the figure beside it, which shows the
 * final value at once. An undefined progress counts as 74; a 0 is kept.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

/** A bar that fills up to so many per cent. */
export const VisibilityProgress = ({ progress = 74 }: { progress?: number }) => {
  // Kept between renders: the bar first grows from empty, and on a change from 80 to 40 it moves
  // on from where it stands.
  const filled = useSharedValue(0);
  useEffect(() => {
    filled.set(withTiming(progress, { duration: 1000 }));
    // Stops a running animation before the next one starts, and on unmount.
    return () => cancelAnimation(filled);
  }, [filled, progress]);
  const fill = useAnimatedStyle(() => ({ width: `${filled.get()}%` }));
  return (
    <View style={styles.row}>
      <View style={styles.track}>
        <Animated.View style={[styles.fill, fill]} />
      </View>
      <RoleText>{`${progress}%`}</RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', columnGap: 8, maxWidth: 180 },
  track: {
    flexGrow: 1,
    height: 6,
    overflow: 'hidden',
    borderRadius: 3,
    backgroundColor: ROLES.light.inset,
  },
  fill: { height: 6, borderRadius: 3, backgroundColor: ROLES.light.success },
});
