/** Sizes are taken when the modules load, so each window loads its own. */
const onWindow = (width: number, height: number) => {
  // Forgets the loaded modules, so that the requires below run `dimensions` again and read the new
  // window.
  jest.resetModules();
  // Required after the reset: the fresh modules must share this very `Dimensions`.
  const { Dimensions } = require('react-native') as typeof import('react-native');
  const window = { width, height, scale: 2, fontScale: 1 };
  // The screen is 48 higher than the window, which comes out as `NAVBAR_HEIGHT`.
  Dimensions.set({ window, screen: { ...window, height: height + 48 } });
  return {
    ...(require('./dimensions') as typeof import('./dimensions')),
    plain: require('./scaling') as typeof import('./scaling'),
    whole: require('./wholeScaling') as typeof import('./wholeScaling'),
  };
};

test('sizes stay as drawn on a window of the drawn width', () => {
  const { plain, whole } = onWindow(360, 640);
  expect([plain.scale(24), whole.scale(24), plain.moderateScale(16)]).toEqual([24, 24, 16]);
});

// The ratio is 411 / 360, so 24 becomes 27.4, or 27 floored. `moderateScale` takes half the
// growth: 16 grows to 18.27 and gives 17.13, or floored first to 18 and gives 17.
test('sizes follow a wider window, in the suite by whole units', () => {
  const { plain, whole } = onWindow(411, 640);
  expect(plain.scale(24)).toBeCloseTo(27.4);
  expect(whole.scale(24)).toBe(27);
  expect(plain.moderateScale(16)).toBeCloseTo(17.1333);
  expect(whole.moderateScale(16)).toBe(17);
  expect(whole.scaleWorklet(24)).toBeCloseTo(27.4);
  expect(whole.moderateScaleWorklet(16)).toBeCloseTo(17.1333);
});

test('heights follow the usable height', () => {
  const { plain, whole, setHeight, NAVBAR_HEIGHT } = onWindow(360, 720);
  expect(NAVBAR_HEIGHT).toBe(48);
  expect(plain.verticalScale(10)).toBe(11.25);
  setHeight(640);
  // A height of 0 counts as missing and falls back to the usable 640, while 1280 doubles the size.
  expect([plain.verticalScale(10), whole.verticalScale(10, 0), plain.verticalScale(10, 1280)]).toEqual([
    10, 10, 20,
  ]);
});
