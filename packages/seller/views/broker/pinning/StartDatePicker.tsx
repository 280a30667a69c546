/*
 * Shows the chosen start date as a field and opens a date dialog when it is pressed. The parent
 * owns the date: the dialog reports a new one through `setStartDate`, and the field changes once
 * it comes back as `date`.
 */
import Calendar from 'lucide-react-native/icons/calendar';
import { useRef, useState } from 'react';
import { epochToDateFormat } from '@tavreno/common/shared/dates/formatDate';
import { DatePickerModal, type DatePickerHandle } from '@tavreno/common/ui/datePicker/DatePickerModal';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { PressableFloatingField } from '../../shared/PressableFloatingField';
import { PINNING_TEXTS } from './PINNING_TEXTS';

interface StartDatePickerProps {
  date: Date;
  setStartDate: (date: Date) => void;
}

/**
 * Midnight local time, two years on. A day that year lacks rolls over: 29 February 2028 gives 1
 * March 2030.
 */
const inTwoYears = (today: Date): Date =>
  new Date(today.getFullYear() + 2, today.getMonth(), today.getDate());

/** From today on. */
export const StartDatePicker = ({ date, setStartDate }: StartDatePickerProps) => {
  const dialog = useRef<DatePickerHandle>(null);
  // Kept in state so that both limits of the dialog stay the same from one render to the next.
  const [today] = useState(() => new Date());
  return (
    <>
      <PressableFloatingField
        onPress={() => dialog.current?.show(date)}
        placeholder={`${PINNING_TEXTS.PINNING_START_DATE} *`}
        testID="pinningStart"
        value={epochToDateFormat(date.getTime(), '/')}
      >
        <PressableFloatingField.RightView>
          <Calendar color={ROLES.light.quiet} size={20} />
        </PressableFloatingField.RightView>
      </PressableFloatingField>
      <DatePickerModal
        ref={dialog}
        ctaColor={ROLES.light.accent}
        maximumDate={inTwoYears(today)}
        minimumDate={today}
        onDateSelect={setStartDate}
      />
    </>
  );
};
