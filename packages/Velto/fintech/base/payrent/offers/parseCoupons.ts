interface Coupon {
  readonly couponCode?: string;
}

/**
 * The coupons that a fee has counted in. One that isn't among the payer's known ones stays as its code: the next request
 * for the fee must name it, or the discount is gone.
 */
export const parseCoupons = <Known extends Coupon>(
  appliedCodes: readonly string[] = [],
  available: readonly Known[] = [],
): (Known | { couponCode: string })[] =>
  appliedCodes.map((code) => available.find(({ couponCode }) => couponCode === code) ?? { couponCode: code });
