/*
 * Shows testimonials as a sideways row of cards under a heading. useLoadedList reads them from the
 * store and dispatches the request on mount if there are none. Until some arrive, or if none do,
 * the section draws nothing.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { InsuranceActions } from '../InsuranceActions';
import { InsuranceSelectors } from '../InsuranceSelectors';
import { rentProtectPageStrings } from './rentProtectPageStrings';
import { sectionStyles } from './sectionStyles';
import { TestimonialCard } from './TestimonialCard';
import { keyOfEntry, useLoadedList } from './useLoadedList';

/** What customers say. */
export const InsuranceTestimonials = () => {
  const testimonials = useLoadedList(
    InsuranceSelectors.getInsuranceTestimonialsData,
    InsuranceActions.getInsuranceTestimonials,
  );
  // Stands after the hook, which has to run on every render and is what asks for the list.
  if (!testimonials.length) return null;
  return (
    <View style={sectionStyles.section}>
      <RoleText kind="heading" style={[sectionStyles.heading, styles.heading]}>
        {rentProtectPageStrings.testimonial3}
      </RoleText>
      <FlatList
        contentContainerStyle={styles.list}
        data={testimonials}
        horizontal
        keyExtractor={keyOfEntry}
        renderItem={({ item }) => <TestimonialCard data={item} />}
        showsHorizontalScrollIndicator={false}
      />
    </View>
  );
};

/**
 * Heading and first card start at the same edge. As padding of the list's content it scrolls away
 * with the cards.
 */
const SIDE = 24;

const styles = StyleSheet.create({
  heading: { marginHorizontal: SIDE },
  list: { gap: 10, paddingHorizontal: SIDE },
});
