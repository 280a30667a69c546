/*
 * Checks that a registry runs a loader only when its name is read, which source KitImage hands on
 * to Image, and which arrow and tint HeaderBackButton draws.
 */
import { render, screen } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';
import { COMMON_ICONS } from './COMMON_ICONS';
import { HeaderBackButton } from './HeaderBackButton';
import { KitImage } from './KitImage';
import { imageRegistry } from './imageRegistry';

/**
 * Throws unless exactly one Image is drawn, so a test that uses it has to render a single picture.
 */
const drawnImage = () => screen.UNSAFE_getByType(Image).props;

test('a picture is loaded when its name is read, not before', () => {
  const load = jest.fn(() => 7);
  const registry = imageRegistry({ rare: load });
  expect(load).not.toHaveBeenCalled();
  expect(registry.rare).toBe(7);
});

// A bare address has to arrive wrapped in an object, while the number of a packaged picture passes
// as it is.
test.each([
  ['', undefined],
  [{ uri: '' }, undefined],
  ['https://pictures.test/a.png', { uri: 'https://pictures.test/a.png' }],
  [12, 12],
])('KitImage takes %p as its source', (source, drawn) => {
  render(<KitImage source={source} tintColor="" />);
  expect(drawnImage()).toMatchObject({ source: drawn, tintColor: undefined });
});

test('the back button has an arrow of its own when none is given', () => {
  render(<HeaderBackButton image="" color="#ffffff" />);
  expect(drawnImage().source).toBe(COMMON_ICONS.backButtonWhite);
  expect(StyleSheet.flatten(drawnImage().style)).toMatchObject({ tintColor: '#ffffff' });
});
