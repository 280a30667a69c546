import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PackagePriceInfo } from '../owner/packagePrices';
import { getCouponDiscountVal, type OfferCoupon } from './offers';
import {
  calculateOwnerVoucherDis,
  getOptOutDiscountValue,
  isDropOffDiscount,
  type FlashDiscountData,
  type Voucher,
} from './vouchers';

const { OWNER_UPSELL_BANNER, OWNER_RENEW_BANNER } = SELLER_CONSTANTS;

/** The package that is being ordered. */
export interface OwnerOrderPlan {
  /** Its key. */
  readonly name?: string;
  readonly data?: PackagePriceInfo;
  readonly service?: string;
  /** No discount holds for it. */
  readonly blockedAllDiscount?: boolean;
  /** What can be bought with it. */
  readonly addOnData?: unknown;
}

export interface SelectedAddOn {
  readonly data?: { readonly pkg?: PackagePriceInfo };
}

/** What may lower the price of an order, or add to it. */
export interface OrderTerms {
  flashDiscountData?: FlashDiscountData;
  /** Above 0 once the owner has taken the offer for those about to leave. */
  optOutDiscount?: number;
  /** The discounts for this listing's upgrade and renewal. */
  upsellInfo?: Voucher;
  renewInfo?: Voucher;
  /** Without it the chosen offer takes nothing off. */
  couponCode?: string;
  isPkgChangeable?: boolean;
  /** Where the owner comes from. */
  originalSource?: string;
  selectedOffer?: OfferCoupon;
  fomoDiscountedValue?: number;
  selectedAddOns?: readonly SelectedAddOn[];
  /** In per cent. */
  gst?: number;
}

/** The order is an upgrade or a renewal: those have a discount of their own, and no coupons. */
export const isPkgChangeable = (source = ''): boolean =>
  source === OWNER_UPSELL_BANNER || source === OWNER_RENEW_BANNER;
export const isDiscountVoucher = isPkgChangeable;

/** What makes an upgrade or a renewal cheaper, if it does. */
export const getSpecialVoucher = (
  discountedPrice: number,
  { upsellInfo, renewInfo, isPkgChangeable: isChangeable, originalSource }: OrderTerms,
): Voucher | undefined =>
  [originalSource === OWNER_UPSELL_BANNER && upsellInfo, isChangeable && renewInfo].find(
    (voucher): voucher is Voucher => !!voucher && calculateOwnerVoucherDis(discountedPrice, voucher) > 0,
  );

export const calculateSpecialDis = (discountedPrice: number, terms: OrderTerms): number =>
  calculateOwnerVoucherDis(discountedPrice, getSpecialVoucher(discountedPrice, terms));

export const getCumulativeAddOnPkgValue = ({
  selectedAddOnData = [],
}: {
  selectedAddOnData?: readonly SelectedAddOn[];
}): number => selectedAddOnData.reduce((sum, { data }) => sum + numberOf(data?.pkg?.discountedPrice), 0);

/** What is taken off, by what does it: `special` is that of an upgrade or a renewal. */
export type OrderSavings = Readonly<Record<'special' | 'coupon' | 'countdown' | 'dropOff', number>>;

const NO_SAVINGS: OrderSavings = { special: 0, coupon: 0, countdown: 0, dropOff: 0 };

/** All that takes something off. Each counts from the package's full price. */
const savingsOf = (
  { data, blockedAllDiscount }: OwnerOrderPlan,
  terms: OrderTerms,
  specialDis: number,
): OrderSavings => {
  const price = numberOf(data?.discountedPrice);
  const { selectedOffer, flashDiscountData, originalSource } = terms;
  if (blockedAllDiscount) return NO_SAVINGS;
  const coupon =
    terms.couponCode && !isDiscountVoucher(originalSource) ? getCouponDiscountVal(selectedOffer, price) : 0;
  const countdown = specialDis ? 0 : (terms.fomoDiscountedValue ?? 0);
  const dropOff = isDropOffDiscount(terms.optOutDiscount)
    ? getOptOutDiscountValue({ flashDiscountData, discountedPrice: price })
    : 0;
  const special = isDiscountVoucher(originalSource) ? specialDis : 0;
  return { special, coupon, countdown, dropOff };
};

export interface PricedOrder {
  /** To be paid, without the taxes. Never below 0. */
  subTotal: number;
  totalSavings: number;
  savings: OrderSavings;
  /** What is bought with the package. */
  addOns: number;
  /** The package's price with its coupon alone. */
  salesPrice: number;
  tax: number;
  total: number;
}

/** What an order costs. Whoever shows a part of it takes it from here, so that all of them tell the same. */
export const priceOrder = (plan: OwnerOrderPlan = {}, terms: OrderTerms = {}): PricedOrder => {
  const price = numberOf(plan.data?.discountedPrice);
  const specialDis = calculateSpecialDis(price, terms);
  const savings = savingsOf(plan, terms, specialDis);
  const saved = Object.values(savings).reduce((sum, one) => sum + one);
  // An upgrade or a renewal with a discount of its own is ordered alone.
  const takesAddOns = !isEmpty(plan.addOnData) && !specialDis;
  const addOns = takesAddOns ? getCumulativeAddOnPkgValue({ selectedAddOnData: terms.selectedAddOns }) : 0;
  const full = price + addOns;
  const totalSavings = Math.min(saved, full);
  const subTotal = full - totalSavings;
  const isFlash = terms.selectedOffer?.coupons?.[0]?.isflashVoucher === true;
  const tax = Math.trunc((numberOf(terms.gst) / 100) * subTotal);
  return {
    subTotal,
    totalSavings,
    savings,
    addOns,
    salesPrice: Math.max(0, price - (isFlash ? 0 : savings.coupon)),
    tax,
    total: subTotal + tax,
  };
};

/** The same for the package by itself, beside its prices before discounts. */
export const getAmountData = (plan: OwnerOrderPlan, terms: OrderTerms) => {
  const { subTotal, tax } = priceOrder(plan, { ...terms, selectedAddOns: [] });
  const { discountedPrice, markupPrice } = plan.data ?? {};
  return { payableAmount: subTotal, tax, discountedPrice, markupPrice };
};

/** Whether an order is cheaper by a voucher of any kind. */
export const isDiscountListVoucherAvl = ({
  flashDiscountData = {},
  upsellInfo,
  renewInfo,
  isPkgChangeable: isChangeable = false,
  optOutDiscount,
}: OrderTerms): boolean =>
  Boolean(flashDiscountData.shouldShowVoucher) ||
  (Boolean(flashDiscountData.shouldShowModal) && isDropOffDiscount(optOutDiscount)) ||
  (isChangeable && !(isEmpty(upsellInfo) && isEmpty(renewInfo)));
