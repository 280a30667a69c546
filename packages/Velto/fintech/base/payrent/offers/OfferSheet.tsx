/*
 * Shows one offer in full: logo, title, brand, numbered terms and end date. The offer's fields are
 * loosely typed, so texts go through textOf, and terms or a date in an unexpected form are left
 * out.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { offerStrings } from './offerStrings';
import type { HomeOffer } from './transformOfferDataHome';

/**
 * Caps the sheet on tall screens: a height of 800 gives 0.7 × 800 = 560, while 1000 would give 700
 * and is cut to 660.
 */
const MOST_HEIGHT = 660;

/** What an offer is, and how to get it. */
export const OfferSheet = ({ item }: { item: HomeOffer }) => {
  const { offerText, terms } = item.offerPlaceHolders;
  // Anything but an array counts as no terms, which also hides the heading. Empty texts are
  // dropped before numbering, so of three terms with an empty second one the rest read 1 and 2.
  const conditions = (Array.isArray(terms) ? terms : []).map(textOf).filter(Boolean);
  // Only a number or a string is shown as a date; null, undefined or an object leaves the line
  // out.
  const validTo = item.offerValidTo;
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      style={{ maxHeight: Math.min(MOST_HEIGHT, 0.7 * getHeight()) }}
    >
      <View style={styles.header}>
        <KitImage resizeMode="contain" source={textOf(item.brandPlaceHolders.url)} style={styles.logo} />
        <View style={styles.texts}>
          <RoleText kind="heading">{textOf(offerText)}</RoleText>
          <RoleText kind="note" tone="quiet">
            {textOf(item.brandName)}
          </RoleText>
        </View>
      </View>
      {conditions.length > 0 && <RoleText>{offerStrings.terms}</RoleText>}
      {conditions.map((condition, index) => (
        <View key={condition} style={styles.condition}>
          <RoleText tone="quiet">{index + 1}.</RoleText>
          <RoleText style={styles.texts} tone="quiet">
            {condition}
          </RoleText>
        </View>
      ))}
      {(typeof validTo === 'number' || typeof validTo === 'string') && (
        <RoleText kind="note" tone="quiet">
          {offerStrings.validTill(validTo)}
        </RoleText>
      )}
    </ScrollView>
  );
};

/**
 * The flexible text style serves both the header and the terms, so long lines wrap beside the logo
 * or the number.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 24, paddingBottom: 24 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1 },
  condition: { flexDirection: 'row', gap: 8 },
});
