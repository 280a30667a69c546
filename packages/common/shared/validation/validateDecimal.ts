/** Keeps the digits of a typed amount and its first decimal point. */
export const validateDecimal = (text: string): string => {
  const [whole = '', ...decimals] = text.split('.').map((part) => part.replace(/\D/g, ''));
  return decimals.length > 0 ? `${whole}.${decimals.join('')}` : whole;
};
