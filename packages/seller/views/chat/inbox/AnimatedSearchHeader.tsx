/*
 * Draws an absolutely placed bar whose vertical shift is one animated value. The parent moves it
 * through the ref's `show` and `hide`, not through props. An effect can also put it out of sight
 * without animation when the given height changes.
 */
import { useEffect, useImperativeHandle, useRef, useState, type ReactElement, type Ref } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { USE_NATIVE_DRIVER } from '@tavreno/common/platform/nativeDriver';
import { isIos } from '@tavreno/common/platform/platform';
import { scale, verticalScale } from '@tavreno/common/ui/theme/scaling';

export interface AnimatedSearchHeaderHandle {
  /**
   * Without a target, `show` slides to 0, the bar's resting place, and `hide` slides up by the
   * header's height.
   */
  show: (toValue?: number) => void;
  hide: (toValue?: number) => void;
}

interface AnimatedSearchHeaderProps {
  ref?: Ref<AnimatedSearchHeaderHandle>;
  children: ReactElement;
  /** How far up it hides. */
  headerHeight?: number;
  /** How high it is. */
  newHeaderHeight?: number;
  style?: StyleProp<ViewStyle>;
  openFilterClicked?: boolean;
  /** Hides it at once whenever its height changes. */
  showDiscoveryFlow?: boolean;
}

const HEIGHT = 100;
const DURATION = 400;

/** A bar over the top of a screen, which slides in and out. It begins out of sight. */
export const AnimatedSearchHeader = ({
  ref,
  children,
  headerHeight = HEIGHT,
  newHeaderHeight,
  style,
  openFilterClicked = false,
  showDiscoveryFlow = false,
}: AnimatedSearchHeaderProps) => {
  // Made once per mount, so later renders keep the running position; a new `headerHeight` doesn't
  // reset it by itself.
  const [place] = useState(() => new Animated.Value(-headerHeight));
  const lastHeight = useRef(headerHeight);

  useImperativeHandle(ref, () => {
    const slide = (toValue: number): void =>
      Animated.timing(place, { toValue, duration: DURATION, useNativeDriver: USE_NATIVE_DRIVER }).start();
    return {
      show: (toValue = 0) => slide(toValue),
      // A height of 0 would leave the bar in view, so `HEIGHT` steps in and the target becomes
      // -100.
      hide: (toValue = -(headerHeight || HEIGHT)) => slide(toValue),
    };
  }, [headerHeight, place]);

  useEffect(() => {
    const hasChanged = headerHeight !== 0 && headerHeight !== lastHeight.current;
    if (hasChanged && showDiscoveryFlow && !openFilterClicked) place.setValue(-headerHeight);
    // Noted on every run, even when nothing was hidden, so that switching on `showDiscoveryFlow`
    // later doesn't count an old change as new.
    lastHeight.current = headerHeight;
  }, [headerHeight, openFilterClicked, place, showDiscoveryFlow]);

  const height = newHeaderHeight ?? (isIos() ? verticalScale(80) : scale(65));
  return (
    <Animated.View style={[styles.bar, { height, transform: [{ translateY: place }] }, style]}>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    zIndex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
