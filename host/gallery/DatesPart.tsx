/*
 * Opens two date pickers, a light and a dark one, from buttons and prints the last answer above
 * them. The pickers are opened through refs, and both report to the same pair of callbacks.
 */
import { useRef, useState } from 'react';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import type { DatePickerHandle } from '@tavreno/common/ui/datePicker/DatePickerModal';
import { DatePickerModal } from '@tavreno/common/ui/datePicker/DatePickerModal';
import { AppText } from '@tavreno/common/ui/text/AppText';
import { Example, Examples } from './Examples';

/**
 * Taken once when the module loads, so the upper limit doesn't move on if the page stays open past
 * midnight.
 */
const TODAY = new Date();

export const DatesPart = () => {
  const light = useRef<DatePickerHandle>(null);
  // Months count from 0 in the dates for this picker: it opens on 15 March 2024 and allows 10
  // January to 30 June.
  const dark = useRef<DatePickerHandle>(null);
  const [answer, setAnswer] = useState('Nothing chosen');
  // toDateString leaves the time out, as in 'Fri Mar 15 2024'.
  const answers = {
    onCancel: () => setAnswer('Cancelled'),
    onDateSelect: (date: Date) => setAnswer(date.toDateString()),
  };
  return (
    <Examples>
      <Example style={{ marginHorizontal: 16 }} title="What was answered">
        <AppText>{answer}</AppText>
      </Example>
      <Example style={{ marginHorizontal: 16 }} title="Light, with a header, up to today">
        <ActionButton onPress={() => light.current?.show()} title="Choose a date" />
        <DatePickerModal ref={light} {...answers} maximumDate={TODAY} showHeader />
      </Example>
      <Example style={{ marginHorizontal: 16 }} title="Dark, with wide buttons, in the first half of 2024">
        <ActionButton onPress={() => dark.current?.show(new Date(2024, 2, 15))} title="Choose a date" />
        <DatePickerModal
          ref={dark}
          {...answers}
          maximumDate={new Date(2024, 5, 30)}
          minimumDate={new Date(2024, 0, 10)}
          showPocButtons
          theme="dark"
        />
      </Example>
    </Examples>
  );
};
