/** A price is typed in digits only. */
export const containsSpecialOrAlphabeticCharacters = (text: string): boolean => /\D/.test(text);

/** Letters of all scripts, digits, and what stands between them in an address. */
export const enhancedValidateAddress = (text: string): boolean =>
  /^[\p{L}\p{M}\p{N}\s.,'’()/&#:+-]*$/u.test(text);

/** Puts each value in the place of its key, wherever that stands. */
export const replaceAll = (text: string, values: Readonly<Record<string, string>>): string =>
  Object.entries(values).reduce((filled, [key, value]) => filled.replaceAll(key, () => value), text);

export const isMinusEnabled = (count: number): boolean => count > 0;
/** Without a limit there can be any number. */
export const isPlusEnabled = (count: number, limit: unknown): boolean =>
  typeof limit !== 'number' || count < limit;
