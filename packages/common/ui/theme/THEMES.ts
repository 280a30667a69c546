/*
 * Gives each purpose a colour in a light and a dark sheet, and picks a sheet by a flag. `getTheme`
 * goes through `getThemeName`, so both agree on what counts as dark, and a missing flag means
 * light. The two sheets have the same groups and keys, and have to keep them: code that reads a
 * colour doesn't know which sheet it holds.
 */
import { VELTO_COLORS } from './VELTO_COLORS';

/** What a colour is for, in the suite's light and dark sheets. */
export const THEMES = {
  light: {
    scrollHandler: { primary: VELTO_COLORS.lightGrey7 },
    background: {
      primary: VELTO_COLORS.white,
      secondary: VELTO_COLORS.black85,
      tertiary: VELTO_COLORS.paleGrey,
    },
    iconBackground: { primary: VELTO_COLORS.paleGrey3 },
    heading: { primary: VELTO_COLORS.black, secondary: VELTO_COLORS.black2 },
    subHeading: { primary: VELTO_COLORS.black50 },
    buttonText: { primary: VELTO_COLORS.purple10, tertiary: VELTO_COLORS.warmGrey },
    buttonBackground: {
      tertiary1: VELTO_COLORS.white,
      tertiary2: VELTO_COLORS.white,
      tertiary3: VELTO_COLORS.paleGrey4,
    },
    buttonBorder: { tertiary: VELTO_COLORS.white },
    listText: { secondary: VELTO_COLORS.grey20 },
    inputText: { tertiary: VELTO_COLORS.black2 },
  },
  dark: {
    scrollHandler: { primary: VELTO_COLORS.greyish },
    background: {
      primary: VELTO_COLORS.black2,
      secondary: VELTO_COLORS.black0,
      tertiary: VELTO_COLORS.black37,
    },
    iconBackground: { primary: VELTO_COLORS.transparent2 },
    heading: { primary: VELTO_COLORS.white, secondary: VELTO_COLORS.white },
    subHeading: { primary: VELTO_COLORS.warmGrey },
    buttonText: { primary: VELTO_COLORS.white, tertiary: VELTO_COLORS.white },
    buttonBackground: {
      tertiary1: VELTO_COLORS.black37,
      tertiary2: VELTO_COLORS.transparent2,
      tertiary3: VELTO_COLORS.white,
    },
    buttonBorder: { tertiary: VELTO_COLORS.black37 },
    listText: { secondary: VELTO_COLORS.warmGrey },
    inputText: { tertiary: VELTO_COLORS.lightGrey10 },
  },
};

/**
 * Taken from the keys, so a further sheet extends the type by itself.
 */
export type ThemeName = keyof typeof THEMES;
/**
 * A union of the sheets: a key that only one of them has can't be read without a check.
 */
export type Theme = (typeof THEMES)[ThemeName];

export const getThemeName = (isDark = false): ThemeName => (isDark ? 'dark' : 'light');
/**
 * Hands out the shared sheet, not a copy, so callers must not change it.
 */
export const getTheme = (isDark = false): Theme => THEMES[getThemeName(isDark)];
