/*
 * Gives a page's scroller the wiring that lets the top of a `ListingDetailScrollView` move with
 * it. The surrounding view passes a ref, a shared offset and a height down through the context;
 * the scroll view and the list here attach the ref, write their position to the offset and leave
 * room for what lies over them.
 */
import { createContext, use, type ReactNode } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  type AnimatedRef,
  type SharedValue,
} from 'react-native-reanimated';
import type { ScrollingListProps } from '@tavreno/common/ui/lists/PagedListView';
import { ROLES } from '@tavreno/common/ui/theme/roles';

/** One of the pages over which the top of a `ListingDetailScrollView` lies. */
export interface CollapsingPage {
  scroller: AnimatedRef<Animated.ScrollView>;
  /** How far it is scrolled. */
  offset: SharedValue<number>;
  /** What lies over its start. */
  top: number;
}

/**
 * Without a provider the value is undefined, which is how `useCollapsingPage` notices that it
 * stands in the wrong place.
 */
export const CollapsingPageContext = createContext<CollapsingPage | undefined>(undefined);

const useCollapsingPage = () => {
  const page = use(CollapsingPageContext);
  if (!page) throw new Error('This page stands in a ListingDetailScrollView only');
  const { scroller, offset, top } = page;
  // Writes to the shared value on the UI thread, so the top follows the finger without a React
  // render.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.set(contentOffset.y);
  });
  return { ref: scroller, onScroll, room: { paddingTop: top } };
};

export const CollapsingScrollView = ({ children }: { children: ReactNode }) => {
  const { ref, onScroll, room } = useCollapsingPage();
  return (
    <Animated.ScrollView
      ref={ref}
      contentContainerStyle={[styles.content, room]}
      onScroll={onScroll}
      scrollEventThrottle={16}
    >
      {children}
    </Animated.ScrollView>
  );
};

const GAP = 16;
/**
 * Made once for the module: made during a render, it would be a new component type each time, and
 * React would mount the list anew.
 */
const AnimatedList = Animated.createAnimatedComponent(FlatList);

/** For `PagedListView`. */
export const CollapsingList = <Item,>({ contentContainerStyle, ...list }: ScrollingListProps<Item>) => {
  // The padding at the top comes last, so it wins over a `paddingTop` from the caller. With a
  // `top` of 400 the first item starts at 416.
  const { ref, onScroll, room } = useCollapsingPage();
  return (
    <AnimatedList
      {...(list as ScrollingListProps<unknown>)}
      ref={ref as never}
      contentContainerStyle={[styles.content, contentContainerStyle, { paddingTop: room.paddingTop + GAP }]}
      onScroll={onScroll}
      scrollEventThrottle={16}
    />
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 24, backgroundColor: ROLES.light.page },
});
