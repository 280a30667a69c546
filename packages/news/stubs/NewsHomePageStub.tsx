/*
 * Stacks the outlines of the news home page: slider, sponsored cards, article list.
 */
import { StyleSheet, View } from 'react-native';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { NewsForYouStub } from './NewsForYouStub';
import { NewsSliderStub } from './NewsSliderStub';
import { SponsoredStub } from './SponsoredStub';

export const NewsHomePageStub = () => (
  <View style={styles.page} testID="newsHomeLoading">
    <NewsSliderStub width={scale(300)} />
    <SponsoredStub />
    <NewsForYouStub />
  </View>
);

/**
 * The padding is on the left alone, so the rows of cards run on to the right edge.
 */
const styles = StyleSheet.create({ page: { gap: scale(24), paddingLeft: scale(16) } });
