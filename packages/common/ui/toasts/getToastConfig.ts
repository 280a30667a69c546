/*
 * Turns a toast's position, offset and length into settings for Android's own toast and for the
 * one inside the app. Bottom is the default; top and centre have entries that override it. Each
 * answer is built from copies, so the shared defaults stay as they are.
 */
import { ANDROID_TOAST } from '../../platform/toast';
import type { ToastPosition } from './toastActions';
import { TOAST_POSITIONS } from './toastActions';

export interface ToastConfig {
  android: { duration: number; position: number; xOffset: number; yOffset: number };
  custom: { position: ToastPosition };
}

const { SHORT, LONG, TOP, BOTTOM, CENTER } = ANDROID_TOAST;

export const defaultToastConfigs: Readonly<ToastConfig> = {
  android: { duration: SHORT, position: BOTTOM, xOffset: 0, yOffset: 0 },
  custom: { position: TOAST_POSITIONS.BOTTOM },
};

// The toast inside the app has no centre position.
const PLACES: Partial<Record<ToastPosition, { position: number; yOffset: number }>> = {
  [TOAST_POSITIONS.TOP]: { position: TOP, yOffset: 50 },
  [TOAST_POSITIONS.CENTER]: { position: CENTER, yOffset: 300 },
};

/** Where a toast is shown and for how long: Android's, and the one inside the app. */
export const getToastConfig = (
  position?: ToastPosition,
  config?: { yOffset?: number },
  longTimeToast = false,
): ToastConfig => {
  // Undefined for the bottom or no position; spreading it then adds nothing.
  const place = position && PLACES[position];
  const { android, custom } = defaultToastConfigs;
  // Later spreads win. Centre with a `yOffset` of 120 gives 120 instead of 300, while 0 counts as
  // not given.
  return {
    android: {
      ...android,
      ...place,
      ...(config?.yOffset ? { yOffset: config.yOffset } : {}),
      ...(longTimeToast ? { duration: LONG } : {}),
    },
    custom: place ? { position: TOAST_POSITIONS.TOP } : { ...custom },
  };
};
