/*
 * Shows a date as text and opens a date dialog from either the field or its calendar icon. The
 * dialog is driven through a ref, and a picked day goes out as a string through onDateChange. The
 * component doesn't keep the day, so the caller must pass a new value and selectedDate for it to
 * show.
 */
import Calendar from 'lucide-react-native/icons/calendar';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { epochToDateFormat } from '@tavreno/common/shared/dates/formatDate';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { DatePickerModal, type DatePickerHandle } from '@tavreno/common/ui/datePicker/DatePickerModal';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { PressableFloatingField } from '../../../shared/PressableFloatingField';

/**
 * The shown text and the dialog's day are separate props and nothing here checks that they agree,
 * so a caller has to derive both from the same date.
 */
export interface DateFieldProps {
  /** As it is shown. */
  value?: string;
  placeholder?: string;
  error?: string;
  /** The dialog opens on it. */
  selectedDate?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Gets it as DD-MM-YYYY. */
  onDateChange?: (date: string) => void;
  testID?: string;
}

export const DateField = ({
  value = '',
  placeholder = '',
  error = '',
  selectedDate,
  minimumDate,
  maximumDate,
  onDateChange,
  testID,
}: DateFieldProps) => {
  const dialog = useRef<DatePickerHandle>(null);
  // Without a selectedDate the dialog gets undefined. Before the dialog is mounted the ref is null
  // and the call does nothing.
  const open = (): void => dialog.current?.show(selectedDate);
  return (
    <>
      <PressableFloatingField
        error={error}
        onPress={open}
        placeholder={placeholder}
        testID={testID}
        value={value}
      >
        <PressableFloatingField.RightView>
          <PressArea accessibilityLabel="Calendar" hitSlop={5} onPress={open} style={styles.icon}>
            <Calendar color={ROLES.light.text} size={20} />
          </PressArea>
        </PressableFloatingField.RightView>
      </PressableFloatingField>
      <DatePickerModal
        ref={dialog}
        ctaColor={ROLES.light.accent}
        maximumDate={maximumDate}
        minimumDate={minimumDate}
        onDateSelect={(date) => onDateChange?.(epochToDateFormat(date.getTime()))}
      />
    </>
  );
};

/**
 * With the hitSlop of 5 the icon's box of 30 by 30 takes presses over 40 by 40.
 */
const styles = StyleSheet.create({
  icon: { width: 30, height: 30, alignItems: 'flex-end', justifyContent: 'center' },
});
