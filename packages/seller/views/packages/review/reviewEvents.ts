/*
 * Turns an order under review into the labels that go out with its analytics events, and into the
 * payment data kept for reports. The base label mixes the user's details from the store with the
 * route params, and callers may add to it through an extra label. Discounts are gathered from the
 * order's terms and its countdown, with a cap on which of them are listed. The functions here
 * change no state: they read what they are given, and only the two senders pass anything on,
 * through trackEvent.
 */
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { trackEvent } from '../../shared/analytics';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import type { OwnerOrder } from '../order/OwnerOrder';
import { getAmountData } from '../pricing/orderPrice';
import {
  getFlashDis,
  getOptOutDis,
  isDropOffDiscount,
  type OwnerVoucher,
  type Voucher,
} from '../pricing/vouchers';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';
import type { ReviewedOrder } from './reviewRoutes';

const { ORDER_REVIEW, ORDER_REVIEW_SCREEN } = SCREENS;
const { ORDER_REVIEW_PAGE, VOUCHER, fomo } = REVIEW_TEXTS;

/**
 * The caller's own hook name wins, then the one from the route, then the page's default. Empty
 * texts count as absent because of ||, so hookOf({ hook_name: '' }) still gives ORDER_REVIEW_PAGE.
 */
const hookOf = ({ hook_name: name, hook_screen: screen }: ReviewedOrder, own = '') => ({
  hook_name: own || name || ORDER_REVIEW_PAGE,
  hook_screen: screen || ORDER_REVIEW,
});

/** What each event of the review tells. */
export const getReviewLabel = (
  state: SellerState,
  params: ReviewedOrder,
  extra: Label = {},
  hookName = '',
): Label => {
  const { COMMERCIAL, RESIDENTIAL } = PROPERTY_CATEGORY_TYPES;
  // The order of the fields decides who wins. An extra label can replace anything above its
  // spread, such as screen_name, but not the source, the package category or the hook fields below
  // it. An extra "from" is preferred, and the one of the route fills in when it is null or
  // undefined.
  return {
    profile_id: UserSelectors.getProfileUuid(state),
    owner_name: UserSelectors.getUserName(state),
    phone_number: UserSelectors.getUserPhoneNos(state),
    user_type: SELLER_CONSTANTS.OWNER,
    service_type: params.service,
    screen_name: params.screen || ORDER_REVIEW_SCREEN,
    screen: ORDER_REVIEW_SCREEN,
    ...extra,
    originalSource: params.originalSource,
    from: extra.from ?? params.from,
    package_category_selected: (params.isCommercial ? COMMERCIAL : RESIDENTIAL).title,
    ...hookOf(params, hookName),
  };
};

export const sendReviewEvent = (
  state: SellerState,
  params: ReviewedOrder,
  action: string,
  extra?: Label,
): void => trackEvent(EC.OWNER_PAYMENT, action, getReviewLabel(state, params, extra));

/** The sales team hears of an order, or the gateway opens for it. */
export const sendOrderTold = (params: ReviewedOrder, hookName = ''): void =>
  trackEvent(
    Analytics.EVENT_CATEGORY.OWNER,
    Analytics.EVENT_ACTION.PAYMENT_GATEWAY_VIEWED,
    hookOf(params, hookName),
  );

/** Above it, only what was promised for this moment is told. */
const HIGH = 50;

/**
 * A voucher with a fixed amount counts as 0 here, since it can't be added to percentages. The
 * default lets an absent voucher through as 0 too.
 */
const percentOf = ({ amount, discountAmountType: type }: Voucher = {}): number =>
  type === 'percentage' ? numberOf(amount) : 0;

/**
 * Lists the discounts for the report. With a drop-off of 10 percent, a coupon of 20, a countdown
 * of 15 and a flash discount of 10 the sum is 55, above HIGH, so only drop-off and countdown are
 * listed. With a flash discount of 5 the sum is exactly 50, and all four are.
 */
const discountsOf = ({ terms, countdown }: OwnerOrder) => {
  const { flashDiscountData, optOutDiscount, selectedOffer } = terms;
  const coupon = selectedOffer?.coupons?.[0];
  const flash = getFlashDis(flashDiscountData?.voucherData);
  // The empty object stands for no drop-off discount: it adds 0 to the sum and yields no entry
  // below.
  const dropOff = isDropOffDiscount(optOutDiscount) ? getOptOutDis(flashDiscountData?.voucherData) : {};
  const value = coupon?.meta_data?.value;
  const sum = percentOf(dropOff) + numberOf(value) + percentOf(countdown) + percentOf(flash);
  // Answers a list of one entry or none, so that it can be spread into the result without a check.
  // An amount of 0 gives none.
  const voucher = ({ entityType, amount }: OwnerVoucher) =>
    amount ? [{ discount_type: VOUCHER, discount_name: entityType?.name, discount_amount: amount }] : [];
  return [
    ...voucher(dropOff),
    ...(value && sum <= HIGH
      ? [{ discount_type: coupon.meta_data?.entityType, discount_name: coupon.code, discount_amount: value }]
      : []),
    ...(sum <= HIGH ? voucher(flash) : []),
    ...(countdown
      ? [{ discount_type: VOUCHER, discount_name: fomo, discount_amount: countdown.amount }]
      : []),
  ];
};

/** What reports know of a payment that begins. They are built on these names, though some say the opposite. */
export const getExtraGAData = (order: OwnerOrder, opportunityId: unknown) => {
  const { plan, price, service, item } = order;
  // With a payableAmount of 1000, a tax of 180 and a discountedPrice of 800, the report gets
  // '1000' as discountedPrice, '800' as payableAmount, '1180' with tax and '200' as the total
  // discount. Renaming the keys to fit their values would change what the reports read.
  const { payableAmount, tax, discountedPrice = 0 } = getAmountData(plan, order.terms);
  const packageId = wordOf(plan.data?.packageId);
  return {
    opportunity_id: wordOf(opportunityId),
    serviceType: service.toUpperCase(),
    pkgName: plan.name,
    pkgAmount: String(price.total),
    pkgId: packageId,
    package_id: packageId,
    listingId: wordOf(item?.id),
    paymentData: {
      discountedPrice: String(payableAmount),
      payableAmount: String(discountedPrice),
      payableAmountWithTax: String(payableAmount + tax),
      discounts: discountsOf(order),
      totalDiscountAtCheckout: String(payableAmount - discountedPrice),
    },
  };
};
