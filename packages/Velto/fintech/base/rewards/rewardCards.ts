import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

export const SCRATCH_CARD_STATUS = {
  CLAIMED: 'CLAIMED',
  UNCLAIMED: 'UNCLAIMED',
  REDEEMED: 'REDEEMED',
  EXPIRED: 'EXPIRED',
  ACQUIRED: 'ACQUIRED',
  APPLIED: 'APPLIED',
} as const;

type Status = string | null | undefined;

const { CLAIMED, UNCLAIMED, REDEEMED, EXPIRED, ACQUIRED, APPLIED } = SCRATCH_CARD_STATUS;

const oneOf =
  (...statuses: readonly string[]) =>
  (status: Status): boolean =>
    status != null && statuses.includes(status);

export const isClaimed = oneOf(CLAIMED, REDEEMED, ACQUIRED, APPLIED);
/** Its cashback was spent. */
export const isRedeemed = oneOf(REDEEMED, APPLIED);
export const isUnclaimed = oneOf(UNCLAIMED);
export const isExpired = oneOf(EXPIRED);

export const GIFT_CARD_TYPES = { JACKPOT: 'Jackpot', NORMAL: 'Normal' } as const;

/** Rupees. Less than that is no win. */
export const MinAmountToRedeem = 2;
export const isValidAmountToClaim = (amount: number): boolean => amount >= MinAmountToRedeem;

// Days before its end from which a card says in how many days, or on which day, it expires.
export const expireInThreshold = 3;
export const expiresOnThreshold = 30;

// Gradients
export const giftCardBgColors = [COLORS.lightGrey_215, COLORS.lightBlack_62, COLORS.lightGrey3D] as const;
export const giftCardClColors = [COLORS.green_102_230_0, COLORS.tiffanyBlue] as const;
export const giftCardClColorsJackpot = [
  COLORS.green_102_230_0,
  COLORS.green_102_230_077,
  COLORS.tiffanyBlue,
] as const;
export const giftCardUnExInColors = [COLORS.red_214_67_0, COLORS.red_214_67_1] as const;

type Time = number | string | null;

/** A reward as the rewards service lists it. */
export interface RewardItem extends AnswerFields {
  /** The card's own order … */
  readonly entityId?: number | string;
  /** … and that of the payment which earned it. */
  readonly orderId?: number | string;
  readonly rewardStatus?: string;
  /** The cashback in rupees. */
  readonly discount?: number;
  /** Of the payment. */
  readonly status?: string;
  readonly createdAt?: Time;
  readonly updatedAt?: Time;
  readonly expiredAt?: Time;
  readonly expirationDate?: Time;
  readonly walletAmountExpirationDate?: Time;
  readonly claimedAfterExpiration?: boolean;
  readonly isExpiredAfterClaimed?: boolean;
  readonly rentType?: string;
  readonly jackpotCard?: boolean;
  readonly powerUserCard?: boolean;
  readonly rewardCode?: string;
  readonly couponId?: number | string;
}

/** A card with cashback, as the screens read it. Of an answer about a single card, only some fields are there. */
export interface RewardCardRecord extends AnswerFields {
  readonly orderId?: number | string;
  readonly mainOrderId?: number | string;
  readonly status?: string;
  readonly amount?: number;
  readonly jackpotCard?: boolean;
  readonly createdAt?: Time;
  readonly updatedAt?: Time;
  readonly expiredAt?: Time;
  readonly expirationDate?: Time;
  readonly walletAmountExpirationDate?: Time;
  readonly paymentStatus?: string;
  /** Null for an expired card. */
  readonly noOfDaysLeftForExpiry?: number | null;
  readonly claimedAfterExpiration?: boolean;
  readonly rentType?: string;
}

export interface CouponCardRecord extends RewardCardRecord {
  readonly isExpiredAfterClaimed?: boolean;
  readonly couponId?: number | string;
  readonly rewardCode?: string;
}

/** A card, or what its request has failed with. */
export interface CardEntry<Card = RewardCardRecord> {
  readonly data?: Card;
  readonly error?: unknown;
}

/** Cards under their ids. */
export type CardEntries<Card = RewardCardRecord> = Readonly<Record<string, CardEntry<Card>>>;
