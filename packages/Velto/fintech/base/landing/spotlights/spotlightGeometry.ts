import { getWindowWith } from '@tavreno/common/ui/theme/dimensions';

export const SPOTLIGHT_SIZE = 110;
/** Right of each card, and at both ends of the row. */
export const SPOTLIGHT_MARGIN_SIZE = 16;
export const TOTAL_ITEM_SIZE = SPOTLIGHT_SIZE + SPOTLIGHT_MARGIN_SIZE;
export const INDICATOR_SIZE = 60;
/** Between the entrances of two cards, in milliseconds. */
export const DELAY = 50;

export const getContentSize = (count = 0): number => count * TOTAL_ITEM_SIZE + 3 * SPOTLIGHT_MARGIN_SIZE;

/** Whether the row is longer than the window, and so has something to scroll to. */
export const checkIndicatorExist = (count = 0): boolean =>
  getContentSize(count) - SPOTLIGHT_MARGIN_SIZE * (count + 1) > getWindowWith();
