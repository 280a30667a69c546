/*
 * Draws the slider posts from the news state as a horizontal row of cards with a row of bars
 * below. When the list reports which slides are in view, showInPagination passes the index
 * straight to the bars through a ref. No state changes here, so moving between slides doesn't
 * render the list again.
 */
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View, type ViewToken } from 'react-native';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { getNews } from '../content/selectors';
import { NEWS_CONSTANTS } from '../NEWS_CONSTANTS';
import type { NewsNavigation } from '../parts/openArticle';
import { useNewsSelector } from '../useNewsSelector';
import { NewsSliderCard } from './NewsSliderCard';
import { SliderPagination, type SliderPaginationHandle } from './SliderPagination';

/**
 * A slide that only peeks in at the edge doesn't count: 80 percent of it has to show.
 */
const VIEWABILITY = { itemVisiblePercentThreshold: 80 };

export const NewsSlider = ({ navigation }: { navigation: NewsNavigation }) => {
  const { newsSliderContent } = useNewsSelector(getNews);
  const pagination = useRef<SliderPaginationHandle>(null);
  // A list takes this function once and for all.
  const [showInPagination] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }): void => {
    const last = viewableItems.at(-1)?.index;
    // The type check lets index 0 through, and with nothing in view the bar stays where it was.
    // With indexes 0 and 1 in view, 1 is passed on.
    if (typeof last === 'number') pagination.current?.updatePaginationPosition(last);
  });
  // Has to stay below the hooks, because React needs the same hooks on each render, also when the
  // posts arrive later.
  if (!newsSliderContent.length) return null;
  return (
    <View testID="newsSlider">
      <FlatList
        contentContainerStyle={styles.slides}
        data={newsSliderContent}
        horizontal
        keyExtractor={({ id }) => String(id)}
        onViewableItemsChanged={showInPagination}
        renderItem={({ item }) => (
          <NewsSliderCard from={NEWS_CONSTANTS.NEWS_SLIDER} item={item} navigation={navigation} />
        )}
        showsHorizontalScrollIndicator={false}
        viewabilityConfig={VIEWABILITY}
      />
      <SliderPagination ref={pagination} data={newsSliderContent} />
    </View>
  );
};

const styles = StyleSheet.create({ slides: { paddingLeft: scale(16), paddingRight: scale(8) } });
