/** All of them hold. Of an empty list the fallback decides. */
export const anding = (values: readonly unknown[] = [], fallback = false): boolean =>
  values.length === 0 ? fallback : values.every(Boolean);

/** One of them holds. */
export const oring = (values: readonly unknown[] = [], fallback = false): boolean =>
  values.length === 0 ? fallback : values.some(Boolean);
