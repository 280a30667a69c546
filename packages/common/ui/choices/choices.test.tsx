/*
 * Renders the choice components, presses them by their text, label or role, and checks what they
 * report to their callers. Mocks stand in for the handlers, so the selection of the radio group
 * changes only when a test renders it again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { FeedbackOptionsHandle } from './FeedbackOptionsList';
import { FeedbackOptionsList } from './FeedbackOptionsList';
import { RadioGroup } from './RadioGroup';
import { TagChip } from './TagChip';

// The value is 0 on purpose: a falsy value must come back as it is and not as the empty string
// used for a missing one. 'Remove Baner' is the icon's default label.
test('both parts of a chip hand back its value', () => {
  const onLabelPress = jest.fn();
  const onIconPress = jest.fn();
  render(<TagChip label="Baner" value={0} onLabelPress={onLabelPress} onIconPress={onIconPress} />);
  fireEvent.press(screen.getByText('Baner'));
  fireEvent.press(screen.getByLabelText('Remove Baner'));
  expect([onLabelPress.mock.calls, onIconPress.mock.calls]).toEqual([[[0]], [[0]]]);
});

// Four options fill one row and begin a second. Pressing the selected one must still be reported.
test('a radio group shows the selected key and reports every press', () => {
  const onChange = jest.fn();
  const data = [1, 2, 3, 4].map((key) => ({ key, label: `Option ${key}` }));
  const { rerender } = render(<RadioGroup data={data} selectedId={2} onChange={onChange} />);
  const selected = screen.getByRole('radio', { checked: true });
  expect(selected).toHaveTextContent('Option 2');
  fireEvent.press(selected);
  expect(onChange).toHaveBeenCalledWith(2);

  // The cast lets a string past the type check, to show that '2' doesn't count as the key 2.
  rerender(<RadioGroup data={data} selectedId={'2' as unknown as number} onChange={onChange} />);
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
});

describe('FeedbackOptionsList', () => {
  const data = [
    { id: 1, title: 'Too dear', subOptions: [{ id: 11, title: 'Fee' }] },
    { id: 2, title: 'Other', placeholder: 'Tell us' },
  ];

  // Ids of options and of their finer reasons arrive in one flat list, while texts are keyed by
  // the option's id.
  test('an option that is taken back takes its finer reasons and words with it', () => {
    const onChange = jest.fn();
    const list = createRef<FeedbackOptionsHandle>();
    render(<FeedbackOptionsList ref={list} data={data} onChange={onChange} />);
    fireEvent.press(screen.getByText('Too dear'));
    fireEvent.press(screen.getByText('Fee'));
    fireEvent.press(screen.getByText('Other'));
    fireEvent.changeText(screen.getByPlaceholderText('Tell us'), 'Slow');
    expect(onChange).toHaveBeenLastCalledWith({ ids: [1, 11, 2], texts: { 2: 'Slow' } });

    // The second press on an option takes it back; 11 belongs to 1 and must go with it, leaving
    // only 2.
    fireEvent.press(screen.getByText('Too dear'));
    expect(list.current?.getParsedSelectedIds()).toEqual([2]);
    fireEvent.press(screen.getByText('Other'));
    expect(onChange).toHaveBeenLastCalledWith({ ids: [], texts: {} });
  });

  // Choosing 2 has to drop both 1 and its finer reason 11, though neither was pressed again.
  test('with a single choice the next one replaces it', () => {
    const onChange = jest.fn();
    render(<FeedbackOptionsList data={data} isSingleSelect onChange={onChange} />);
    fireEvent.press(screen.getByText('Too dear'));
    fireEvent.press(screen.getByText('Fee'));
    fireEvent.press(screen.getByText('Other'));
    expect(onChange).toHaveBeenLastCalledWith({ ids: [2], texts: {} });
  });
});
