/*
 * Shows the first and the last day of a period, each in a box that opens a date picker, with at
 * most one line below them on what is odd about the days. Nothing is kept here: the period comes
 * in as `chosen`, and a picked day goes up through `onChange`, to come back with the next render.
 */
import { useRef } from 'react';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { StyleSheet, View } from 'react-native';
import { parseDateForDtMonYrNotComma as formatDay } from '@tavreno/common/shared/dates/formatDate';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { DatePickerModal, type DatePickerHandle } from '@tavreno/common/ui/datePicker/DatePickerModal';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { EXPORT } from './EXPORT';
import { hasInvalidDays, monthDiff, type ExportPeriod } from './exportPeriod';

interface DateFieldProps {
  caption: string;
  /**
   * Undefined until a day is picked.
   */
  day: Date | undefined;
  /**
   * Turns the caption red. Only the last day is ever marked, even though both days make up the
   * problem.
   */
  isWrong?: boolean;
  onChange: (day: Date) => void;
  testID: string;
}

/**
 * Without a day, the caption stands in the box as a hint; with one, it moves above the box. Until
 * then a space holds that line open, so the box doesn’t jump when a day is picked.
 */
const DateField = ({ caption, day, isWrong = false, onChange, testID }: DateFieldProps) => {
  const picker = useRef<DatePickerHandle>(null);
  return (
    <View style={styles.field}>
      <RoleText kind="note" tone={isWrong ? 'danger' : 'quiet'}>
        {day ? caption : ' '}
      </RoleText>
      <PressArea
        accessibilityLabel={day ? `${caption}: ${formatDay(day)}` : caption}
        onPress={() => picker.current?.show(day)}
        style={styles.box}
        testID={testID}
      >
        <RoleText kind={day ? 'body' : 'note'} style={styles.day} tone={day ? 'text' : 'quiet'}>
          {day ? formatDay(day) : caption}
        </RoleText>
        <CalendarDays color={ROLES.light.accent} size={18} />
      </PressArea>
      <DatePickerModal ref={picker} onDateSelect={onChange} resourceId={`${testID}Picker`} />
    </View>
  );
};

/**
 * In months, as `monthDiff` counts them: 6 brings no notice yet, 7 does.
 */
const LONG = 6;

/**
 * The order matters: days in the wrong order are told first, and length is looked at only after
 * that.
 */
const problemIn = (chosen: ExportPeriod): string | undefined => {
  if (hasInvalidDays(chosen)) return EXPORT.DURATION_INVALID_TEXT;
  return monthDiff(chosen) > LONG ? EXPORT.LONG_DURATION_TEXT : undefined;
};

interface DateFieldsProps {
  chosen: ExportPeriod;
  /**
   * Gets only the day that changed, so the receiver must merge it into the period to keep the
   * other one.
   */
  onChange: (days: Pick<ExportPeriod, 'from' | 'to'>) => void;
}

/** The first and the last of some days. */
export const DateFields = ({ chosen, onChange }: DateFieldsProps) => {
  const problem = problemIn(chosen);
  return (
    <View style={styles.fields}>
      <View style={styles.row}>
        <DateField
          caption={EXPORT.START_DATE}
          day={chosen.from}
          onChange={(from) => onChange({ from })}
          testID="startDate"
        />
        <DateField
          caption={EXPORT.END_DATE}
          day={chosen.to}
          isWrong={hasInvalidDays(chosen)}
          onChange={(to) => onChange({ to })}
          testID="endDate"
        />
      </View>
      {problem && (
        <RoleText accessibilityLiveRegion="polite" kind="note" tone="danger">
          {problem}
        </RoleText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  fields: { rowGap: 8 },
  row: { flexDirection: 'row', columnGap: 16 },
  field: { flex: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    borderBottomWidth: 1,
    borderColor: ROLES.light.line,
  },
  day: { flex: 1, fontSize: 16 },
});
