/*
 * Turns a prop into calls on a picker that is opened through its handle. When `openedDate` is set,
 * an effect shows the picker at that item's value, while the limits are worked out anew on each
 * render from both ends of the range. A picked day or a cancel goes to the parent, which is
 * expected to clear `openedDate`.
 */
import { useEffect, useRef } from 'react';
import type { OptionalTime } from '@tavreno/common/shared/dates/instant';
import { DatePickerModal, type DatePickerHandle } from '@tavreno/common/ui/datePicker/DatePickerModal';
import type { SubFilter, TransactionFilter } from '../filtersData';

interface TransactionDatePickerProps {
  /** The end of the range that is being chosen. Without it the picker is closed. */
  openedDate?: SubFilter;
  subFilters: NonNullable<TransactionFilter['subFilters']>;
  onChangeDate: (date: Date) => void;
  onCancel: () => void;
}

/**
 * These are both the ids and the keys of the two ends. While the end is being chosen, a start on
 * the 5th makes the 5th the earliest day, and the latest is now.
 */
const START_DATE = 0;
const END_DATE = 1;

const dateOf = (value: SubFilter['value'] | undefined): Date | undefined =>
  value ? new Date(value as NonNullable<OptionalTime>) : undefined;

/** No day after today, and none on the wrong side of the other end. */
export const getDateBounds = (
  { id }: Pick<SubFilter, 'id'>,
  subFilters: TransactionDatePickerProps['subFilters'],
): { minimumDate: Date; maximumDate: Date } => ({
  minimumDate: (id === END_DATE && dateOf(subFilters[START_DATE]?.value)) || new Date(0),
  maximumDate: (id === START_DATE && dateOf(subFilters[END_DATE]?.value)) || new Date(),
});

export const TransactionDatePicker = ({
  openedDate,
  subFilters,
  onChangeDate,
  onCancel,
}: TransactionDatePickerProps) => {
  const picker = useRef<DatePickerHandle>(null);
  // The effect runs after the render is committed, so the handle is attached and the new limits
  // are in place before `show`. It opens but doesn't close: a cleared `openedDate` merely does
  // nothing.
  useEffect(() => {
    if (openedDate) picker.current?.show(dateOf(openedDate.value));
  }, [openedDate]);
  return (
    <DatePickerModal
      ref={picker}
      {...getDateBounds(openedDate ?? { id: START_DATE }, subFilters)}
      onCancel={onCancel}
      onDateSelect={onChangeDate}
      showHeader
      theme="dark"
    />
  );
};
