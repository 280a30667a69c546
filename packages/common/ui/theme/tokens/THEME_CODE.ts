export const THEME_CODE = {
  /** The pay-rent accents. */
  midnightBlue: 'midnightBlue',
  /** The premium plan's accents. */
  fuchsia: 'fuchsia',
  /** Neutral whites. */
  default: 'default',
} as const;

export type ThemeCode = keyof typeof THEME_CODE;
