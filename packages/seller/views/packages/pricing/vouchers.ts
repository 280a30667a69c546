import { numberIn, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import type { OfferCoupon } from './offers';

/** Takes something off a price: so many per cent, or so many rupees. */
export interface Voucher {
  readonly id?: number | string;
  readonly amount?: number | string;
  /** "percentage"; else rupees. */
  readonly discountAmountType?: string;
  readonly [field: string]: unknown;
}

export interface OwnerVoucher extends Voucher {
  readonly used?: boolean;
  /** In milliseconds. Not every voucher ends. */
  readonly expiryDate?: number | string;
  /** Says for what it is. */
  readonly entityType?: { readonly name?: string };
  readonly extraData?: unknown;
}

/** The vouchers of an owner, and which of them may be offered now. */
export interface FlashDiscountData {
  readonly voucherData?: readonly OwnerVoucher[];
  /** The flash voucher. */
  readonly shouldShowVoucher?: boolean;
  /** The one for an owner who is about to leave. */
  readonly shouldShowModal?: boolean;
}

const FLASH = 'flash_discount_offer';
const DROP_OFF = 'drop_off_discount';
const PERCENTAGE = 'percentage';

const isPercentage = ({ discountAmountType: type }: Voucher): boolean => type === PERCENTAGE;

/** What a voucher takes off, in whole rupees. */
export const calculateOwnerVoucherDis = (price: number, voucher: Voucher = {}): number => {
  const amount = Math.max(0, numberOf(voucher.amount));
  return Math.round(isPercentage(voucher) ? (price * amount) / 100 : amount);
};

const find = (vouchers: readonly OwnerVoucher[] = [], kind: string): OwnerVoucher =>
  vouchers.find(({ entityType }) => entityType?.name === kind) ?? {};

export const getFlashDis = (vouchers?: readonly OwnerVoucher[]): OwnerVoucher => find(vouchers, FLASH);
export const getOptOutDis = (vouchers?: readonly OwnerVoucher[]): OwnerVoucher => find(vouchers, DROP_OFF);

const isLeft = ({ entityType, used, expiryDate }: OwnerVoucher): boolean =>
  entityType !== undefined && !used && (numberIn(expiryDate) ?? Infinity) > Date.now();

export const getFlashDiscountVoucherVisibility = (vouchers?: readonly OwnerVoucher[]): boolean =>
  isLeft(getFlashDis(vouchers));
/** Whether who is about to leave can be offered something. */
export const getModalVisibility = (vouchers?: readonly OwnerVoucher[]): boolean =>
  isLeft(getOptOutDis(vouchers));

/** 10% or ₹500 */
export const getDisInAptUnits = ({ discountAmountType, amount = 0 }: Voucher): string =>
  isPercentage({ discountAmountType }) ? `${amount}%` : `₹${amount}`;

/** The flash voucher in the form of an offer. */
export const getFlashData = (voucher: Voucher = {}): OfferCoupon => {
  const value = numberOf(voucher.amount);
  return {
    coupons: [
      {
        code: `FLASH${value}`,
        offerId: '',
        isflashVoucher: true,
        isVoucher: true,
        meta_data: { entityType: 'OFFER', value, valueMetric: isPercentage(voucher) ? 'PERCENT' : 'AMOUNT' },
      },
    ],
    placeholders: [
      {
        key: 'bigText',
        keyType: 'String',
        value: `Get extra ${getDisInAptUnits({ ...voucher, amount: value })} off on all owner packages`,
      },
    ],
  };
};

/** What an owner saves who was about to leave, and stays. */
export const getOptOutDiscountValue = ({
  flashDiscountData = {},
  discountedPrice = 0,
}: {
  flashDiscountData?: FlashDiscountData;
  discountedPrice?: number;
}): number => calculateOwnerVoucherDis(discountedPrice, getOptOutDis(flashDiscountData.voucherData));

export const isDropOffDiscount = (optOutDiscount = 0): boolean => optOutDiscount > 0;

/** The same voucher, for the order of an add-on. */
export const getAddOnDropOffDiscount = ({
  flashDiscountData = {},
  optOutDiscount = 0,
}: {
  flashDiscountData?: FlashDiscountData;
  optOutDiscount?: number;
}): { id: number | string; optOutDiscountData: OwnerVoucher } | null => {
  const voucher = getOptOutDis(flashDiscountData.voucherData);
  return voucher.id && isDropOffDiscount(optOutDiscount)
    ? { id: voucher.id, optOutDiscountData: voucher }
    : null;
};
