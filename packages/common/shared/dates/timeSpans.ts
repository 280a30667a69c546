/** Spans in milliseconds; a month counts 30 days. */
export const ONE_HOUR = 3_600_000;
export const ONE_DAY = 24 * ONE_HOUR;
export const ONE_WEEK = 7 * ONE_DAY;
export const ONE_MONTH = 30 * ONE_DAY;
