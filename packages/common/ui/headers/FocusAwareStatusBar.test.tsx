/*
 * Checks that the host is asked for a colour just when the screen has focus and a colour is given.
 */
import { render } from '@testing-library/react-native';
import { FocusAwareStatusBar } from './FocusAwareStatusBar';

/**
 * Jest lifts `jest.mock` above this line; the `mock` prefix lets its factory name the variable.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

const mockColour = jest.fn();
jest.mock('../../platform/statusBar', () => ({
  isEdgeToEdge: () => true,
  setStatusBarColor: (colour: string) => mockColour(colour),
}));

beforeEach(() => mockColour.mockClear());

test.each([
  [true, '#ffffff', 1],
  [true, null, 0],
  [false, '#ffffff', 0],
])('focused %p, the host colours the bar %p %p times', (isFocused, colour, times) => {
  mockIsFocused = isFocused;
  render(<FocusAwareStatusBar backgroundColor={colour} />);
  expect(mockColour).toHaveBeenCalledTimes(times);
});
