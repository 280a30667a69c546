import { EL_VALUES } from '@tavreno/common/frame/analytics/suiteEvents';

/** What the back end calls those who have paid before, and those who haven't. */
export const userTypes = { Returning: 'RETURNING', New: 'NEW' } as const;

/** The same in the labels of analytics. */
export const getPocUserType = (isReturning: boolean): string =>
  isReturning ? EL_VALUES.REPEAT : EL_VALUES.NEW;
