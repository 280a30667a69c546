/*
 * Joins three scrollers into one page: a sideways pager, and a vertical scroller in each of its
 * two pages. The vertical ones report their offset through `CollapsingPageContext`, and the offset
 * of the page in sight moves, fades and darkens what lies on top. A drag on the top doesn't move
 * it directly: it scrolls the page in sight, whose new offset then moves the top. So the offset is
 * the one source for everything that collapses.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  interpolate,
  interpolateColor,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { CollapsingPageContext } from './CollapsingPage';
import { DetailPageTabBar, TAB_BAR_HEIGHT } from './DetailPageTabBar';

interface ListingDetailScrollViewProps {
  /** Stays at the top, and gets a ground while the rest moves away behind it. */
  header: ReactNode;
  /** Photos and cards. */
  topHeaderContent: ReactNode;
  /** Each scrolls in a `CollapsingScrollView` or a `CollapsingList`. */
  details: ReactNode;
  leads: ReactNode;
  leadsCount?: number;
}

export const HEADER_HEIGHT = 52;
const SLACK = 8;
/** How far a page runs on after the finger has left it, in seconds of its speed. */
const RUN_ON = 0.25;

/** One of the two pages: where it is scrolled to stays its own. */
const useScrolledPage = (top: number) => ({
  scroller: useAnimatedRef<Animated.ScrollView>(),
  offset: useSharedValue(0),
  top,
});

/** Two pages side by side beneath photos and cards, which go up with the one in sight. */
export const ListingDetailScrollView = ({
  header,
  topHeaderContent,
  details,
  leads,
  leadsCount,
}: ListingDetailScrollViewProps) => {
  // Measured by `onLayout`. Both pages get exactly this size, so the pager isn't rendered until
  // the width is known.
  const [{ width, height }, setRoom] = useState({ width: 0, height: 0 });
  const [topHeight, setTopHeight] = useState(0);
  const [shown, setShown] = useState(0);
  const pager = useAnimatedRef<Animated.ScrollView>();
  // Both pages start beneath the top and the tabs. For a top of 352 that is 352 + 48 = 400, and
  // `way` is 352 - 52 = 300: moved up by 300, the tabs sit at 52, right under the header.
  const first = useScrolledPage(topHeight + TAB_BAR_HEIGHT);
  const second = useScrolledPage(topHeight + TAB_BAR_HEIGHT);
  const inSight = shown === 0 ? first : second;
  const { scroller, offset } = inSight;
  /** The tabs stop beneath the header. */
  const way = Math.max(1, topHeight - HEADER_HEIGHT);
  const heldAt = useSharedValue(0);

  const across = useSharedValue(0);
  const followPager = useAnimatedScrollHandler(({ contentOffset }) => {
    across.set(contentOffset.x);
  });
  // Picks the nearer page while the pager moves: at a width of 400, an x of 190 gives page 0 and
  // 210 gives page 1. The first run has no `before` and changes nothing.
  useAnimatedReaction(
    () => (width > 0 ? Math.round(across.get() / width) : 0),
    (page, before) => {
      // This runs on the UI thread, while React state has to be set on the React Native thread.
      if (before !== null && page !== before) scheduleOnRN(setShown, page);
    },
  );
  // The tab is marked at once, without waiting for the pager to pass the middle.
  const show = (page: number): void => {
    setShown(page);
    pager.current?.scrollTo({ x: page * width, animated: true });
  };

  // Clamped at both ends: pulling a page below its start doesn't drag the top down, and beyond
  // `way` the tabs stay put.
  const moves = useAnimatedStyle(() => ({ transform: [{ translateY: -clamp(offset.get(), 0, way) }] }));
  const fades = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, Math.max(1, topHeight)], [1, 0], 'clamp'),
  }));
  const darkens = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(offset.get(), [0, way], ['transparent', COLORS.pureBlack]),
  }));

  // The top lies over the pages: who drags it scrolls them.
  const drag = usePanGesture({
    activeOffsetY: [-SLACK, SLACK],
    failOffsetX: [-SLACK, SLACK],
    // `translationY` counts from the start of the gesture, so the offset at that moment is needed
    // as its base.
    onActivate: () => {
      'worklet';
      heldAt.set(offset.get());
    },
    // A finger moving up gives a negative translation: held at 100 and moved by -40, the page goes
    // to 140. Moved by 150 it stops at 0.
    onUpdate: ({ translationY }) => {
      'worklet';
      scrollTo(scroller, 0, Math.max(0, heldAt.get() - translationY), false);
    },
    // Carries the page on in the direction of the finger: at offset 100 and a speed of -800, it
    // glides to 100 + 800 × 0.25 = 300.
    onDeactivate: ({ velocityY }) => {
      'worklet';
      scrollTo(scroller, 0, Math.max(0, offset.get() - velocityY * RUN_ON), true);
    },
  });

  // Both pages stay mounted, so the one out of sight keeps its place; `aria-hidden` keeps it from
  // screen readers.
  const renderPage = (page: ReactNode, index: number) => (
    <View aria-hidden={index !== shown} style={{ width, height }}>
      <CollapsingPageContext value={index === 0 ? first : second}>{page}</CollapsingPageContext>
    </View>
  );

  return (
    <View
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}
      style={styles.page}
      testID="detailPages"
    >
      {width > 0 && (
        <Animated.ScrollView
          ref={pager}
          horizontal
          onScroll={followPager}
          pagingEnabled
          scrollEventThrottle={16}
          showsHorizontalScrollIndicator={false}
        >
          {renderPage(details, 0)}
          {renderPage(leads, 1)}
        </Animated.ScrollView>
      )}
      <GestureDetector gesture={drag} touchAction="pan-x">
        <Animated.View collapsable={false} style={[styles.top, moves]}>
          <Animated.View
            onLayout={({ nativeEvent }) => setTopHeight(nativeEvent.layout.height)}
            style={fades}
          >
            {topHeaderContent}
          </Animated.View>
          <DetailPageTabBar leadsCount={leadsCount} onPageChange={show} shown={shown} />
        </Animated.View>
      </GestureDetector>
      <Animated.View style={[styles.header, darkens]}>{header}</Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: ROLES.light.page },
  top: { position: 'absolute', top: 0, right: 0, left: 0 },
  header: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: HEADER_HEIGHT,
    pointerEvents: 'box-none',
  },
});
