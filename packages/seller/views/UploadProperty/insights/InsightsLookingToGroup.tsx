/*
 * Shows a titled row of equally wide tiles of which one can be chosen, with an error beneath. The
 * choice belongs to the caller: a press reports the id, and the tile lights up once that id comes
 * back as `service`.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SelectableTile } from '../../shared/SelectableTile';

interface InsightsLookingToGroupProps {
  title: string;
  /**
   * Ids have to be unique, as they serve as React keys, as testIDs such as "insights_rent" and as
   * the value compared with `service`.
   */
  serviceList?: readonly { id: string; title?: string }[];
  /** The chosen one. */
  service?: string;
  onPress: (id: string) => void;
  /**
   * Empty means no error, and then no line is drawn and no space is taken.
   */
  error?: string;
}

/** What an owner wants to do with their property. */
export const InsightsLookingToGroup = ({
  title,
  serviceList = [],
  service = '',
  onPress,
  error = '',
}: InsightsLookingToGroupProps) => (
  <View>
    <RoleText style={styles.title}>{title}</RoleText>
    <View accessibilityRole="radiogroup" aria-label={title} style={styles.row}>
      {serviceList.map(({ id, title: name = '' }) => (
        <SelectableTile
          key={id}
          focused={id === service}
          onPress={() => onPress(id)}
          style={{ container: styles.tile }}
          testID={`insights_${id}`}
          title={name}
          titlesWidth={1}
        />
      ))}
    </View>
    {error !== '' && (
      <RoleText accessibilityRole="alert" kind="note" style={styles.error} tone="danger">
        {error}
      </RoleText>
    )}
  </View>
);

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  row: { flexDirection: 'row', columnGap: 10 },
  tile: { flex: 1 },
  error: { marginTop: 6 },
});
