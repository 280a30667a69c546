/** 1.5 Lac, 20 K. The unit follows the price as it was before it is rounded. */
export const formatPriceShort = (value: number, kDigits = 0, lacDigits = 0, crDigits = 0): string => {
  if (value >= 10_000_000) return `${(value / 10_000_000).toFixed(crDigits)} Cr`;
  if (value >= 100_000) {
    const lacs = (value / 100_000).toFixed(lacDigits);
    return `${lacs} ${Number.parseInt(lacs, 10) === 1 ? 'Lac' : 'Lacs'}`;
  }
  return value >= 1000 ? `${(value / 1000).toFixed(kDigits)} K` : `${Math.trunc(value)} `;
};
