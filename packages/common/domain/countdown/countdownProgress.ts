import type { CountdownState, ShownStage } from './countdownState';
import { doesBarHasSideLine } from './discountItemMapper';

/** How long the line to the next cell takes to fill, in milliseconds. */
export const STRIPLINE_DURATION = 800;

type Progress = CountdownState['pastProgressConfig'];

/** A stage's seconds: first those of the line that leads to it, then those of its bar. */
export interface StageTime {
  readonly line: number;
  readonly bar: number;
}

export const stageTimeOf = (discounts: readonly ShownStage[], index: number): StageTime => {
  const time = Math.max(Number(discounts[index]?.time) || 0, 0);
  const line = doesBarHasSideLine(index, discounts.length) ? Math.min(STRIPLINE_DURATION / 1000, time) : 0;
  return { line, bar: time - line };
};

const share = (part: number, whole: number): number => (whole ? Math.min(Math.max(part / whole, 0), 1) : 1);

/** How far a stage is after some of its seconds. */
export const progressAfter = ({ line, bar }: StageTime, seconds: number): Progress => ({
  lineProgress: share(seconds, line),
  barProgress: share(seconds - line, bar),
});

/** The seconds that have passed of a stage which is so far. */
export const secondsPast = ({ line, bar }: StageTime, { lineProgress, barProgress }: Progress): number =>
  barProgress ? line + barProgress * bar : lineProgress * line;
