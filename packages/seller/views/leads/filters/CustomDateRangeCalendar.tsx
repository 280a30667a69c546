/*
 * Lets the user pick a span of days by pressing its first and last day, then hands it on as
 * timestamps. The two days live in local state until confirm, which closes the panel and calls
 * setDateObj; a panel closed without it changes nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { parseDateForDtMonYrNotComma as formatDay } from '@tavreno/common/shared/dates/formatDate';
import { instant } from '@tavreno/common/shared/dates/instant';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { DatePicker } from '@tavreno/common/ui/datePicker/DatePicker';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { DateSpan } from '../../listings/ListingFilters';
import { hideModal } from '../../shared/modalBox';

interface CustomDateRangeCalendarProps {
  /** What the chosen days are called in the filter. */
  selectedTimePeriodTag: readonly string[];
  setDateObj: (span: DateSpan) => void;
  /** Today is the last day that can be chosen. */
  isMaxDateAllowed?: boolean;
  /** What it begins with. */
  selected?: DateSpan;
}

/** Chooses some days in a row, in the one bottom panel: a press on the first, and one on the last. */
export const CustomDateRangeCalendar = ({
  selectedTimePeriodTag,
  setDateObj,
  isMaxDateAllowed = true,
  selected: { startDate, endDate } = {},
}: CustomDateRangeCalendarProps) => {
  // The selected span is read on the first render alone; later changes to that prop don't move the
  // choice.
  const [from, setFrom] = useState(startDate === undefined ? undefined : new Date(startDate));
  const [to, setTo] = useState(endDate === undefined ? undefined : new Date(endDate));
  // Held in state so that the last allowed day stays the same object between renders.
  const [today] = useState(() => new Date());

  // With the 10th chosen, a press on the 14th ends the span and one on the 10th makes it a single
  // day. A press on the 8th, or on any day once both ends are set, starts anew.
  const choose = (day: Date): void => {
    if (from && !to && !instant(day).isBefore(from, 'day')) return setTo(day);
    setFrom(day);
    setTo(undefined);
  };
  // Widens the span to whole days, so the last day counts in full. With no last day chosen, the
  // first serves as both ends.
  const confirm = (): void => {
    if (!from) return;
    hideModal();
    setDateObj({
      type: selectedTimePeriodTag,
      startDate: instant(from).startOf('day').valueOf(),
      endDate: instant(to ?? from)
        .endOf('day')
        .valueOf(),
    });
  };

  // The ellipsis shows that a last day may still follow, though the button already works with one.
  const hint = from
    ? `${formatDay(from)} to ${to ? formatDay(to) : '…'}`
    : 'Choose the first and the last day';
  return (
    <View style={styles.calendar} testID="spanCalendar">
      <RoleText accessibilityLiveRegion="polite" kind="heading">
        {hint}
      </RoleText>
      <DatePicker
        color={ROLES.light.text}
        maximumDate={isMaxDateAllowed ? today : undefined}
        onChange={choose}
        span={from ? { from, to: to ?? from } : null}
        value={to ?? from ?? today}
      />
      <PrimaryButton disabled={!from} onPress={confirm} testID="confirmSpan" title="Choose these days" />
    </View>
  );
};

const styles = StyleSheet.create({ calendar: { rowGap: 12, padding: 16, paddingTop: 24 } });
