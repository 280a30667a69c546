/*
 * Shows slides side by side, one window wide each, and moves through them by timer or by finger.
 * The timer picks a slide, scrolls to it and marks it active; a drag works the other way, with the
 * scroll position deciding which slide is active. Two refs tell these cases apart and remember the
 * slide shown before, while the state drives the dots and the timers.
 */
import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import type { HeaderSlide } from './headerContent';
import { headerStyles } from './headerStyles';
import { nextSlide } from './nextSlide';

/**
 * The first turn comes after both waits, 5000 and then 3000 ms, so 8 seconds after mounting; later
 * ones follow every 3 seconds.
 */
const BEFORE_FIRST = 5000;
const STAY = 3000;
/** A page counts as reached this close to it. */
const NEAR = 0.4;

/** Several things to say above the plans. They take turns. */
export const TpHeaderSlides = ({ data }: { data: readonly HeaderSlide[] }) => {
  const list = useRef<ScrollView>(null);
  const previous = useRef(0);
  // Scrolling by timer fires onScroll as well. This tells the two apart, so that followFinger does
  // not set the active slide back while the list is still on its way. It stays true after the
  // finger lifts, so the glide that follows still counts.
  const isByHand = useRef(false);
  const [active, setActive] = useState(0);
  const [hasStarted, setStarted] = useState(false);
  const [isHeld, setHeld] = useState(false);
  // The timer depends on this number and not on data, since a new array with as many slides must
  // not restart the wait.
  const last = data.length - 1;

  useEffect(() => {
    const timer = setTimeout(() => setStarted(true), BEFORE_FIRST);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    // Nothing turns while a finger holds the list, or with fewer than two slides. Letting go, or
    // reaching another slide, starts a full wait again.
    if (!hasStarted || isHeld || last < 1) return undefined;
    const timer = setTimeout(() => {
      const next = nextSlide(active, previous.current, last);
      previous.current = active;
      isByHand.current = false;
      list.current?.scrollTo({ x: next * WINDOW_WIDTH, animated: true });
      setActive(next);
    }, STAY);
    return () => clearTimeout(timer);
  }, [hasStarted, isHeld, active, last]);

  const followFinger = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    // On a window 400 wide, an offset of 520 gives 1.3: page 1 is 0.3 away and becomes active. At
    // 580 it is 1.45, which is 0.45 from page 1, so nothing changes yet.
    const place = nativeEvent.contentOffset.x / WINDOW_WIDTH;
    const page = Math.round(place);
    if (!isByHand.current || page === active || Math.abs(place - page) > NEAR) return;
    previous.current = active;
    setActive(page);
  };

  return (
    <View style={styles.whole}>
      <ScrollView
        ref={list}
        bounces={false}
        horizontal
        onScroll={followFinger}
        onScrollBeginDrag={() => {
          isByHand.current = true;
          setHeld(true);
        }}
        onScrollEndDrag={() => setHeld(false)}
        pagingEnabled
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      >
        {data.map(({ header, subheader }) => (
          <View key={header} style={styles.slide}>
            <BaseText accessibilityRole="header" look={headerStyles.title}>
              {header}
            </BaseText>
            <BaseText look={headerStyles.text}>{subheader}</BaseText>
          </View>
        ))}
      </ScrollView>
      {last > 0 && (
        <View style={styles.dots}>
          {data.map(({ header }, index) => (
            <View key={header} style={[styles.dot, index === active && styles.activeDot]} />
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { paddingBottom: 16 },
  slide: { width: WINDOW_WIDTH, gap: 6, paddingHorizontal: 25 },
  dots: { flexDirection: 'row', alignSelf: 'center', gap: 6, marginTop: 10 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: 'rgba(255, 255, 255, 0.3)' },
  activeDot: { backgroundColor: 'rgba(255, 255, 255, 0.7)' },
});
