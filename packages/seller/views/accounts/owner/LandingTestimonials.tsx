/*
 * Shows owners' quotes as cards in a sideways row, read from `headerData` through
 * `landingContentOf`. It keeps no state, and the section appears once there is a quote to show.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { TestimonialStars } from '@tavreno/common/ui/sections/TestimonialStars';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { landingContentOf } from './landingContent';

/** What owners say who have posted here. */
export const LandingTestimonials = ({ headerData }: { headerData: AnswerFields }) => {
  // The name is the key of a card, so two quotes under one name would clash.
  const { testimonials } = landingContentOf(headerData);
  // Without this the heading would stand over an empty row.
  if (!testimonials.length) return null;
  return (
    <View style={styles.section} testID="landingTestimonials">
      <RoleText kind="heading">What owners say</RoleText>
      <ScrollView
        contentContainerStyle={styles.cards}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
      >
        {testimonials.map(({ imageUrl, name, city, text, rating }) => (
          <View key={name} style={styles.card}>
            <View style={styles.person}>
              <KitImage source={imageUrl} style={styles.face} />
              <View style={styles.fill}>
                <RoleText numberOfLines={1}>{name}</RoleText>
                <RoleText kind="note" numberOfLines={1} tone="quiet">
                  {city}
                </RoleText>
              </View>
            </View>
            <RoleText kind="note" style={styles.fill}>
              {text}
            </RoleText>
            <TestimonialStars rating={rating} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * In a row 360 wide the first card spans 16 to 264 and the next starts at 276, so 84 of it hint
 * that there is more. `fill` on the text takes up spare height, which keeps the stars at the foot
 * of cards with shorter quotes. A radius of 20 on a face of 40 makes a circle.
 */
const styles = StyleSheet.create({
  section: { rowGap: 12 },
  row: { marginHorizontal: -16 },
  cards: { columnGap: 12, paddingHorizontal: 16 },
  card: { width: 248, rowGap: 10, padding: 14, borderRadius: 12, backgroundColor: ROLES.light.page },
  person: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  face: { width: 40, height: 40, borderRadius: 20, backgroundColor: ROLES.light.inset },
  fill: { flex: 1 },
});
