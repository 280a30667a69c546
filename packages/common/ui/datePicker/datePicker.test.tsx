/*
 * Drives the date dialog as a user would: opens it through its ref, presses buttons by their
 * accessible names and reads the chosen date from the header. The cases cover confirming, bounds,
 * turning to other months and years, and cancelling.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { DatePickerHandle } from './DatePickerModal';
import { DatePickerModal } from './DatePickerModal';

/**
 * Checks that nothing is drawn before `show`, then opens the dialog inside `act` so that the new
 * state is rendered before the first query.
 */
const open = (on: Date, bounds: { minimumDate?: Date; maximumDate?: Date } = {}) => {
  const ref = createRef<DatePickerHandle>();
  const answers = { onDateSelect: jest.fn(), onCancel: jest.fn() };
  render(<DatePickerModal ref={ref} {...answers} {...bounds} showHeader />);
  expect(screen.toJSON()).toBeNull();
  act(() => ref.current?.show(on));
  return answers;
};

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('hands over the chosen day, once it is confirmed', () => {
  const { onDateSelect, onCancel } = open(new Date(2024, 0, 31, 15));
  press('Next month');
  press('29 February 2024');
  expect(onDateSelect).not.toHaveBeenCalled();
  expect(screen.getByRole('header')).toHaveTextContent('29 February 2024');
  press('OK');
  // The 15:00 of the opening date is gone, since a picked day comes as its beginning.
  expect(onDateSelect.mock.calls).toEqual([[new Date(2024, 1, 29)]]);
  expect(onCancel).not.toHaveBeenCalled();
  expect(screen.toJSON()).toBeNull();
});

test('never leaves its bounds, yet offers all of their days', () => {
  const minimumDate = new Date(2023, 10, 20, 15);
  const { onDateSelect } = open(new Date(2030, 0, 1), { minimumDate, maximumDate: new Date(2024, 0, 5, 9) });
  expect(screen.getByRole('header')).toHaveTextContent('5 January 2024');
  expect(screen.getByRole('button', { name: '6 January 2024' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Next month' })).toBeDisabled();

  press('January 2024');
  // The pattern is anchored to four digits, so the title "January 2024" and the header don't
  // count.
  expect(screen.getAllByText(/^20\d\d$/)).toHaveLength(2);
  // 5 January 2023 would be too early, so the picker lands on the minimum in November.
  press('2023');
  expect(screen.getByText('November 2023')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '19 November 2023' })).toBeDisabled();
  press('20 November 2023');
  press('OK');
  // The 20th begins before the minimum at 15:00, so the minimum itself comes back.
  expect(onDateSelect).toHaveBeenCalledWith(minimumDate);
});

test('another month or year takes the date along', () => {
  const { onDateSelect } = open(new Date(2024, 0, 31));
  press('Next month');
  expect(screen.getByRole('header')).toHaveTextContent('29 February 2024');
  press('February 2024');
  // 2023 has no 29 February, so the day drops to the 28th.
  press('2023');
  expect(screen.getByRole('header')).toHaveTextContent('28 February 2023');
  press('OK');
  expect(onDateSelect.mock.calls).toEqual([[new Date(2023, 1, 28)]]);
});

test.each(['Cancel', 'Close'])('"%s" chooses nothing', (name) => {
  const { onDateSelect, onCancel } = open(new Date(2024, 0, 5));
  press(name);
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(onDateSelect).not.toHaveBeenCalled();
  expect(screen.toJSON()).toBeNull();
});
