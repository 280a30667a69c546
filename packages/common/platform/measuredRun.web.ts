/*
 * Gives callers a run whose methods do nothing, so they need no check for browsers.
 */
import type { MeasuredRun } from './runTypes';

const nothing = (): void => {};

/** In a browser nobody measures. */
export const startMeasuredRun = (_name: string, _op: string): MeasuredRun => ({
  setAttribute: nothing,
  setStatus: nothing,
  recordException: nothing,
  end: nothing,
});
