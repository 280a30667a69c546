/*
 * Edits one filter in a modal on a local draft, which the parent doesn't see until Apply passes it
 * to `onApply`. A press on a checkbox goes straight to `choose`, which swaps one entry of the
 * draft through `withChoice`. A date takes a detour: the press stores the item as `openedDate`,
 * that opens the calendar, and the picked day comes back through the same `choose`. Closing the
 * panel calls `onClose` without handing over the draft.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getDDMMYYYYDate } from '@tavreno/common/shared/dates/formatDate';
import type { OptionalTime } from '@tavreno/common/shared/dates/instant';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { CloseArea } from '@tavreno/common/ui/sheets/CloseArea';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { FILTER_TYPES, type SubFilter, type TransactionFilter } from '../filtersData';
import { mtpScreenTestId } from '../mtpScreenTestId';
import { MTPStrings } from '../MTPStrings';
import { getFilterSummary, withChoice } from './filterSummary';
import { TransactionDatePicker } from './TransactionDatePicker';

interface SubFilterOptionProps {
  item: SubFilter;
  /**
   * `value` is the new state asked for, not the present one.
   */
  onPress: (item: SubFilter, value: boolean) => void;
  onPressDate: (item: SubFilter) => void;
}

const SubFilterOption = ({ item, onPress, onPressDate }: SubFilterOptionProps) => {
  const { name, value } = item;
  // Whatever isn't a date is a checkbox that toggles on its own: choosing one leaves the others as
  // they are, so several can be chosen. An unset value of null, false or undefined counts as
  // unchecked, and the press then sends true.
  if (item.type !== FILTER_TYPES.DATE)
    return (
      <PressArea
        accessibilityRole="checkbox"
        accessibilityState={{ checked: Boolean(value) }}
        onPress={() => onPress(item, !value)}
        style={[styles.option, Boolean(value) && styles.chosen]}
        testID={name}
      >
        <RoleText tone={value ? 'text' : 'quiet'}>{name}</RoleText>
      </PressArea>
    );
  // The cast is needed because a sub-filter's value may also be a boolean; the type check above
  // has already singled out the dates. The placeholder stands in whenever the formatter returns an
  // empty text.
  return (
    <View style={styles.date}>
      <RoleText kind="note" testID={name} tone="quiet">
        {name}
      </RoleText>
      <PressArea
        accessibilityLabel={`Choose the ${name.toLowerCase()}`}
        onPress={() => onPressDate(item)}
        style={styles.option}
        testID={mtpScreenTestId.picker(name)}
      >
        <CalendarDays color={COLORS.white} size={16} />
        <RoleText tone={value ? 'text' : 'quiet'}>
          {getDDMMYYYYDate(value as OptionalTime) || MTPStrings.DATE_PLACEHOLDER}
        </RoleText>
      </PressArea>
    </View>
  );
};

interface FilterPanelProps {
  filter: TransactionFilter;
  onApply: (filter: TransactionFilter) => void;
  onClose: () => void;
}

/** The choices of one filter. They count once they are applied. */
export const FilterPanel = ({ filter, onApply, onClose }: FilterPanelProps) => {
  const { top } = useSafeAreaInsets();
  // The prop is read on the first render alone. A different `filter` passed while the panel stays
  // mounted wouldn't reach the draft, so another filter needs a new mount.
  const [draft, setDraft] = useState(filter);
  // Serves both as the sign that the calendar is open and as the record of which end of the range
  // the picked day belongs to.
  const [openedDate, setOpenedDate] = useState<SubFilter>();
  // This reset is what lets the same date be opened twice. After a cancel the item is still the
  // same object, so setting it again without going through undefined would change no state, and
  // the picker's effect wouldn't run.
  const closeCalendar = (): void => setOpenedDate(undefined);
  // The updater form builds on the latest draft, so two choices made before the next render are
  // both kept.
  const choose = (item: SubFilter, value: SubFilter['value']): void =>
    setDraft((before) => withChoice(before, item, value));
  // The calendar gets the draft's dates, not the applied ones, so its limits follow a start or end
  // picked a moment ago. Apply turns quiet when nothing is chosen but still works: applying an
  // empty draft is how unticked choices are given up.
  return (
    <ModalWindow animationType="fade" onClose={onClose} statusBarTranslucent transparent>
      <DarkLook value>
        <View style={styles.screen}>
          <CloseArea onPress={onClose} />
          <View aria-modal role="dialog" style={[styles.panel, { marginTop: top + 100 }]}>
            <View style={styles.options}>
              {Object.values(draft.subFilters ?? {}).map((item) => (
                <SubFilterOption key={item.id} item={item} onPress={choose} onPressDate={setOpenedDate} />
              ))}
            </View>
            <PressArea
              hitSlop={12}
              onPress={() => onApply(draft)}
              style={styles.apply}
              testID={mtpScreenTestId.filterApplyButton}
            >
              <RoleText kind="heading" tone={getFilterSummary(draft) ? 'accent' : 'quiet'}>
                {MTPStrings.apply}
              </RoleText>
            </PressArea>
          </View>
        </View>
        <TransactionDatePicker
          onCancel={closeCalendar}
          onChangeDate={(date) => {
            // The day is stored as milliseconds, not as a `Date`. `dateOf` in the picker turns it
            // back when the calendar is opened again.
            if (openedDate) choose(openedDate, date.valueOf());
            closeCalendar();
          }}
          openedDate={openedDate}
          subFilters={draft.subFilters ?? {}}
        />
      </DarkLook>
    </ModalWindow>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: VELTO_COLORS.black54 },
  panel: {
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: VELTO_COLORS.black2,
    boxShadow: '0px 8px 24px rgba(0, 0, 0, 0.5)',
  },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: VELTO_COLORS.grey37,
    borderRadius: 10,
  },
  chosen: { borderColor: COLORS.purple10, backgroundColor: VELTO_COLORS.darkPurple_3d },
  date: { flexGrow: 1, gap: 6 },
  apply: { alignSelf: 'flex-end', marginTop: 16, paddingHorizontal: 4 },
});
