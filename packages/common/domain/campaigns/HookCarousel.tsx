/*
 * Draws a sideways scrolling row of banners with dots below it. The hooks go through useShownHooks
 * first, and banners, snap offsets and dots are all built from its shown list, so a banner whose
 * picture fails leaves all three at once. The scroll offset goes into a shared value, which the
 * dots read together with the same item width.
 */
import type { ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { WINDOW_WIDTH } from '../../ui/theme/dimensions';
import type { HookLook, HookPress } from './HookBanner';
import { HookBanner } from './HookBanner';
import { HookPagination } from './HookPagination';
import type { Hook } from './PocCardHookActions';
import { useShownHooks } from './useShownHooks';

export interface HookCarouselProps extends HookPress, HookLook {
  data: readonly Hook[];
}

/** Hooks side by side, each as wide as the window between its margins. A swipe goes on by one. */
export const HookCarousel = ({ data, containerStyle = {}, imgStyle, ...press }: HookCarouselProps) => {
  // The margin is taken out of the container's style because it becomes padding inside the scroll
  // view, where the row can still scroll to the window's edges.
  const { marginHorizontal: margin = 20, ...container } = containerStyle;
  // A window of 360 with the default margin of 20 gives items of 320, which snap at 0, 320 and
  // 640.
  const itemWidth = WINDOW_WIDTH - 2 * margin;
  const { shown, lose } = useShownHooks(data);
  const scrolled = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => {
    scrolled.set(contentOffset.x);
  });
  // Stands after the React hooks above, which must run in the same order at every render, with or
  // without pictures.
  if (!shown.length) return null;

  return (
    <View style={container}>
      <Animated.ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate={0.8}
        snapToOffsets={shown.map((_hook, index) => index * itemWidth)}
        // A browser knows no offsets: it stops at the items themselves.
        pagingEnabled
        scrollEventThrottle={16}
        onScroll={follow}
        style={{ scrollPaddingLeft: margin } as ViewStyle}
        contentContainerStyle={{ paddingHorizontal: margin }}
      >
        {shown.map((hook, index) => (
          <HookBanner
            key={hook.id ?? index}
            {...press}
            hook={hook}
            disabled={!hook.redirectionUrl}
            onLost={() => lose(hook)}
            style={{ width: itemWidth }}
            imgStyle={[styles.picture, imgStyle]}
          />
        ))}
      </Animated.ScrollView>
      <HookPagination hooks={shown} scrolled={scrolled} itemWidth={itemWidth} />
    </View>
  );
};

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 483 / 190 },
});
