import type { CountdownState } from '@tavreno/common/domain/countdown/countdownState';

/**
 * A countdown only runs on: towards its first stage, and not again once it is over, unless it gets a new list. A late change
 * of one that has moved on counts for nothing.
 */
export const doWeNeedStateUpdate = (
  { discountIndex: current }: Pick<CountdownState, 'discountIndex'>,
  told: Partial<CountdownState>,
): boolean => {
  if (Object.hasOwn(told, 'discounts')) return true;
  const { discountIndex } = told;
  if (discountIndex === undefined) return false;
  return (current === -1 && discountIndex > 0) || discountIndex <= current;
};
