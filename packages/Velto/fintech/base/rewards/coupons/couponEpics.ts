import { numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { answeredData } from '../answeredData';
import { rewardsPage, rowsOf } from '../rewardsPage';
import { allCouponsUrl, availableCouponsUrl, couponBalanceUrl } from '../rewardsUrls';
import { CouponActions, type Coupon, type CouponCountBalance, type CouponPage } from './CouponActions';

const PAUSE = 200;

const timeOf = (value: unknown): number | string | undefined =>
  typeof value === 'number' || typeof value === 'string' ? value : undefined;

const readCoupon = (row: AnswerFields): Coupon => ({
  ...row,
  couponCode: textOf(row.couponCode),
  title: textOf(row.title) || undefined,
  discount: numberOf(row.discount),
  createdAt: timeOf(row.createdAt),
  expirationDate: timeOf(row.expirationDate),
});

const readPage = (
  { rewards, moreRecords }: AnswerFields,
  page: Pick<CouponPage, 'start' | 'rows'>,
): CouponPage => ({ ...page, data: rowsOf(rewards).map(readCoupon), moreRecords: moreRecords === true });

const fetchAvailableCoupon = suiteRequest(
  rewardsPage({
    on: CouponActions.fetchAvaialableCoupon,
    url: availableCouponsUrl,
    came: (data, page) => CouponActions.fetchAvailableCouponSuccess(readPage(data, page)),
    failed: CouponActions.fetchAvailableCouponail,
  }),
);

const fetchAllCoupon = suiteRequest(
  rewardsPage({
    on: CouponActions.fetchAllCoupons,
    url: allCouponsUrl,
    came: (data, page) => CouponActions.fetchAllCouponsSuccess(readPage(data, page)),
    failed: CouponActions.fetchAllCouponsFailure,
  }),
);

const readCountBalance = (data: AnswerFields): CouponCountBalance => ({
  ...data,
  activeCouponCount: numberOf(data.activeCouponCount),
  totalCouponAmount: numberOf(data.totalCouponAmount),
});

const fetchCouponCountBalance = suiteRequest({
  on: CouponActions.fetchCouponCountBalance,
  debounce: PAUSE,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(couponBalanceUrl(), headersWithAuthToken(state)).pipe(answeredData),
  answer: readCountBalance,
  done: (data) => CouponActions.fetchCouponCountBalanceSuccess(readCountBalance(data)),
  failed: () => CouponActions.fetchCouponCountBalanceFailure(null),
});

/** The coupons that a payer holds: those for the payment at hand, and all that there ever were. */
export const couponEpics = [fetchAvailableCoupon, fetchAllCoupon, fetchCouponCountBalance];
