/** What is left of a fee, in whole rupees. */
export const getDiscountedConvFees = (fee: number, discount: number): number =>
  Math.floor((fee * (100 - discount)) / 100);

const PERCENT_OF_PERCENT = 100 * 100;
const STEP = 100;

/** Two of the factors are in percent. The rupees are rounded up to full hundreds. */
export const calculateSavings = (...factors: readonly [number, number, number, number, number]): number => {
  const product = factors.reduce((all, factor) => all * factor, 1);
  return Math.ceil(Math.floor(product / PERCENT_OF_PERCENT) / STEP) * STEP;
};
