/*
 * Draws a title and, below it, a button for adding next to a strip of removable chips that scrolls
 * sideways. It keeps no state of its own: presses go to the caller, and the chips change only when
 * new data comes in.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { RemovableChip } from '../../shared/RemovableChip';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

/**
 * Either name may label a chip, and localityName wins when both are there. An item with only a
 * name of "Lake View" shows "Lake View".
 */
interface Chosen {
  readonly localityName?: string;
  readonly name?: string;
}

/**
 * Generic, so that onRemoveClick hands back the very item from data with its full type, not just
 * the two names.
 */
interface AddMoreChipRowProps<Item> {
  title: string;
  data: readonly Item[];
  onItemClick: () => void;
  onRemoveClick: (item: Item) => void;
  testID: string;
}

/** What was chosen from a longer list, beside the way there. */
export const AddMoreChipRow = <Item extends Chosen>({
  title,
  data,
  onItemClick,
  onRemoveClick,
  testID,
}: AddMoreChipRowProps<Item>) => (
  <View style={styles.section}>
    <RoleText kind="button">{title}</RoleText>
    <View style={styles.row}>
      <PressArea
        accessibilityLabel={`${SELLER_CONSTANTS.ADD_MORE}: ${title}`}
        hitSlop={6}
        onPress={onItemClick}
        style={styles.button}
        testID={testID}
      >
        <RoleText style={styles.buttonText}>{SELLER_CONSTANTS.ADD_MORE}</RoleText>
      </PressArea>
      <ScrollView
        contentContainerStyle={styles.chips}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.scroller}
      >
        {data.map((item, index) => (
          <RemovableChip
            key={index}
            label={item.localityName ?? item.name ?? ''}
            onRemove={() => onRemoveClick(item)}
          />
        ))}
      </ScrollView>
    </View>
  </View>
);

/**
 * The scroller takes the width that the button leaves, so many chips scroll instead of pushing the
 * button away. The button is at least 32 high, and a hitSlop of 6 above and below makes 44 to
 * press.
 */
const styles = StyleSheet.create({
  section: { rowGap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  button: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: ROLES.light.accent,
  },
  buttonText: { color: ROLES.light.card },
  scroller: { flex: 1 },
  chips: { columnGap: 8 },
});
