/** What a value stands for: the words true and false, also as texts, are booleans. */
export const convertToValueType = (value: unknown): unknown => {
  if (value === 'true') return true;
  return value === 'false' ? false : value;
};

const isJson = (text: unknown): boolean => {
  if (typeof text !== 'string' || !/^\s*[[{]/.test(text)) return false;
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
};

/** What is wrong with a text that shall take a value's place, if anything is: its readers expect one of the same kind. */
export const mistakeIn = (text: string, current: unknown): string | undefined => {
  if (typeof current === 'number' && (!text.trim() || Number.isNaN(Number(text))))
    return 'Please enter a number';
  return isJson(current) && !isJson(text) ? 'Please enter valid JSON' : undefined;
};

/** A submitted text as a value of the same kind as the current one. */
export const asValueLike = (text: string, current: unknown): unknown => {
  if (typeof current === 'boolean') return text === 'true';
  return typeof current === 'number' ? Number(text) : text;
};
