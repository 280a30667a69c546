export const isString = (value: unknown): value is string => typeof value === 'string';

export const isMethod = (value: unknown): value is (...args: never[]) => unknown =>
  typeof value === 'function';

/** Whatever converts to a number: also an empty or blank text, and null. */
export const isNumeric = (value: unknown): boolean => !Number.isNaN(Number(value));

/** A flag, or its text: anything but true and "true" is off. */
export const boolenChecker = (value: unknown): boolean => value === true || value === 'true';

export const hasLowerCase = (text: string): boolean => /[a-z]/.test(text);

export const checkIsAlphabet = (text: string): boolean => /^[A-Za-z]+$/.test(text);
