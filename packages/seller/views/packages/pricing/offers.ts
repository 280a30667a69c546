import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { FomoDiscount } from './fomoDataParsed';
import { calculateOwnerVoucherDis, getFlashData, getFlashDis, type FlashDiscountData } from './vouchers';

const [, FOR_SOME_LISTINGS] = SELLER_CONSTANTS.OFFER_TYPE;
const PERCENT = 'PERCENT';

export interface Coupon {
  readonly code?: string;
  readonly offerId?: number | string;
  readonly isflashVoucher?: boolean;
  readonly isVoucher?: boolean;
  readonly meta_data?: {
    readonly entityType?: string;
    readonly value?: number | string;
    /** "PERCENT"; else rupees. */
    readonly valueMetric?: string;
  };
}

/** An offer's coupons, and what is said of them. */
export interface OfferCoupon {
  readonly coupons?: readonly Coupon[];
  readonly placeholders?: readonly { key: string; keyType: string; value: string }[];
  readonly offerType?: string;
  readonly valid_from?: unknown;
  readonly valid_to?: unknown;
}

export interface OwnerOffer {
  readonly couponCode?: string;
  readonly category?: string;
  /** None: it holds for all of them. */
  readonly listingIds?: readonly (number | string)[];
  readonly coupon?: OfferCoupon;
}

/** An offer with how much it gives. */
export interface BestPercentOffer extends OfferCoupon, Coupon {
  readonly value?: number | string;
  readonly valueMetric?: string;
}

/** What the first coupon of an offer takes off. Per cents are cut to whole rupees. */
export const getCouponDiscountVal = ({ coupons }: OfferCoupon = {}, price: number): number => {
  const { value, valueMetric } = coupons?.[0]?.meta_data ?? {};
  const amount = numberOf(value);
  return valueMetric === PERCENT ? Math.trunc(price * (amount / 100)) : amount;
};

/** The chosen offer, else the one with the most per cent; of equal ones the first. */
export const getBestPercentOffer = ({
  offers = [],
  selectedOffer = {},
  flashDiscountData = {},
}: {
  offers?: readonly OwnerOffer[];
  selectedOffer?: OfferCoupon;
  flashDiscountData?: FlashDiscountData;
}): BestPercentOffer | null => {
  if (!isEmpty(selectedOffer))
    return { ...selectedOffer, value: selectedOffer.coupons?.[0]?.meta_data?.value };
  const { shouldShowVoucher, voucherData } = flashDiscountData;
  const flash = shouldShowVoucher ? [{ coupon: getFlashData(getFlashDis(voucherData)) }] : [];
  const found = [...flash, ...offers]
    .filter(({ category }: OwnerOffer) => category !== FOR_SOME_LISTINGS)
    .flatMap(({ coupon = {} }): BestPercentOffer[] =>
      (coupon.coupons ?? [])
        .filter(({ meta_data: facts }) => facts?.valueMetric === PERCENT)
        .map((one) => ({
          ...one,
          offerType: coupon.offerType,
          placeholders: coupon.placeholders,
          valid_from: coupon.valid_from,
          valid_to: coupon.valid_to,
          value: one.meta_data?.value,
          valueMetric: one.meta_data?.valueMetric,
          coupons: coupon.coupons,
        })),
    );
  return found.reduce<BestPercentOffer | null>(
    (best, one) => (best && numberOf(one.value) <= numberOf(best.value) ? best : one),
    null,
  );
};

/** What the running stage of the countdown takes off. */
export const getFomoDiscountValue = ({
  discountedPrice = 0,
  activeDiscount = {},
}: {
  discountedPrice?: number;
  activeDiscount?: Partial<FomoDiscount>;
}): number => calculateOwnerVoucherDis(discountedPrice, activeDiscount.otherInfo);

/** A package's price with the best offer and the countdown, as its card tells it. */
export const getCumulativeFOMOAndBestDiscount = ({
  discountedPrice = 0,
  bestDiscount,
  activeDiscount,
  hideDiscounts = false,
}: {
  discountedPrice?: number;
  bestDiscount?: OfferCoupon | null;
  activeDiscount?: Partial<FomoDiscount>;
  hideDiscounts?: boolean;
}) => {
  const saved = hideDiscounts
    ? 0
    : getFomoDiscountValue({ discountedPrice, activeDiscount }) +
      getCouponDiscountVal(bestDiscount ?? {}, discountedPrice);
  const afterDiscountedValue = Math.max(0, discountedPrice - saved);
  return {
    preDiscountedValue: discountedPrice,
    afterDiscountedValue,
    isDiscountProvided: afterDiscountedValue < discountedPrice,
  };
};
