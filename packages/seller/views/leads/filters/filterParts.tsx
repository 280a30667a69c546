/*
 * Holds the building blocks that filter sections are made of. FilterSection gives the title and
 * spacing, and the others put their content into it: tags of which several can be chosen, tags of
 * which at most one can, or removable chips with a button that leads to a longer list. None of
 * them keeps state; the choice comes in through props and changes go out through callbacks.
 */
import Plus from 'lucide-react-native/icons/plus';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chip } from '@tavreno/common/ui/choices/Chip';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { FilterTagGroup } from '../../shared/FilterTagGroup';
import { RemovableChip } from '../../shared/RemovableChip';
import type { FilterPick } from '../../shared/SearchSelectList';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

export const FilterSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <RoleText kind="button">{title}</RoleText>
    {children}
  </View>
);

interface TagSectionProps<Tag> {
  title: string;
  tags: readonly Tag[];
  /**
   * What is displayed for the tags, while selected and onChange work with the tags themselves.
   */
  texts: readonly string[];
  selected: readonly Tag[];
  /**
   * Gets the whole new choice, not just the tag that was pressed.
   */
  onChange: (tags: Tag[]) => void;
}

/** Some of a few. */
export const TagSection = <Tag extends string | number>({
  title,
  tags,
  texts,
  selected,
  onChange,
}: TagSectionProps<Tag>) => (
  <FilterSection title={title}>
    <FilterTagGroup displayTags={texts} selectedTags={selected} setSelectedTags={onChange} tags={tags} />
  </FilterSection>
);

interface OneTagSectionProps<Tag> {
  title: string;
  tags: readonly Tag[];
  texts: readonly string[];
  /**
   * Null and undefined both mean that nothing is chosen. The check is against null alone, so false
   * and 0 still count as chosen tags.
   */
  selected: Tag | null | undefined;
  /**
   * Gets null when the choice is taken back. With 2 selected, a press on 2 gives null and a press
   * on 3 gives 3; an empty list from the tag group gives null as well.
   */
  onChange: (tag: Tag | null) => void;
}

/** One of a few, or none: pressed again it gives way. */
export const OneTagSection = <Tag extends string | number | boolean>({
  title,
  tags,
  texts,
  selected = null,
  onChange,
}: OneTagSectionProps<Tag>) => (
  <FilterSection title={title}>
    <FilterTagGroup
      displayTags={texts}
      selectedTags={selected === null ? [] : [selected]}
      setSelectedTags={([tag = null]) => onChange(tag === selected ? null : tag)}
      tagType={SELLER_CONSTANTS.TAG_TYPE_RADIO}
      tags={tags}
    />
  </FilterSection>
);

interface PickedSectionProps {
  title: string;
  /**
   * Shown in the order given. The id is the key of the chip and what onRemove receives, so it has
   * to be unique within the list.
   */
  picked: readonly FilterPick[];
  onRemove: (id: string) => void;
  addText: string;
  /**
   * Called by the chip that comes after the picked ones and is there even when nothing is picked.
   */
  onAdd: () => void;
  testID: string;
}

/** What was chosen from a longer list, and the way there. */
export const PickedSection = ({ title, picked, onRemove, addText, onAdd, testID }: PickedSectionProps) => (
  <FilterSection title={title}>
    <View style={styles.picked}>
      {picked.map(({ id, name }) => (
        <RemovableChip key={id} label={name} onRemove={() => onRemove(id)} />
      ))}
      <Chip
        icon={<Plus color={ROLES.light.text} size={16} />}
        label={addText}
        onPress={onAdd}
        testID={testID}
      />
    </View>
  </FilterSection>
);

const styles = StyleSheet.create({
  section: { rowGap: 12 },
  picked: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
});
