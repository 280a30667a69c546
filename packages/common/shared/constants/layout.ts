/** Sizes that replace the word "version" in the address of a picture. */
export const IMAGE_VERSIONS = {
  FS: 'fs',
  LARGE: 'large',
  MEDIUM: 'medium',
  SMALL: 'small',
  LOGO: '_logo',
  P: '_p',
  THUMB: 'thumb',
  VERSION: 'version',
} as const;

/** The screen edges that a safe-area container pads. */
export const SAFE_AREA_EDGES = {
  ALL_EGES: ['left', 'right', 'top', 'bottom'],
  HORIZONTAL_EDGES: ['left', 'right'],
  EXCLUDE_BOTTOM_EDGES: ['left', 'right', 'top'],
  TOP_EDGE: ['top'],
  BOTTOM_EDGE: ['bottom'],
} as const;

export const STATUS_BAR_CONTENT_STYLE = {
  DARK_CONTENT: 'dark-content',
  LIGHT_CONTENT: 'light-content',
} as const;

export const ORIENTATION = { HORIZONTAL: 'horizontal', VERTICAL: 'vertical' } as const;

export const ANIMATED_FADE_OUT_DIRECTION = { UPWARD: 'UPWARD', DOWNWARD: 'DOWNWARD' } as const;

/** In milliseconds. */
export const SPLASH_HIDE_TIMEOUT = 2000;

/** Kept free on iOS under a scrolling list: the host's tab bar with the home indicator. */
export const NATIVE_BOTTOM_TAB_HEIGHT = 83;
