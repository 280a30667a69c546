/*
 * Renders the two pickers alone, without a store, and checks how stored values map to tiles and
 * back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { RgLanguageSelection } from './RgLanguageSelection';
import { RgTimeSelection } from './RgTimeSelection';

const MORNING = { startTime: '09:00', endTime: '12:00' };
const AFTERNOON = { startTime: '12:00', endTime: '16:00' };
/**
 * Matches neither slot above, so it has to travel as the custom time.
 */
const OWN = { startTime: '06:15', endTime: '06:45' };

test('times come back as they were stored, and one that is no slot is kept', () => {
  const onChange = jest.fn();
  render(<RgTimeSelection onChange={onChange} preferredTimes={[OWN, AFTERNOON]} validate={false} />);
  // One call with one list: the report on mounting, with the custom time moved to the end.
  expect(onChange.mock.calls).toEqual([[[AFTERNOON, OWN]]]);
  fireEvent.press(screen.getByText('Morning'));
  // A new slot joins after the earlier ones, but before the custom time.
  expect(onChange).toHaveBeenLastCalledWith([AFTERNOON, MORNING, OWN]);
  fireEvent.press(screen.getByText('Afternoon'));
  expect(onChange).toHaveBeenLastCalledWith([MORNING, OWN]);
});

// The last column is the language's name expected below the tiles, or null when the tile already
// says it.
test.each([
  ['of a tile', 2, 'Hindi', null],
  ['without a tile', 9, 'Other', 'Gujarati'],
])('a language %s highlights the right one', (_name, selected, tile, line) => {
  const languageData = [
    { id: 2, displayName: 'Hindi' },
    { id: 9, displayName: 'Gujarati' },
  ];
  render(
    <RgLanguageSelection languageData={languageData} selectedLanguage={selected} setLanguage={jest.fn()} />,
  );
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(tile);
  // Hindi as the selection must leave no Gujarati on the screen.
  expect(screen.queryByText('Gujarati')?.props.children ?? null).toBe(line);
});
