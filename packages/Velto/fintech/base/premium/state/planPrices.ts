import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { getCouponMetaData } from './coupons';
import type { TpProduct } from './planTypes';

/** To whole rupees. What calculating with fractions adds at the far end doesn't count. */
export const roundUp = (amount: number): number => Math.ceil(Number(amount.toFixed(6)));

/** A price after some per cent of it are taken off: at most all of it. */
export const percentageOff = (price: number, percent: number): number =>
  percent > 0 ? roundUp(price * (1 - Math.min(percent, 100) / 100)) : price;

/** What is paid for an offer, in rupees. */
export const getFinalAmounts = (
  offeredPrice: number | string,
  gstPercent: number | string,
): { gstAmount: number; totalAmount: number } => {
  const price = Number(offeredPrice) || 0;
  const gstAmount = roundUp((price * (Number(gstPercent) || 0)) / 100);
  return { gstAmount, totalAmount: roundUp(price + gstAmount) };
};

/** The price on a plan's card: its own discount is in per cent. */
export const discountAmount = (defaultPrice?: number | string, discount?: number | string | null): number =>
  percentageOff(Number(defaultPrice) || 0, Number(discount) || 0);

/** A price after a coupon or, without one, after the running stage of a countdown. Only per cent are taken off. */
export const getDiscountedValue = (
  couponDetails: unknown,
  price: number | string = 0,
  stage?: unknown,
): number => {
  const { value, value_metric, valueMetric } = fieldsOf(getCouponMetaData(couponDetails) ?? stage);
  const amount = Number(price) || 0;
  return (valueMetric ?? value_metric) === 'PERCENT' ? percentageOff(amount, Number(value) || 0) : amount;
};

/** What a plan costs after the discount of its page, without tax. */
export const getOfferPrice = (
  _fromLink: unknown,
  couponDetails: unknown,
  product: TpProduct | null | undefined,
  stage?: unknown,
): string => {
  const price = product?.product_detail?.[0]?.default_price ?? '';
  return price === '' ? '' : String(getDiscountedValue(couponDetails, price, stage));
};
