import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { FilterTagGroup, type FilterTagGroupProps } from './FilterTagGroup';

interface Option {
  readonly id: string | number;
  readonly label: string;
}

interface FilterChipSectionProps<One extends Option> extends Pick<
  FilterTagGroupProps<One>,
  'displayTags' | 'setSelectedTags' | 'tagType'
> {
  title?: string;
  value?: readonly One[];
  selectedValue?: readonly One[];
  /** One can be chosen, and the title says so by a mark. */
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
    <View style={styles.head}>
      <RoleText kind="button">{title}</RoleText>
      {radioButton && selectedValue.length > 0 && <CircleCheck color={ROLES.light.accent} size={16} />}
    </View>
    <FilterTagGroup
      displayTags={displayTags}
      scrollViewEnabled
      selectedTagStyle={styles.selected}
      selectedTags={selectedValue}
      selectedTextColor={ROLES.light.accent}
      selectedTextSize={12}
      setSelectedTags={setSelectedTags}
      tags={value}
      tagType={tagType}
      unselectedTagStyle={styles.chip}
      unselectedTextSize={12}
    />
  </View>
);

const chip = { minHeight: 40, borderRadius: 8 } as const;
const styles = StyleSheet.create({
  section: { rowGap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  chip,
  selected: { ...chip, backgroundColor: ROLES.light.tint },
});
