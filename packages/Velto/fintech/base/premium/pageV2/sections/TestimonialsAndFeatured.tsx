/*
 * Shows two sets of cards, testimonials and articles, in one horizontal strip with tabs above to
 * switch between them. The selected index is local state and picks both the records and the
 * component that draws them. A switch is reported as an event before the state changes.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getMonthDayAndYear } from '@tavreno/common/shared/dates/formatDate';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { FeaturedArticle } from '../../kit/FeaturedArticle';
import { TestimonialCard } from '../../planTable/TestimonialCard';
import { EA } from '../state/pageV2Events';
import { tpV2Selectors } from '../state/tpV2Selectors';
import { PAGE_SIDE, sectionStyles } from './sectionStyles';
import { SlidingTabs } from './SlidingTabs';
import { TpProductBg } from './TpProductBg';
import { useShopEvents } from './useShopEvents';

/**
 * The order counts: index 0 is tied to the testimonials and their event below, index 1 to the
 * articles.
 */
const LABELS = ['Testimonials', 'Featured In'];

/**
 * Gives FeaturedArticle the background and the width of a card in the strip, and hands it the date
 * formatter to use.
 */
const FeaturedCard = ({ item }: { item: AnswerFields }) => (
  <TpProductBg>
    <View style={styles.article}>
      <FeaturedArticle item={item} writeDate={getMonthDayAndYear} />
    </View>
  </TpProductBg>
);

/** What buyers say of the plan, and what the newspapers do. */
export const TestimonialsAndFeatured = () => {
  const { hitCta } = useShopEvents();
  const testimonials = useSuiteSelector(tpV2Selectors.getTpV2Testimonials);
  const articles = useSuiteSelector(tpV2Selectors.getTpV2FeatureData);
  const [selectedIndex, select] = useState(0);
  // Records and card are chosen together as a pair, so that one kind of record cannot end up in
  // the other kind of card.
  const [records, Card] = selectedIndex === 0 ? [testimonials, TestimonialCard] : [articles, FeaturedCard];
  // The key on the ScrollView changes with the tab, which mounts a fresh one, so the new cards
  // start at the left edge and not at the old scroll offset. The index in each card's key keeps
  // keys apart when createdAt is missing or the same.
  return (
    <View>
      <SlidingTabs
        labels={LABELS}
        onPress={(index) => {
          // SlidingTabs also reports presses on the tab already selected; without this check they
          // would be sent as events too.
          if (index === selectedIndex) return;
          hitCta(index === 0 ? EA.TESTIMONIALS_CTA : EA.MEDIA_COVERAGE_CTA);
          select(index);
        }}
        selectedIndex={selectedIndex}
        style={sectionStyles.section}
        testID="tpV2Praise"
      />
      <ScrollView
        key={selectedIndex}
        contentContainerStyle={styles.cards}
        horizontal
        showsHorizontalScrollIndicator={false}
      >
        {records.map((item, index) => (
          <Card key={`${String(item.createdAt)} ${index}`} item={item} />
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * On a window 360 wide an article is 244.8, rounded to 245, so part of the next card shows at the
 * side.
 */
const styles = StyleSheet.create({
  article: { width: Math.round(0.68 * WINDOW_WIDTH), gap: 12, padding: 16 },
  cards: { gap: 16, paddingTop: 32, paddingHorizontal: PAGE_SIDE },
});
