import { windowMetrics } from '../../ui/theme/metrics';
import type { CountdownStage, ShownStage } from './countdownState';

const NARROW = 310;

/** Whether the cells of a countdown have no room for different widths. */
export const checkDeviceWidthForTimer = (): boolean => windowMetrics().width <= NARROW;

/** How much of the row a cell takes. The first of several is as wide as its text. */
export const getRequiredStyle = (index = 0, count = 0): number => {
  if (checkDeviceWidthForTimer() || count === 1) return 1;
  if (count < 2 || index < 1) return 0;
  return (10 - (count - 1) + index) / 10;
};

/** A line joins each cell to the next. */
export const doesBarHasSideLine = (index: number, count: number): boolean => index < count - 1;

/** A stage with the width of its cell: for mapping a list. */
export const discountItemMapper = <Stage extends CountdownStage>(
  item: Stage,
  index: number,
  list: readonly unknown[],
): Stage & Pick<ShownStage, 'style'> => ({ ...item, style: { flex: getRequiredStyle(index, list.length) } });
