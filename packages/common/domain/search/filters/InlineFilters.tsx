/*
 * Draws a row of filter chips and one bottom sheet that they share. A switch chip changes the
 * filters at once. Any other chip copies the filters into `draft` and opens the sheet, where the
 * field and the Clear button change only that draft. Apply closes the sheet and hands the draft to
 * `onChange`; closing it in another way leaves the caller's filters as they were.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '../../../ui/buttons/PressArea';
import { PrimaryButton } from '../../../ui/buttons/PrimaryButton';
import { ChipRow } from '../../../ui/choices/Chip';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';
import type { FilterParams } from '../FilterParams';
import { getFilterConfig } from '../getFilterConfig';
import { isDirectFilter, withPressed } from './directChips';
import { FilterField } from './FilterField';
import { inlineFiltersOf } from './filterRows';
import {
  chipText,
  chipTitle,
  fieldOf,
  isFilterApplied,
  withChange,
  withoutChip,
  type ChipFilter,
} from './inlineChips';

interface InlineFiltersProps {
  /** What is looked for. Their `serviceName`, `isFlatmates` and `isCommercial` say which chips there are. */
  filters: FilterParams;
  /** Told the new filters, once for each time that a person is done with one. */
  onChange: (filters: FilterParams) => void;
  /** Other chips than those of the service. */
  chips?: readonly ChipFilter[];
  /** Those that come into the row once somebody asks for more. Before, only what is chosen among them is there. */
  more?: readonly ChipFilter[];
  /** The room at both ends of the row. */
  inset?: number;
}

/**
 * One array for all renders, so the default of `more` keeps its identity.
 */
const NONE: readonly ChipFilter[] = [];

/** A row of filters over the homes. A press opens the filter in a sheet, or turns it over when it is a switch. */
export const InlineFilters = ({
  filters,
  onChange,
  chips = inlineFiltersOf(filters),
  more = NONE,
  inset,
}: InlineFiltersProps) => {
  // Only ever set to true, so the added chips stay for as long as the row is mounted.
  const [hasMore, setHasMore] = useState(false);
  const sheet = useRef<BottomModalHandle>(null);
  // The chip whose field fills the sheet. While it is undefined, the sheet has neither a field nor
  // a Clear button.
  const [opened, setOpened] = useState<ChipFilter>();
  // The starting value hardly matters, because `press` replaces it with the current filters before
  // the sheet is used. That also drops what was left from a sheet closed without Apply.
  const [draft, setDraft] = useState(filters);
  const { constants } = getFilterConfig(filters.serviceName, filters.isFlatmates);
  const field = opened && fieldOf(opened);

  const press = (chip: ChipFilter): void => {
    if (isDirectFilter(chip)) {
      onChange(withPressed(chip, filters));
      return;
    }
    // Draft and chip are set together with the opening, so the field starts from what is applied
    // now and not from the last draft.
    setDraft(filters);
    setOpened(chip);
    sheet.current?.openModal();
  };
  // The filters are told in the callback of `closeModal`, not beside it. `chosen` is fixed at the
  // press, so a later change of the draft can't alter what is sent.
  const apply = (chosen: FilterParams): void => sheet.current?.closeModal(false, () => onChange(chosen));

  // The chip reflects `filters`, not `draft`, so it stays the same while somebody tries things in
  // the sheet. Once applied, the label for a screen reader becomes title and text, because the
  // text alone may not say which filter it belongs to. A switch keeps its text and tells its state
  // as checked.
  const renderChip = (chip: ChipFilter) => {
    const isApplied = isFilterApplied(chip, filters, constants);
    const isSwitch = isDirectFilter(chip);
    const text = chipText(chip, filters, constants);
    const color = isApplied ? COLORS.purple : COLORS.black80;
    return (
      <PressArea
        key={chip}
        accessibilityLabel={isApplied && !isSwitch ? `${chipTitle(chip)}: ${text}` : text}
        accessibilityRole={isSwitch ? 'switch' : 'button'}
        accessibilityState={isSwitch ? { checked: isApplied } : undefined}
        activeOpacity={0.6}
        hitSlop={{ top: 5, bottom: 5 }}
        onPress={() => press(chip)}
        style={[styles.chip, isApplied && styles.applied]}
        testID={`inlineFilter_${chip}`}
      >
        <BaseText look={[styles.text, { color }]}>{text}</BaseText>
        {!isSwitch && <ChevronDown color={color} size={14} />}
      </PressArea>
    );
  };

  // There are two ways into the draft: `onApply` replaces it whole, while `onChange` brings one
  // change that `withChange` merges in.
  const renderField = () =>
    field ? (
      <FilterField
        constants={constants}
        filters={draft}
        isCommercial={filters.isCommercial}
        name={field}
        onApply={setDraft}
        onChange={(change) => setDraft(withChange(change, draft))}
      />
    ) : null;

  // Clear depends on the draft, so it appears as soon as something is chosen in the sheet and goes
  // once that is taken away. It still needs Apply to count. Sorting has no Clear.
  const renderButtons = () => (
    <View style={styles.buttons}>
      {opened && opened !== 'sort_key' && isFilterApplied(opened, draft, constants) && (
        <PressArea
          onPress={() => setDraft(withoutChip(opened, draft))}
          style={styles.clear}
          testID="inlineFilterClear"
        >
          <BaseText look={[styles.text, { color: COLORS.purple }]}>Clear</BaseText>
        </PressArea>
      )}
      <View style={styles.apply}>
        <PrimaryButton onPress={() => apply(draft)} testID="inlineFilterApply" title="Apply" />
      </View>
    </View>
  );

  // With five chips in `more` and one of them applied, the row first shows that one and the "More
  // filters" button. After the press it shows all five and no button.
  return (
    <>
      <ChipRow inset={inset}>
        {chips.map(renderChip)}
        {more.filter((chip) => hasMore || isFilterApplied(chip, filters, constants)).map(renderChip)}
        {more.length > 0 && !hasMore && (
          <PressArea
            activeOpacity={0.6}
            hitSlop={{ top: 5, bottom: 5 }}
            onPress={() => setHasMore(true)}
            style={styles.chip}
            testID="moreInlineFilters"
          >
            <SlidersHorizontal color={COLORS.purple} size={14} />
            <BaseText look={[styles.text, { color: COLORS.purple }]}>More filters</BaseText>
          </PressArea>
        )}
      </ChipRow>
      <BottomModal
        ref={sheet}
        content={renderField}
        handleSafeArea
        onClose={() => setOpened(undefined)}
        stickyFooter={renderButtons}
      />
    </>
  );
};

/**
 * The chip is 34 high, and the 5 of `hitSlop` above and below make 44 to touch.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 34,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 17,
    borderColor: COLORS.whiteGrey,
    backgroundColor: COLORS.white,
  },
  applied: { borderColor: COLORS.purple, backgroundColor: COLORS.purple3 },
  text: { fontFamily: FONTS.appFontMedium, fontSize: 13, lineHeight: 18 },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 24, paddingTop: 24, paddingBottom: 16 },
  clear: { height: 48, justifyContent: 'center', paddingHorizontal: 16 },
  apply: { flex: 1 },
});
