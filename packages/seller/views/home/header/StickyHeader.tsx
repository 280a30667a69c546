/*
 * Keeps a header above the edge of its parent and slides it in or out when the parent calls show
 * or hide on the ref. The calls set isShown, which starts the animation; isInSight follows it, at
 * once on the way in and after the animation on the way out.
 */
import { useEffect, useImperativeHandle, useState, type ReactElement, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';

export interface StickyHeaderHandle {
  show: () => void;
  hide: () => void;
}

interface StickyHeaderProps {
  ref?: Ref<StickyHeaderHandle>;
  /** Left out, it is measured. */
  headerHeight?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactElement;
}

const DURATION = 400;

/** Slides in from above what it stands in, and out again. */
export const StickyHeader = ({ ref, headerHeight, style, children }: StickyHeaderProps) => {
  const { top } = useSafeAreaInsets();
  // A first guess, used until the content has been laid out.
  const [measured, setMeasured] = useState(scale(140));
  const [isShown, setShown] = useState(false);
  // While it is out of sight there is nothing in it: neither a press nor a screen reader gets there.
  const [isInSight, setInSight] = useState(false);
  // Set while rendering, so React renders again at once and the content is there before it slides
  // in.
  if (isShown && !isInSight) setInSight(true);
  useImperativeHandle(ref, () => ({ show: () => setShown(true), hide: () => setShown(false) }), []);

  // The inset is padding outside the measured content, so it is added here. With an inset of 40
  // and a height of 140 the header travels 180; halfway, at -0.5, it stands at -90 with an opacity
  // of 0.5.
  const travel = top + (headerHeight ?? measured);
  const offset = useSharedValue(-1);
  const place = useAnimatedStyle(() => ({
    opacity: 1 + offset.get(),
    transform: [{ translateY: offset.get() * travel }],
  }));
  useEffect(() => {
    offset.set(withTiming(isShown ? 0 : -1, { duration: DURATION }));
    if (isShown) return undefined;
    const timer = setTimeout(() => setInSight(false), DURATION);
    // Shown again within the 400 ms, it must drop this timer, or the content would vanish from a
    // visible header.
    return () => clearTimeout(timer);
  }, [isShown, offset]);

  return (
    <Animated.View style={[styles.header, { paddingTop: top }, style, place]}>
      {isInSight && (
        <View onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.height)} style={styles.content}>
          {children}
        </View>
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    alignItems: 'center',
    overflow: 'hidden',
  },
  content: { width: '100%' },
});
