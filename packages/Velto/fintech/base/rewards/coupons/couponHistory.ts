import { instant } from '@tavreno/common/shared/dates/instant';
import type { Coupon } from './CouponActions';

/** The coupons of one year. */
export interface CouponsOfYear {
  readonly title: number;
  readonly data: readonly Coupon[];
}

interface State {
  readonly allCoupons: { readonly data: readonly CouponsOfYear[] };
}

/** Joins a page to the years that are there; the first page replaces them. They keep the back end's order. */
export const updateHistory = (
  { allCoupons }: State,
  start: number,
  page: readonly Coupon[],
): readonly CouponsOfYear[] => {
  const sections = start === 0 ? [] : [...allCoupons.data];
  for (const coupon of page) {
    const title = instant(coupon.createdAt).year();
    const last = sections.at(-1);
    if (last?.title === title) sections[sections.length - 1] = { title, data: [...last.data, coupon] };
    else sections.push({ title, data: [coupon] });
  }
  return sections;
};
