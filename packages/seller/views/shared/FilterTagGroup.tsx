/*
 * Draws options as chips and works out the new selection when one is pressed. The parent owns the
 * selection: a press runs `pressTag` on the current props and passes the whole result to
 * `setSelectedTags`, and the chips change once that comes back as `selectedTags`. Tags are
 * compared by content, because objects may be loaded again between two renders. The chips either
 * wrap onto several lines or stand in one row that scrolls, where `useTagInSight` is given the
 * place of the first selected tag.
 */
import CircleIcon from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { ScrollView, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';
import { useTagInSight } from './useTagInSight';

const { TAG_TYPE_CHECKBOX, TAG_TYPE_RADIO, LISTING_FILTER_REPORTED } = SELLER_CONSTANTS;

export interface FilterTagGroupProps<Tag> {
  /**
   * Tags may be plain values or objects. Objects have to survive JSON.stringify, because that is
   * how they are compared.
   */
  tags?: readonly Tag[];
  /** What each of them says. */
  displayTags?: readonly string[];
  selectedTags?: readonly Tag[];
  /**
   * Gets the complete next selection, not just the pressed tag. Left out, presses change nothing.
   */
  setSelectedTags?: (tags: Tag[]) => void;
  tagType?: typeof TAG_TYPE_CHECKBOX | typeof TAG_TYPE_RADIO;
  /**
   * When false, the chips can't be pressed, and a screen reader meets them as text rather than as
   * radios or checkboxes.
   */
  isEditable?: boolean;
  /** In one row that scrolls, else in as many as they need. */
  scrollViewEnabled?: boolean;
  /**
   * Without it no icon is drawn, not even one given as `selectedIcon` or `unselectedIcon`.
   */
  addIcon?: boolean;
  /** In place of a ticked and an empty circle. */
  selectedIcon?: KitImageSource;
  unselectedIcon?: KitImageSource;
  tagsViewStyle?: StyleProp<ViewStyle>;
  selectedTagStyle?: StyleProp<ViewStyle>;
  unselectedTagStyle?: StyleProp<ViewStyle>;
  selectedTextColor?: string;
  unselectedTextColor?: string;
  selectedTextSize?: number;
  unselectedTextSize?: number;
  /**
   * Left out, the chips keep the medium font; given, it picks a font through FONTS.
   */
  textWeight?: TextStyle['fontWeight'];
}

/** Options that are read anew are the same ones as long as they say the same. */
const isSame = (one: unknown, other: unknown): boolean =>
  one === other || (typeof one === 'object' && JSON.stringify(one) === JSON.stringify(other));

/**
 * The order of keys counts for objects: { id: 1, label: 'A' } and { label: 'A', id: 1 } are
 * different here. Each check may serialise many objects, which suits short lists.
 */
export const isAmong = <Tag,>(tags: readonly Tag[], tag: Tag): boolean =>
  tags.some((one) => isSame(one, tag));

/** What is chosen after a press on a tag. */
export const pressTag = <Tag,>(
  tag: Tag,
  { tags, selected, isRadio }: { tags: readonly Tag[]; selected: readonly Tag[]; isRadio: boolean },
): Tag[] => {
  // Choices that are no longer offered are dropped at the next press, not before. With A, B and C
  // on offer and 'gone' and A selected, a press on B keeps A and gives [A, B].
  const kept = selected.filter((one) => isAmong(tags, one));
  // Expects at most one earlier choice, which `slice(1)` takes away: [A] and a press on B give
  // [B]. A press on A gives [A] again, so a radio can't be cleared by pressing it.
  if (isRadio) return [...kept.slice(1), tag];
  // A new choice goes to the end, so the result follows the order of the presses and not that of
  // the tags. With [A, B] selected, a press on A leaves [B], and another gives [B, A].
  const next = isAmong(kept, tag) ? kept.filter((one) => !isSame(one, tag)) : [...kept, tag];
  // What was reported is looked at alone.
  return selected.some((one) => one === LISTING_FILTER_REPORTED)
    ? next.filter((one) => one !== LISTING_FILTER_REPORTED)
    : next;
};

/** Chips, of which some or one are chosen. */
export const FilterTagGroup = <Tag,>({
  tags = [],
  displayTags = [],
  selectedTags = [],
  setSelectedTags,
  tagType = TAG_TYPE_CHECKBOX,
  isEditable = true,
  scrollViewEnabled = false,
  addIcon = false,
  selectedIcon,
  unselectedIcon,
  tagsViewStyle,
  selectedTagStyle,
  unselectedTagStyle,
  selectedTextColor = COLORS.white,
  unselectedTextColor = ROLES.light.text,
  selectedTextSize = 14,
  unselectedTextSize = 14,
  textWeight,
}: FilterTagGroupProps<Tag>) => {
  const isRadio = tagType === TAG_TYPE_RADIO;
  const choiceRole = isRadio ? 'radio' : 'checkbox';
  // The index is -1 when nothing is selected. The hook runs for wrapped chips too, since hooks
  // can't be skipped, but its results are used only by the row that scrolls.
  const { scroller, rowProps, placeTag } = useTagInSight(tags.findIndex((tag) => isAmong(selectedTags, tag)));
  // Each state is decided by itself: with only `selectedIcon` given, unselected chips still get
  // the empty circle. A circle takes the colour of the text, while an image is shown in its own
  // colours.
  const renderIcon = (isSelected: boolean, color: string) => {
    const icon = isSelected ? selectedIcon : unselectedIcon;
    if (icon !== undefined) return <KitImage source={icon} style={styles.icon} />;
    const Circle = isSelected ? CircleCheck : CircleIcon;
    return <Circle color={color} size={16} />;
  };
  const chips = tags.map((tag, index) => {
    const isSelected = isAmong(selectedTags, tag);
    // Words are matched to tags by their place; a tag without words becomes a chip without text.
    const text = displayTags[index] ?? '';
    // Objects go by their words in the key and the test ID, since String would turn each into
    // '[object Object]'. The index keeps the keys of two equal tags apart, though not their test
    // IDs. The caller's styles come last in the list, so that they win over the group's own.
    return (
      <PressArea
        key={`${index}_${typeof tag === 'object' ? text : String(tag)}`}
        accessibilityRole={isEditable ? choiceRole : 'text'}
        accessibilityState={isEditable ? { checked: isSelected } : undefined}
        disabled={!isEditable}
        onLayout={scrollViewEnabled ? placeTag(index) : undefined}
        onPress={() => setSelectedTags?.(pressTag(tag, { tags, selected: selectedTags, isRadio }))}
        style={[
          styles.chip,
          isSelected ? styles.selected : styles.unselected,
          isSelected ? selectedTagStyle : unselectedTagStyle,
        ]}
        testID={`tag_${typeof tag === 'object' ? text : String(tag)}`}
      >
        {addIcon && renderIcon(isSelected, isSelected ? selectedTextColor : unselectedTextColor)}
        <BaseText
          look={[
            styles.text,
            textWeight !== undefined && FONTS.getFontStyle(String(textWeight)),
            isSelected
              ? { color: selectedTextColor, fontSize: selectedTextSize }
              : { color: unselectedTextColor, fontSize: unselectedTextSize },
          ]}
        >
          {text}
        </BaseText>
      </PressArea>
    );
  });
  // Wrapped chips need no scroller, so their layout isn't measured either.
  if (!scrollViewEnabled) return <View style={[styles.wrapped, tagsViewStyle]}>{chips}</View>;
  // `rowProps` comes first, so the props written out below win where both set the same one. Taps
  // are 'handled' so that a chip reacts to the first tap while the keyboard is open, instead of
  // the tap just closing it.
  return (
    <ScrollView
      {...rowProps}
      ref={scroller}
      bounces={false}
      contentContainerStyle={[styles.row, tagsViewStyle]}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
    >
      {chips}
    </ScrollView>
  );
};

/**
 * A ScrollView grows to fill its parent by default; `flexGrow: 0` keeps the row as high as its
 * chips. Both states have a border of the same width, so a press moves nothing, and `icon` is as
 * large as the drawn circles.
 */
const styles = StyleSheet.create({
  scroller: { flexGrow: 0 },
  row: { columnGap: 10 },
  wrapped: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 14 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
    minHeight: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
  },
  selected: { borderColor: ROLES.light.accent, backgroundColor: ROLES.light.accent },
  unselected: { borderColor: ROLES.light.line, backgroundColor: ROLES.light.card },
  icon: { width: 16, height: 16 },
  text: { fontFamily: FONTS.appFontMedium, lineHeight: 16 },
});
