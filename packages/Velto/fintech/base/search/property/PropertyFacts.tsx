/*
 * Shows a home's facts, amenities and description in one card, each part just when it has
 * something to show. The lists come ready from `factsOfHome` and `amenitiesOfHome`, so this code
 * decides only on layout and on what to leave out. While details are still loading, grey bars
 * stand below whatever is known already.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { wordOf, type Listing } from '@tavreno/common/domain/listings/listingFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { amenitiesOfHome, factsOfHome } from './factsOfHome';

/**
 * Counted in characters, not in drawn lines: a text of 240 is shown whole, one of 241 is cut to
 * five lines and gets the button.
 */
const LONG = 240;

const Description = ({ text }: { text: string }) => {
  // Kept here and not in the card, so opening the text redraws the description alone.
  const [isOpen, setOpen] = useState(false);
  const isLong = text.length > LONG;
  return (
    <View style={styles.description}>
      <RoleText numberOfLines={isLong && !isOpen ? 5 : undefined}>{text}</RoleText>
      {isLong && (
        <PressArea hitSlop={10} onPress={() => setOpen(!isOpen)}>
          <RoleText tone="accent">{isOpen ? 'Read less' : 'Read more'}</RoleText>
        </PressArea>
      )}
    </View>
  );
};

/** What a home is like. */
export const PropertyFacts = ({ home, isLoading }: { home: Listing; isLoading: boolean }) => {
  const { inset } = useRoles();
  const facts = factsOfHome(home);
  const amenities = amenitiesOfHome(home);
  const description = wordOf(home.description).trim();
  // An empty card is dropped once loading has ended. During loading it stays, since it holds the
  // grey bars.
  if (!facts.length && !amenities.length && !description && !isLoading) return null;
  return (
    <Card style={styles.card} testID="propertyFacts" title="About this home">
      <View style={styles.facts}>
        {facts.map(([label, value]) => (
          <View key={label} style={styles.fact}>
            <RoleText kind="note" tone="quiet">
              {label}
            </RoleText>
            <RoleText>{value}</RoleText>
          </View>
        ))}
      </View>
      {amenities.length > 0 && (
        <View style={styles.amenities}>
          {amenities.map((name) => (
            <View key={name} style={[styles.amenity, { backgroundColor: inset }]}>
              <RoleText kind="note">{name}</RoleText>
            </View>
          ))}
        </View>
      )}
      {description !== '' && <Description text={description} />}
      {isLoading && (
        <Stub style={styles.description}>
          <StubBlock height={14} width="90%" />
          <StubBlock height={14} width="60%" />
        </Stub>
      )}
    </Card>
  );
};

/**
 * Two facts of 50% fill a line exactly. The space between them is padding inside `fact`, because a
 * column gap would push the second one onto the next line.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 0 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  fact: { width: '50%', gap: 2, paddingRight: 12 },
  amenities: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 16 },
  amenity: { paddingHorizontal: 10, paddingVertical: 6, borderRadius: 14 },
  description: { gap: 6, marginTop: 16 },
});
