/*
 * Lets a seller pick a day and one of its open slots, then dispatches the time stamp of that slot,
 * or null to remove a planned call. The slots are worked out at each render from the day, and the
 * chosen one is looked up among them by its label. Both ways of submitting share one busy flag,
 * which is raised before the dispatch and lowered through onEnded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { instant } from '@tavreno/common/shared/dates/instant';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Chip, ChipRow } from '@tavreno/common/ui/choices/Chip';
import { DatePicker } from '@tavreno/common/ui/datePicker/DatePicker';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { getTimeSlotsForDate, type CalendarDate, type TimeSlot } from '../../leadDates';
import { submitFollowUpDate } from '../marks/leadMarkActions';
import { useWhileThere } from './useWhileThere';

interface FollowUpDatePickerProps {
  leadId: string;
  onClose: () => void;
  preSelectedDate: CalendarDate;
  isFollowUpApplied: boolean;
}

/**
 * The present goes in as seconds, the unit of the time stamps here, while Date.now() counts
 * milliseconds.
 */
const openSlots = (day: Date): TimeSlot[] =>
  getTimeSlotsForDate(day, Date.now() / 1000).filter(({ isValid }) => isValid);

/** Late in the evening the next day is the first. */
const firstDay = ({ date, isLessThanToday }: CalendarDate): Date => {
  // Time stamps are in seconds and Date wants milliseconds: 1700000000 becomes 1700000000000.
  const day = isLessThanToday ? new Date() : new Date(date.timeStamp * 1000);
  return openSlots(day).length ? day : instant(day).add(1, 'day').toDate();
};

/** Plans when a lead is to be called again: a day, and a quarter of an hour. */
export const FollowUpDatePicker = ({
  leadId,
  onClose,
  preSelectedDate,
  isFollowUpApplied,
}: FollowUpDatePickerProps) => {
  const dispatch = useSellerDispatch();
  const whileThere = useWhileThere();
  // Kept in state so that the picker gets the same Date as its minimum at each render.
  const [today] = useState(() => new Date());
  // Worked out on the first render alone. A preSelectedDate that arrives later does not move the
  // day the seller has since picked.
  const [day, setDay] = useState(() => firstDay(preSelectedDate));
  const [timeSlot, setTimeSlot] = useState(isFollowUpApplied ? preSelectedDate.timeSlot : undefined);
  const [isBusy, setBusy] = useState(false);
  const slots = openSlots(day);
  // Undefined if the day has no open slot with that label, which disables saving. If another day
  // offers the same label, the choice carries over and brings that day's own timeStamp.
  const chosen = slots.find(({ time }) => time === timeSlot);

  const submit = (date: number | null): void => {
    setBusy(true);
    dispatch(
      submitFollowUpDate({ leadId, date, onSuccess: whileThere(onClose), onEnded: () => setBusy(false) }),
    );
  };
  return (
    <View style={styles.content}>
      <DatePicker color={ROLES.light.text} minimumDate={today} onChange={setDay} value={day} />
      <ChipRow inset={0}>
        {slots.map(({ time }) => (
          <Chip
            key={time}
            isSelected={time === chosen?.time}
            label={time}
            onPress={() => setTimeSlot(time)}
            testID={`slot_${time}`}
          />
        ))}
      </ChipRow>
      <View style={styles.buttons}>
        {isFollowUpApplied && (
          <View style={styles.button}>
            <ActionButton
              containerStyle={styles.remove}
              disabled={isBusy}
              onPress={() => submit(null)}
              testID="removeFollowUp"
              title="Take it back"
              titleColor={ROLES.light.accent}
            />
          </View>
        )}
        <View style={styles.button}>
          <PrimaryButton
            disabled={!chosen}
            isBusy={isBusy}
            onPress={() => {
              // The button is disabled without a choice; the check also tells TypeScript that
              // chosen is there.
              if (chosen) submit(chosen.timeStamp);
            }}
            testID="saveFollowUp"
            title="Plan this call"
          />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 16 },
  buttons: { flexDirection: 'row', columnGap: 12 },
  button: { flex: 1 },
  remove: {
    height: 48,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
});
