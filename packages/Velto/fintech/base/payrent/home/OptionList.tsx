/*
 * Lays out categories as titled sections, each a wrapping grid of tiles. For each section
 * getSectionOptionData gives the items to draw, which can include one that stands for hidden
 * categories, and isExpand decides which kind of tile an item gets. Nothing is kept here: a chosen
 * category and a wish to expand both go to the parent, which passes new props back.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { getSectionOptionData, type ExpandItem } from '../categories/categoryOptions';
import type { PocPaymentFlow } from '../state/pocPaymentFlows';
import type { CategoryOption } from '../state/pocTypes';
import type { CategorySection } from './categorySections';
import { OptionListExpandTile } from './OptionListExpandTile';
import { OptionTile, TILE_GAP } from './OptionTile';
import { optionListTestIds } from './paymentOptionTestIds';

/**
 * The line beside the label takes whatever width is left, and a missing label still leaves the
 * line in place.
 */
export const SectionTitle = ({ label, testID }: { label?: string; testID?: string }) => {
  const { line } = useRoles();
  return (
    <View style={styles.header} testID={testID}>
      <RoleText kind="heading" style={styles.label} tone="quiet">
        {label ?? ''}
      </RoleText>
      <View style={[styles.rule, { backgroundColor: line }]} />
    </View>
  );
};

interface OptionListProps {
  sections: readonly CategorySection[];
  /** In the onboarding a long section shows its first categories only. */
  flow: PocPaymentFlow;
  /**
   * Compared by id, so another object for the same category still counts as chosen. With null or
   * undefined no tile is lit.
   */
  selected?: CategoryOption | null;
  onPress: (option: CategoryOption) => void;
  /** Shows all categories of a section that is too long. */
  onExpandPress: (sectionId: string | number) => void;
}

/**
 * The type of the id is the only mark: 7 is a category, 'more' is an expand item. A category given
 * a string id would be drawn as the wrong tile.
 */
const isExpand = (item: CategoryOption | ExpandItem): item is ExpandItem => typeof item.id === 'string';

/** What can be paid, section by section. */
export const OptionList = ({ sections, flow, selected, onPress, onExpandPress }: OptionListProps) => (
  <View style={styles.list} testID={optionListTestIds.OPTION_LIST}>
    {sections.map(({ id: sectionId, label, options }) => (
      <View key={sectionId} style={styles.section}>
        <SectionTitle label={label} testID={optionListTestIds.SECTION_HEADER} />
        <View style={styles.grid} testID={optionListTestIds.SECTION_CONTENT}>
          {getSectionOptionData(options, false, sectionId, flow, selected).map((item) =>
            isExpand(item) ? (
              <OptionListExpandTile key={item.id} item={item} onExpandPress={onExpandPress} />
            ) : (
              <OptionTile
                key={item.id}
                isSelected={item.id === selected?.id}
                onPress={() => onPress(item)}
                option={item}
                testID={optionListTestIds.OPTION_LIST_ITEM(item.id)}
              />
            ),
          )}
        </View>
      </View>
    ))}
  </View>
);

/**
 * The grid must use the gap that TILE_WIDTH was worked out with. A wider one would push the third
 * tile onto the next row.
 */
const styles = StyleSheet.create({
  list: { gap: 24 },
  section: { gap: 14 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { fontSize: 14, lineHeight: 20 },
  rule: { flex: 1, height: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: TILE_GAP },
});
