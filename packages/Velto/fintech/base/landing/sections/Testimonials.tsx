/*
 * Draws what tenants have said as a row of cards that scrolls sideways. The list is read from the
 * store and passed through LandingPart, with a stub as tall as the lowest possible card. Each card
 * shows a face, a name, a city, the words and a star rating.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { StarRating } from '@tavreno/common/ui/dark/StarRating';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { Testimonial } from '../landingContent';
import { LandingPart } from '../parts/LandingPart';
import { getContent } from '../VeltoLandingSelector';

const getTestimonials = getContent('testimonials');

/**
 * The text grows to fill the spare height of the card, which pushes the stars to the bottom edge
 * however short the words are. Name and city are cut to one line each; they have 272 - 2 * 16 - 44
 * - 12 = 184 left beside the face.
 */
const TestimonialCard = ({ said }: { said: Testimonial }) => (
  <View style={styles.card}>
    <View style={styles.person}>
      <KitImage cacheImage source={said.imageUrl} style={styles.face} />
      <View style={styles.names}>
        <BaseText look={styles.name} numberOfLines={1}>
          {said.name}
        </BaseText>
        <BaseText look={styles.city} numberOfLines={1}>
          {said.city}
        </BaseText>
      </View>
    </View>
    <BaseText look={styles.text}>{said.text}</BaseText>
    <StarRating containerStyle={styles.stars} emptyColor={VELTO_COLORS.grey_188} rating={said.rating} />
  </View>
);

export const Testimonials = () => {
  // Keyed by id further down, so ids must be unique, and an empty list is reported through
  // isEmpty.
  const testimonials = useSuiteSelector(getTestimonials);
  return (
    <LandingPart
      isEmpty={!testimonials.length}
      request="testimonials"
      stub={
        <View style={styles.stub}>
          <StubBlock height={HEIGHT} radius={16} width="100%" />
        </View>
      }
      title="Heard from our tenants"
    >
      <ScrollView
        contentContainerStyle={styles.row}
        horizontal
        showsHorizontalScrollIndicator={false}
        testID="testimonials"
      >
        {testimonials.map((said) => (
          <TestimonialCard key={said.id} said={said} />
        ))}
      </ScrollView>
    </LandingPart>
  );
};

/**
 * Shared by the stub and the card's minHeight so that the two agree; a long text can still make a
 * card taller.
 */
const HEIGHT = 196;

/**
 * A transform does not change the space an element takes in the layout, so the stars still occupy
 * their full size. The origin at the left bottom keeps the shrunken stars in line with the text's
 * left edge instead of drifting to the middle.
 */
const styles = StyleSheet.create({
  stub: { paddingHorizontal: 24 },
  row: { gap: 12, paddingHorizontal: 24 },
  card: {
    width: 272,
    minHeight: HEIGHT,
    padding: 16,
    borderRadius: 16,
    backgroundColor: VELTO_COLORS.paleGrey,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  face: { width: 44, height: 44, borderRadius: 22, backgroundColor: VELTO_COLORS.paleGrey12 },
  names: { flex: 1 },
  name: { ...FONTS.getFontStyle('500'), fontSize: 15, lineHeight: 20, color: VELTO_COLORS.grey20 },
  city: { fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 16, color: VELTO_COLORS.grey5 },
  text: {
    flexGrow: 1,
    marginTop: 12,
    marginBottom: 10,
    fontFamily: FONTS.appFont,
    fontSize: 13,
    lineHeight: 19,
    color: VELTO_COLORS.grey20,
  },
  stars: { transform: [{ scale: 0.7 }], transformOrigin: 'left bottom' },
});
