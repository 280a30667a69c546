/*
 * Checks the CSS text that cssGradient makes for a box of a given size: the angle first, then each
 * colour with its place in percent.
 */
import { cssGradient } from './Gradient.web';

const colors = ['red', 'blue'];

test.each([
  ['down by itself', { colors }, [100, 50], '180deg, red 0%, blue 100%'],
  [
    'along a part of the way',
    { colors, start: { x: 0.25, y: 0 }, end: { x: 0.75, y: 0 } },
    [100, 50],
    '90deg, red 25%, blue 75%',
  ],
  [
    'from corner to corner of a wide box',
    { colors, start: { x: 0, y: 0 }, end: { x: 1, y: 1 } },
    [300, 100],
    '108.43deg, red 0%, blue 100%',
  ],
  [
    'from outside of the box',
    { colors, start: { x: 0, y: -1 }, end: { x: 0, y: 1 }, locations: [0.5, 1] },
    [10, 10],
    '180deg, red 0%, blue 100%',
  ],
])('a browser runs it %s', (_name, gradient, [width = 0, height = 0], expected) => {
  expect(cssGradient(gradient, { width, height })).toBe(`linear-gradient(${expected})`);
});
