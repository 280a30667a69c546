import { whenIdle } from '../../platform/whenIdle';

/** Leaves most of a frame to whatever else the phone does. In milliseconds. */
const PORTION = 6;

const runPortion = (): void => {
  const left = globalThis.tavrenoEarlyModules ?? [];
  const end = performance.now() + PORTION;
  do {
    const next = left.shift();
    if (next === undefined) return;
    __r(next);
  } while (performance.now() < end);
  whenIdle(runPortion);
};

/** Runs what every bundle needs for its first screen while nobody waits for it. One that opens meanwhile runs the rest. */
export const runEarlyModules = (): void => whenIdle(runPortion);
