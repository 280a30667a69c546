import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';

/** What the first coupon of an answer gives, if there is one. */
export const getCouponMetaData = (couponDetails: unknown): unknown => {
  const [first] = Array.isArray(couponDetails) ? (couponDetails as unknown[]) : [];
  const { coupons } = fieldsOf(first);
  return fieldsOf(Array.isArray(coupons) ? coupons[0] : undefined).meta_data;
};

const PERCENT = 'PERCENT';

/** What the first coupon of an answer takes off. A plan's price is lowered by per cent only. */
export const percentOfCoupon = (couponDetails: unknown): number => {
  const { value, value_metric, valueMetric } = fieldsOf(getCouponMetaData(couponDetails));
  return (valueMetric ?? value_metric ?? PERCENT) === PERCENT ? Number(value) || 0 : 0;
};

/** Whether an answer about a code has a coupon that lowers the price. */
export const checkCouponExist = (couponDetails: unknown): boolean => percentOfCoupon(couponDetails) > 0;

const LONGEST_CODE = 50;

/** Whether it is worth asking for a typed code. */
export const validateCoupon = (code: string | null | undefined): boolean =>
  /[a-z\d]/i.test(code ?? '') && (code ?? '').trim().length <= LONGEST_CODE;
