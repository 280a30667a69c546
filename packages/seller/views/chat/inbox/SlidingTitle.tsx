/*
 * Joins a title bar to the list beneath it, so that the bar hides on the way down and returns on
 * the way up. The list reports its scroll offset through a context, and the title compares it with
 * the last one and drives the bar by its ref. Offsets are kept in a ref too, so scrolling doesn't
 * render the rows again.
 */
import { createContext, use, useEffect, useRef, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { HEADER_HEIGHT, ScreenHeader } from '@tavreno/common/ui/headers/ScreenHeader';
import type { ScrollingListProps } from '@tavreno/common/ui/lists/PagedListView';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { AnimatedSearchHeader, type AnimatedSearchHeaderHandle } from './AnimatedSearchHeader';

/** What lies under a finger moves a little by itself. */
const LEAST_MOVE = 8;

/**
 * The default does nothing, so a list outside a `SlidingTitle` still scrolls.
 */
const Scrolled = createContext<(offset: number) => void>(() => {});

/** A list beneath a `SlidingTitle`, which makes room for its rows. */
export const ListUnderTitle = <Item,>({ contentContainerStyle, ...rest }: ScrollingListProps<Item>) => {
  // The scroll handler is set after the spread props and wins over one passed in.
  const tell = use(Scrolled);
  return (
    <FlatList
      {...rest}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      fadingEdgeLength={50}
      onEndReachedThreshold={0.1}
      onScroll={({ nativeEvent }) => tell(nativeEvent.contentOffset.y)}
      scrollEventThrottle={50}
    />
  );
};

interface SlidingTitleProps {
  title: string;
  headerRight?: ReactNode;
  children: ReactNode;
}

/** A screen's title, which gives way to the rows while somebody goes down in them, and comes back when they go up. */
export const SlidingTitle = ({ title, headerRight, children }: SlidingTitleProps) => {
  const bar = useRef<AnimatedSearchHeaderHandle>(null);
  const last = useRef({ offset: 0, isShown: true });
  // The bar mounts out of sight, so it is slid in once; `isShown` above starts as true to match.
  useEffect(() => bar.current?.show(), []);

  const follow = (offset: number): void => {
    const { offset: before, isShown } = last.current;
    const isAtTop = offset <= HEADER_HEIGHT;
    // Small moves return without being stored, so slow ones add up: well below the top, from 300,
    // 305 is ignored, but 309 is 9 away and hides the bar.
    if (!isAtTop && Math.abs(offset - before) < LEAST_MOVE) return;
    const shows = isAtTop || offset < before;
    last.current = { offset, isShown: shows };
    // Only a change of direction gets through, or each scroll event would start the slide anew.
    if (shows === isShown) return;
    if (shows) bar.current?.show();
    else bar.current?.hide();
  };
  return (
    <View style={styles.page}>
      <AnimatedSearchHeader
        ref={bar}
        headerHeight={HEADER_HEIGHT}
        newHeaderHeight={HEADER_HEIGHT}
        style={styles.bar}
      >
        <View style={styles.wide}>
          <ScreenHeader
            showStatusBar
            headerRight={headerRight}
            headerStyle={styles.bar}
            headerTintColor={ROLES.light.text}
            headerTitle={title}
            headerTitleSize={18}
            headerTitleStyle={styles.title}
            statusBarColor={ROLES.light.card}
            statusBarStyle="dark-content"
          />
        </View>
      </AnimatedSearchHeader>
      <Scrolled value={follow}>{children}</Scrolled>
    </View>
  );
};

/**
 * `overflow` clips the bar once it has slid above the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  bar: { backgroundColor: ROLES.light.card },
  wide: { width: '100%' },
  title: FONTS.getFontStyle('500'),
  content: { paddingTop: HEADER_HEIGHT },
});
