import { Storage } from '@tavreno/common/platform/storage';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';

const { APP_OPEN_COUNTER } = APP_CONSTANTS;

/** Counts how often the seller app was opened. A count of 0 has been stopped. */
export const updateAppOpenCount = async (resets = false): Promise<void> => {
  try {
    const stored = await Storage.getItem(APP_OPEN_COUNTER);
    const count = stored && !resets ? numberOf(fieldsOf(JSON.parse(stored)).appOpenCount) : 0;
    if (stored && !resets && !count) return;
    await Storage.setItem(APP_OPEN_COUNTER, JSON.stringify({ appOpenCount: Math.trunc(count) + 1 }));
  } catch {
    // Nobody misses a count.
  }
};
