/*
 * Offers the property categories as a row of equally wide tiles that act as a radio group. The
 * chosen one is matched by its id, while a press is passed on by position.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SelectableTile } from '../../shared/SelectableTile';
import { preInfo } from './landingTexts';
import { propertyCategoryInfo } from './preLoginTables';

interface PropertyCategoryRowProps {
  /**
   * Left out, it becomes an empty string.
   */
  category?: string;
  /**
   * Takes a position in propertyCategoryInfo, so whoever handles it must look the id up in that
   * same table.
   */
  propertyCatSet: (index: number) => void;
}

/** Somebody lives there, or works. */
export const PropertyCategoryRow = ({ category = '', propertyCatSet }: PropertyCategoryRowProps) => (
  <View>
    <RoleText style={styles.title}>{preInfo.pType}</RoleText>
    <View accessibilityRole="radiogroup" aria-label={preInfo.pType} style={styles.row}>
      {propertyCategoryInfo.map(({ id, title }, index) => (
        <SelectableTile
          key={id}
          focused={id === category}
          index={index}
          onPress={propertyCatSet}
          style={{ container: styles.tile }}
          testID={`category_${id}`}
          title={title}
          titlesWidth={1}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  row: { flexDirection: 'row', columnGap: 10 },
  tile: { flex: 1 },
});
