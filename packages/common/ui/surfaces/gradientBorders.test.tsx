/*
 * Checks the gradient border from its parts to the whole: the padding that makes room for the
 * ring, the path of the ring, the stops of its gradient, and BackgroundWrapper's choice between
 * gradients and plain views. The first two are plain function calls; the others are rendered.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { Stop } from 'react-native-svg';
import { BackgroundWrapper } from './BackgroundWrapper';
import { borderRing } from './borderRing';
import { createGradientViewStyle } from './createGradientViewStyle';
import { Gradient } from './Gradient';
import { GradientBorder } from './GradientBorder';

// A side without a padding of its own gets border and general padding together, as in 2 + 10 = 12.
// A `borderTopWidth` of 0 counts as given, so the top gets 0 and not the general 1.
test.each([
  [
    { borderWidth: 1, paddingLeft: 16, paddingRight: 16 },
    { paddingLeft: 16, paddingRight: 16, paddingTop: 1, paddingBottom: 1 },
  ],
  [
    { borderWidth: 2, padding: 10 },
    { padding: 10, paddingLeft: 12, paddingRight: 12, paddingTop: 12, paddingBottom: 12 },
  ],
  [
    { borderWidth: 1, borderTopWidth: 0 },
    { paddingLeft: 1, paddingRight: 1, paddingTop: 0, paddingBottom: 1 },
  ],
  [
    { borderWidth: 1, paddingHorizontal: 16 },
    { paddingHorizontal: 16, paddingTop: 1, paddingBottom: 1 },
  ],
])('%p keeps its content clear of the ring', (mainStyle, mainViewStyle) => {
  expect(createGradientViewStyle({ mainStyle })).toEqual({ mainViewStyle });
});

test('the ring leaves out a side without a border, and radii fit the view', () => {
  const size = { width: 40, height: 20 };
  // Each outline ends in `Z`, so the second piece is the inner one. It starts at the very top, as
  // there is no border there, and runs from 1 to 39 across and down to 19.
  const [, inside] = borderRing({ borderWidth: 1, borderTopWidth: 0 }, size).split('Z');
  expect(inside).toMatch(/^M1 0H39.*V19.*H1/);
  // A radius of 100 shrinks to 10, half the height, so both calls give the same outer corners and
  // the same inner ones of 10 - 2 = 8.
  expect(borderRing({ borderWidth: 2, borderRadius: 100 }, size)).toBe(
    borderRing({ borderWidth: 2, borderRadius: 10 }, size),
  );
});

test('a colour keeps its alpha', () => {
  render(
    <GradientBorder borderWidth={1} gradientProps={{ colors: ['rgba(9, 255, 255, 0.2)', 'transparent'] }} />,
  );
  // Without a layout event GradientBorder has no size and draws no stops, and the query for them
  // would throw.
  fireEvent(screen.UNSAFE_getByType(View), 'layout', { nativeEvent: { layout: { width: 100, height: 50 } } });
  const stops = screen.UNSAFE_getAllByType(Stop).map(({ props }) => props);
  expect(stops).toMatchObject([
    { offset: 0, stopColor: '#09ffff', stopOpacity: 0.2 },
    { offset: 1, stopOpacity: 0 },
  ]);
});

// The numbers are the expected counts of gradient borders and gradient fills. A lone colour makes
// neither, and the children show in every case.
test.each([
  [[], [], 0, 0],
  [['red'], ['red'], 0, 0],
  [['red', 'blue'], ['red'], 1, 0],
  [['red'], ['red', 'blue'], 0, 1],
])('BackgroundWrapper with borders %p on %p', (borderColors, contentGradientColors, rings, fills) => {
  render(
    <BackgroundWrapper borderColors={borderColors} contentGradientColors={contentGradientColors}>
      <Text>Offer</Text>
    </BackgroundWrapper>,
  );
  expect(screen.getByText('Offer')).toBeOnTheScreen();
  expect(screen.UNSAFE_queryAllByType(GradientBorder)).toHaveLength(rings);
  expect(screen.UNSAFE_queryAllByType(Gradient)).toHaveLength(fills);
});
