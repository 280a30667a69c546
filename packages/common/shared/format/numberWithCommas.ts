/** An amount as the back end or a field gives it. */
export type Amount = number | string | null | undefined;

/** Cuts digits into the Indian groups: the last three, then pairs. */
const groupDigits = (digits: string): string => {
  const upper = digits.slice(0, -3);
  const single = upper.length % 2;
  const pairs = upper.slice(single).match(/../g) ?? [];
  return [...(single ? [upper.slice(0, 1)] : []), ...pairs, digits.slice(-3)].join(',');
};

/** Takes the commas and rupee signs out of a written amount. */
export const ungrouped = (value: number | string): string => String(value).replace(/,|₹\s?/g, '');

/**
 * Writes an amount with Indian digit grouping and keeps its decimals as they are.
 * The minus sign is dropped: callers put their own sign in front.
 */
export const numberWithCommas = (value: Amount | false): string => {
  if (value == null || value === false || value === '' || Number.isNaN(value)) return '';
  const text = ungrouped(value);
  const amount = Number(text);
  if (amount > 0 && amount < 1) return amount.toFixed(3);

  const point = text.indexOf('.');
  const whole = point < 0 ? text : text.slice(0, point);
  const decimals = point < 0 ? '' : text.slice(point + 1);
  const digits = /^\s*[+-]?0*(\d+)/.exec(whole)?.[1] ?? '0';
  return groupDigits(digits) + (decimals && `.${decimals}`);
};
