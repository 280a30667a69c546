/*
 * Pins down the rules of the colour, sheet and font helpers, and checks the colour tables as a
 * whole. The tables of cases hold the edges that callers rely on, such as clamped opacities and
 * fallback families. Font weights depend on the platform, so those cases swap `Platform.OS` around
 * the call.
 */
import { Platform } from 'react-native';
import { COLORS } from './COLORS';
import { FONTS, getFontWeight } from './FONTS';
import { GRAD_COLORS } from './GRAD_COLORS';
import { hexToRgb, isHexCode, isRGB, setAlpha } from './setAlpha';
import { getTheme, getThemeName } from './THEMES';
import { GRAD_COLORS as TOKEN_GRADIENTS, gradientColor } from './tokens/GRAD_COLORS';
import { Generic, PayRentColors, TpPremiumColors } from './tokens/Generic';
import { VELTO_COLORS } from './VELTO_COLORS';

// Results are floored: 0.08 percent is 0.2 of a step and becomes 00. Values outside 0 to 100 are
// clamped, and the old "c6" gives way to "33", which is 51 or 20 percent.
test.each([
  ['#ffffff', 10, '#ffffff19'],
  ['#000000', 100, '#000000fe'],
  ['#000000', 0, '#00000000'],
  ['#7f7f7f', 0.08, '#7f7f7f00'],
  ['#000000', -5, '#00000000'],
  ['#000000', 150, '#000000fe'],
  ['#000000c6', 20, '#00000033'],
])('setAlpha(%p, %p) is %p', (color, percent, expected) => {
  expect(setAlpha(color, percent)).toBe(expected);
});

// `hexToRgb` does without the "#" but `isHexCode` insists on it, and neither takes an alpha. A
// missing colour is simply no match.
test('colour texts are told apart', () => {
  expect(hexToRgb('5e23dc')).toEqual({ r: 94, g: 35, b: 220 });
  expect([hexToRgb('#FFF'), hexToRgb('#000000c6')]).toEqual([null, null]);
  expect(['#5E23DC', '5e23dc', '#5e23dc00', undefined].map(isHexCode)).toEqual([true, false, false, false]);
  expect(
    ['rgba(0, 0, 0, 0.5)', 'rgba(255,255,255,1)', 'rgb(256, 0, 0)', '#000000', undefined].map(isRGB),
  ).toEqual([true, true, false, false, false]);
});

test('every colour can be drawn', () => {
  // Six or eight hex digits, `rgba` with an alpha, or the word "transparent". Short hex and plain
  // `rgb` are turned down, so new tokens can't use them.
  const drawable = /^(#[0-9a-f]{6}([0-9a-f]{2})?|rgba\((\d{1,3}, ?){3}[\d.]+\)|transparent)$/i;
  const tables = [VELTO_COLORS, Generic, PayRentColors, TpPremiumColors];
  const gradients = [GRAD_COLORS, TOKEN_GRADIENTS, gradientColor];
  const colors = [...tables, ...gradients].flatMap((table) =>
    Object.values<string | readonly string[]>(table),
  );
  // Gradient entries are pairs, which `flat` opens up so that each colour is tested. Comparing
  // with an empty list makes a failure show the offending colours.
  expect(colors.flat().filter((color) => !drawable.test(color))).toEqual([]);
});

// For a clear background take one of the numbered ones: "fe" is 254 of 255.
test('"transparent" is nearly opaque, its numbered siblings are clear', () => {
  expect([COLORS.transparent, COLORS.transparent1, COLORS.transparent2]).toEqual([
    '#000000fe',
    '#00000000',
    'transparent',
  ]);
  expect(COLORS.black78).toBe('#00000033');
});

test('a sheet is light unless it is asked to be dark', () => {
  expect(getTheme().heading.primary).toBe(COLORS.black);
  expect(getTheme(true).buttonBackground.tertiary2).toBe('transparent');
  expect(getThemeName(true)).toBe('dark');
});

// "medium" is in neither list of weights and lands on the middle family, as any unknown weight
// does.
test.each([
  [undefined, 'Rubik-Regular'],
  ['400', 'Rubik-Regular'],
  ['500', 'Rubik-Medium'],
  ['medium', 'Rubik-Medium'],
  ['600', 'Rubik-Bold'],
])('the family of weight %p is %p', (weight, fontFamily) => {
  expect(FONTS.getFontStyle(weight)).toEqual({ fontFamily });
});

// On Android only the weight counts, and 500 turns bold. On iOS the medium and bold families
// decide, whatever weight is asked for; beside the regular family the weight passes unchanged.
test.each([
  ['android', '500', undefined, 'bold'],
  ['android', '500', FONTS.appFontMedium, 'bold'],
  ['android', 'normal', FONTS.appFontBold, 'normal'],
  ['ios', 'normal', FONTS.appFontMedium, '500'],
  ['ios', 'normal', FONTS.appFontBold, '800'],
  ['ios', 'normal', FONTS.appFont, 'normal'],
  ['ios', '500', undefined, '500'],
] as const)('on %s, weight %p beside %p is %p', (os, weight, font, expected) => {
  const platform = jest.replaceProperty(Platform, 'OS', os);
  expect(getFontWeight(weight, font)).toBe(expected);
  platform.restore();
});
