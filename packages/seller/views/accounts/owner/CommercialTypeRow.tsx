/*
 * Draws the kinds of commercial property as a row of tiles that scrolls sideways, with a message
 * below when the choice is missing. The row keeps no state: the parent passes the chosen
 * `category` and hears of presses through `comPropTypeSet`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SelectableTile } from '../../shared/SelectableTile';
import { preInfo } from './landingTexts';
import { propertyTypesOptions } from './preLoginTables';

interface CommercialTypeRowProps {
  /** The number of the chosen kind. */
  category?: unknown;
  /**
   * Takes the place in `propertyTypesOptions`, counted from 0, whereas `category` is compared with
   * an option's `id`.
   */
  comPropTypeSet: (index: number) => void;
  error?: boolean;
}

/** What kind of commercial property it is. */
export const CommercialTypeRow = ({ category, comPropTypeSet, error = false }: CommercialTypeRowProps) => (
  <View>
    <RoleText>{preInfo.pType}</RoleText>
    <ScrollView
      contentContainerStyle={styles.row}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
    >
      {propertyTypesOptions.map(({ id, title, image }, index) => (
        <SelectableTile
          key={id}
          focused={id === category}
          imageUrl={image}
          index={index}
          onPress={comPropTypeSet}
          style={{ container: styles.tile }}
          testID={`commercialType_${id}`}
          title={title}
          titlesWidth={120}
        />
      ))}
    </ScrollView>
    {error && (
      <RoleText accessibilityRole="alert" kind="note" tone="danger">
        Choose the kind of property
      </RoleText>
    )}
  </View>
);

/**
 * The padding of 17 undoes the margin of -17 for the first tile, which lines up with the label
 * until the row is scrolled.
 */
const styles = StyleSheet.create({
  // To the edges of the card.
  scroller: { marginHorizontal: -17 },
  row: { columnGap: 10, paddingHorizontal: 17, paddingVertical: 8 },
  tile: { flexGrow: 0 },
});
