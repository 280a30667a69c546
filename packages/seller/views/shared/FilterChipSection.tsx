/*
 * Puts a title above a row of small chips and leaves the choosing to FilterTagGroup. Options are
 * objects with a label: the labels become the words of the chips, while the whole objects are what
 * is compared and handed back as chosen. COMPACT_TAGS holds the look and is exported, so that
 * other groups of tags can share it. The section has no state, so its parent has to pass the new
 * selection back in.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { FilterTagGroup, type FilterTagGroupProps } from './FilterTagGroup';

/**
 * The group compares options by their whole content, not by `id`: one whose label has changed
 * since it was chosen no longer counts as the same.
 */
interface Option {
  readonly id: string | number;
  readonly label: string;
}

interface FilterChipSectionProps<One extends Option> extends Pick<
  FilterTagGroupProps<One>,
  'displayTags' | 'setSelectedTags' | 'tagType'
> {
  title?: string;
  /**
   * If `displayTags` is given too, it has to follow the order of these options, since words and
   * options are matched by their place.
   */
  value?: readonly One[];
  selectedValue?: readonly One[];
  /** Each chip has a circle that is ticked or empty. */
  radioButton?: boolean;
}

/** Options of a filter under their title. */
export const FilterChipSection = <One extends Option>({
  title = '',
  value = [],
  displayTags = value.map(({ label }) => label),
  selectedValue = [],
  setSelectedTags,
  tagType,
  radioButton = false,
}: FilterChipSectionProps<One>) => (
  <View style={styles.section}>
    <RoleText kind="button">{title}</RoleText>
    <FilterTagGroup
      {...COMPACT_TAGS}
      addIcon={radioButton}
      displayTags={displayTags}
      selectedTags={selectedValue}
      setSelectedTags={setSelectedTags}
      tagType={tagType}
      tags={value}
    />
  </View>
);

/**
 * The group applies either the selected or the unselected style, so both need these measures.
 * Otherwise a chip would change its size when it is pressed.
 */
const chip = { minHeight: 40, borderRadius: 8 } as const;
/**
 * Has to stand above COMPACT_TAGS, which reads it while the module loads. The component may stand
 * above both, because it reads them only when it renders.
 */
const styles = StyleSheet.create({
  section: { rowGap: 12 },
  chip,
  selected: { ...chip, backgroundColor: ROLES.light.tint },
});

/** The look of small tags in one row, for a page with many sections. */
export const COMPACT_TAGS = {
  scrollViewEnabled: true,
  selectedTagStyle: styles.selected,
  selectedTextColor: ROLES.light.accent,
  selectedTextSize: 12,
  textWeight: '400',
  unselectedTagStyle: styles.chip,
  unselectedTextSize: 12,
} as const;
