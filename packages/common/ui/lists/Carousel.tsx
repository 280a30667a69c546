import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type ListRenderItem,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import { WINDOW_WIDTH } from '../theme/dimensions';

interface CarouselProps<Page extends { readonly key: string }> {
  data: readonly Page[];
  renderItem: ListRenderItem<Page>;
  /** Of a page. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  /** The page in front, where its owner may change it. */
  page?: number;
  /** It turns its pages by itself. */
  autoPlay?: boolean;
  /** Milliseconds that each page stays. */
  scrollAnimationDuration?: number;
  /** Told how far it is scrolled, in pages. */
  onProgressChange?: (none: null, page: number) => void;
}

/** Pages side by side. A swipe goes on by one. */
export const Carousel = <Page extends { readonly key: string }>({
  data,
  renderItem,
  width = WINDOW_WIDTH,
  height,
  style,
  page,
  autoPlay = false,
  scrollAnimationDuration = 5000,
  onProgressChange = EMPTY_STATE.METHOD,
}: CarouselProps<Page>) => {
  const list = useRef<FlatList<Page>>(null);
  // Its own count: a swipe doesn't change it.
  const index = useRef(0);
  const [isSwiped, setSwiped] = useState(false);

  const turnPage = useEffectEvent((): void => {
    index.current = index.current >= data.length - 1 ? 0 : index.current + 1;
    if (index.current < data.length) list.current?.scrollToIndex({ index: index.current, animated: true });
  });
  useEffect(() => {
    if (!autoPlay || isSwiped) return undefined;
    const timer = setInterval(() => turnPage(), scrollAnimationDuration);
    return () => clearInterval(timer);
  }, [autoPlay, isSwiped, scrollAnimationDuration]);

  // A list that hears of another one goes there late, whatever was swiped meanwhile.
  const [firstPage] = useState(page);
  const place = useRef(page ?? 0);
  const count = data.length;
  useEffect(() => {
    if (page !== undefined && page < count && Math.round(place.current) !== page)
      list.current?.scrollToIndex({ index: page, animated: false });
  }, [page, count]);

  return (
    <FlatList
      ref={list}
      data={data}
      getItemLayout={(_data, nth) => ({ length: width, offset: width * nth, index: nth })}
      horizontal
      initialScrollIndex={firstPage}
      keyExtractor={({ key }) => key}
      keyboardShouldPersistTaps="handled"
      onMomentumScrollBegin={() => setSwiped(true)}
      onMomentumScrollEnd={() => setSwiped(false)}
      onScroll={({ nativeEvent }) => {
        place.current = nativeEvent.contentOffset.x / width;
        onProgressChange(null, place.current);
      }}
      onScrollToIndexFailed={EMPTY_STATE.METHOD}
      pagingEnabled
      renderItem={(item) => (
        <View style={[{ width, height: height ?? '100%' }, style]}>{renderItem(item)}</View>
      )}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={[styles.list, { width }]}
    />
  );
};

const styles = StyleSheet.create({ list: { marginBottom: 8, flexGrow: 0 } });
