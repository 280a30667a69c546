import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { TestimonialCard } from '../../planTable/TestimonialCard';
import { EA } from '../state/pageV2Events';
import { tpV2Selectors } from '../state/tpV2Selectors';
import { FeaturedCard } from './FeaturedCard';
import { PAGE_SIDE, sectionStyles } from './sectionStyles';
import { SlidingTabs } from './SlidingTabs';
import { useShopEvents } from './useShopEvents';

const LABELS = ['Testimonials', 'Featured In'];

/** What buyers say of the plan, and what the newspapers do. */
export const TestimonialsAndFeatured = () => {
  const { hitCta } = useShopEvents();
  const testimonials = useSuiteSelector(tpV2Selectors.getTpV2Testimonials);
  const articles = useSuiteSelector(tpV2Selectors.getTpV2FeatureData);
  const [selectedIndex, select] = useState(0);
  const [records, Card] = selectedIndex === 0 ? [testimonials, TestimonialCard] : [articles, FeaturedCard];
  return (
    <View>
      <SlidingTabs
        labels={LABELS}
        onPress={(index) => {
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

const styles = StyleSheet.create({
  cards: { gap: 16, paddingTop: 32, paddingHorizontal: PAGE_SIDE },
});
