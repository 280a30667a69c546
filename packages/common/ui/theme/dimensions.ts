import { screenMetrics, statusBarHeight, windowMetrics } from './metrics';

// Read once: layouts don't follow rotation or split screen.
export const WINDOW_DIMENSIONS = windowMetrics();
export const WINDOW_WIDTH = WINDOW_DIMENSIONS.width;
export const WINDOW_HEIGHT = WINDOW_DIMENSIONS.height;
export const SCREEN_DIMENSIONS = screenMetrics();
export const SCREEN_WIDTH = SCREEN_DIMENSIONS.width;
export const SCREEN_HEIGHT = SCREEN_DIMENSIONS.height;
/** Absent on iOS. */
export const STATUS_BAR_HEIGHT = statusBarHeight();
/** The navigation bar, and whatever else of the screen lies outside the window. */
export const NAVBAR_HEIGHT = SCREEN_HEIGHT - WINDOW_HEIGHT;

let usableHeight = WINDOW_HEIGHT;

export const getHeight = (): number => usableHeight;
export const setHeight = (height: number): void => {
  usableHeight = height;
};
export const getStaticWindowHt = (): number => WINDOW_HEIGHT;
export const getScreenWidth = (): number => SCREEN_WIDTH;
export const getWindowWith = (): number => WINDOW_WIDTH;
