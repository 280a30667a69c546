import type { ColorName } from '../../ui/theme/COLORS';

type Flex = { readonly flex: number };

/** One stage of a discount that shrinks as time goes by. The back end's other fields pass through. */
export interface CountdownStage {
  /** How long it lasts, in seconds. */
  readonly time?: number | string;
  /** In per cent. */
  readonly value?: number | string;
  readonly value_metric?: string;
  readonly valueMetric?: string;
  /** What stands above it, as "<offer>% off for": the offer is its value. */
  readonly text?: string;
  /** Of its bar, where it has one of its own. */
  readonly color?: ColorName;
  readonly [field: string]: unknown;
}

/** A stage with the width of its cell. */
export type ShownStage = CountdownStage & { readonly style: Flex };

/**
 * Where a countdown stands. It runs from the last stage to the first. -1 is none: either it hasn't begun, or it was shown to
 * its end.
 */
export interface CountdownState {
  readonly discounts: readonly ShownStage[];
  readonly discountIndex: number;
  readonly isDiscountShown: boolean;
  /** How much of the running stage has passed, of its bar and of the line to the next. */
  readonly pastProgressConfig: { readonly barProgress: number; readonly lineProgress: number };
}

const NO_PROGRESS = { barProgress: 0, lineProgress: 0 };

export const NO_COUNTDOWN: CountdownState = {
  discounts: [],
  discountIndex: -1,
  isDiscountShown: false,
  pastProgressConfig: NO_PROGRESS,
};

/** What is kept of one that has run out. */
export const COUNTDOWN_DONE = {
  discountIndex: -1,
  isDiscountShown: true,
  pastProgressConfig: NO_PROGRESS,
} satisfies Partial<CountdownState>;

/** The stage that lowers the price now. */
export const getRunningStage = ({ discounts, discountIndex }: CountdownState): ShownStage | undefined =>
  discounts[discountIndex];
