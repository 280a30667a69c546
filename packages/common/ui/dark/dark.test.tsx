/*
 * Renders the dark components and checks what a user would meet: texts, roles, presses and the
 * styles that carry meaning. Layout and navigation don't run here, so the tests fire the layout
 * event themselves and stand in for the navigator.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { TextStyle } from 'react-native';
import { StyleSheet, Text, View } from 'react-native';
import { ButtonSkeleton } from './ButtonSkeleton';
import { DialogBoxScreen } from './DialogBoxScreen';
import { LowImpactBtn } from './LowImpactBtn';
import { PriceText } from './PriceText';
import { RatingStar, StarRating } from './StarRating';

/**
 * Has the shape of a React Native layout event, of which `PriceText` reads the width.
 */
const layout = (width: number, height: number) => ({
  nativeEvent: { layout: { x: 0, y: 0, width, height } },
});
/**
 * Merges the list of styles into one object in which later entries win, so a test sees what takes
 * effect.
 */
const styleOf = (text: string): TextStyle => StyleSheet.flatten(screen.getByText(text).props.style);

test('ButtonSkeleton draws the first of each slot and nothing else', () => {
  const onPress = jest.fn();
  const { rerender } = render(
    <ButtonSkeleton onPress={onPress}>
      <Text>Stray</Text>
      <ButtonSkeleton.Content>
        <Text>Pay</Text>
      </ButtonSkeleton.Content>
      <ButtonSkeleton.Content>
        <Text>Pay twice</Text>
      </ButtonSkeleton.Content>
    </ButtonSkeleton>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Pay' }));
  expect(onPress).toHaveBeenCalledTimes(1);

  // The strip alone is enough: the missing slots are skipped, and without `onPress` it still has
  // the role of a button.
  rerender(
    <ButtonSkeleton>
      <ButtonSkeleton.ExtraInfo>
        <Text>Save 20%</Text>
      </ButtonSkeleton.ExtraInfo>
    </ButtonSkeleton>,
  );
  expect(screen.getByRole('button')).toHaveTextContent('Save 20%');
});

// All eight combinations of the three flags. The second row is the exception to `underline`: a
// title neither small nor light stays without a line.
test.each([
  [{}, 14, '500', false],
  [{ underline: true }, 14, '500', false],
  [{ lightFontWeight: true }, 14, '400', false],
  [{ lightFontWeight: true, underline: true }, 14, '400', true],
  [{ small: true }, 12, '500', false],
  [{ small: true, underline: true }, 12, '500', true],
  [{ small: true, lightFontWeight: true }, 12, '400', false],
  [{ small: true, lightFontWeight: true, underline: true }, 12, '400', true],
])('LowImpactBtn with %p', (look, fontSize, fontWeight, underlined) => {
  render(<LowImpactBtn {...look} title="Skip" />);
  expect(styleOf('Skip')).toMatchObject({ fontSize, fontWeight });
  // Without an underline the property must be absent, not "none".
  expect(styleOf('Skip').textDecorationLine).toBe(underlined ? 'underline' : undefined);
});

// The number 0 is falsy and leaves an empty text, while the text "0" is truthy and gets its sign.
// An empty sign leaves the bare value.
test.each([
  [{ value: 4999 }, '₹4999'],
  [{ value: '0' }, '₹0'],
  [{ value: 0 }, ''],
  [{ value: 4999, currencySign: '' }, '4999'],
])('PriceText with %p reads %p', (price, text) => {
  render(<PriceText {...price} />);
  expect(screen.getByText(text, { exact: true })).toBeOnTheScreen();
});

test('the strike line is as wide as the price', () => {
  render(<PriceText cut value="6,999" />);
  fireEvent(screen.getByText('₹6,999'), 'layout', layout(48, 20));
  // `PriceText` draws the line after the text, so it is the last `View` in the tree.
  const strike = screen.UNSAFE_getAllByType(View).at(-1);
  // The width of 48 comes from the event; the height of 1 is the line's own, not the event's 20.
  expect(StyleSheet.flatten(strike?.props.style)).toMatchObject({ width: 48, height: 1 });
});

// The ratings lie below, between and above the positions 0 to 4, and a missing one counts as 0.
test.each([
  [undefined, 0],
  [-1, 0],
  [3.5, 4],
  [9, 5],
])('a rating of %p fills %p of five stars', (rating, filled) => {
  render(<StarRating rating={rating} />);
  const stars = screen.UNSAFE_getAllByType(RatingStar);
  expect(stars).toHaveLength(5);
  expect(stars.filter(({ props }) => props.filled)).toHaveLength(filled);
});

// The close button only asks to go back; it is the `beforeRemove` event that reaches the opener.
// The mocked `goBack` therefore fires that listener, as the navigator would on removing the route.
test('a dialog tells its opener when its route is removed', () => {
  const onCloseWebView = jest.fn();
  const listeners = new Map<string, () => void>();
  const navigation = {
    goBack: jest.fn(() => listeners.get('beforeRemove')?.()),
    addListener: (event: string, listener: () => void) => {
      listeners.set(event, listener);
      // The component hands this back from its effect, so React calls it on unmount.
      return () => listeners.delete(event);
    },
  };
  const params = { title: 'Terms', view: <Text>All about it</Text>, onCloseWebView };
  const { unmount } = render(<DialogBoxScreen navigation={navigation as never} route={{ params }} />);
  expect(screen.getByRole('header')).toHaveTextContent('Terms');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // Must not tell the opener a second time, hence exactly one call below, and must take the
  // listener away, hence the empty map.
  unmount();
  expect(onCloseWebView).toHaveBeenCalledTimes(1);
  expect(listeners.size).toBe(0);
});
