/*
 * Builds the addresses of the rewards requests. Every path goes through rentPayUrl; lists that
 * come in pages share one builder, and values that the others place in a path or a query are
 * encoded first.
 */
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';

type Id = number | string;

/**
 * Takes a path and returns the function that makes its addresses: page('v1/coupons')(10, 10)
 * passes v1/coupons?start=10&rows=10 to rentPayUrl. The path must not have a query of its own, as
 * the ? is added here.
 */
const page =
  (path: string) =>
  (start: number, rows: number): string =>
    rentPayUrl(`${path}?start=${start}&rows=${rows}`);

/**
 * An undefined value stays in the query as an empty one: { orderId: 7, rewardType: undefined }
 * gives orderId=7&rewardType=. Values are encoded, so 'a&b' becomes a%26b, but names are used as
 * written.
 */
const query = (fields: Readonly<Record<string, Id | undefined>>): string =>
  Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`)
    .join('&');

export const walletBalanceUrl = (): string => rentPayUrl('v1/wallet/balance');
export const expiringBalanceUrl = (): string => rentPayUrl('v1/wallet/expiring-balance');
export const walletHistoryUrl = page('v3/wallet/history');

export const couponBalanceUrl = (): string => rentPayUrl('v1/coupons/balance');
export const expiringCouponsUrl = (): string => rentPayUrl('v1/coupons/expiring-balance');
export const couponHistoryUrl = page('v3/coupons/history');
export const availableCouponsUrl = page('v1/coupons/available');
export const allCouponsUrl = page('v1/coupons');
export const totalCashbackUrl = (): string => rentPayUrl('v1/coupons/total');
export const convertWalletUrl = (): string => rentPayUrl('v1/coupons/from-wallet');

// Cards
export const couponCardsUrl = page('v1/coupon-cards');
/** The card that an order has earned. */
export const couponCardUrl = (orderId: Id): string =>
  rentPayUrl(`v1/coupon-cards/of-order/${encodeURIComponent(orderId)}`);
/**
 * The coupon is named in the path, the order and the reward type in the query.
 */
export const claimCouponCardUrl = (orderId: Id, couponId: Id, rewardType?: string): string =>
  rentPayUrl(`v1/coupon-cards/${encodeURIComponent(couponId)}/claim?${query({ orderId, rewardType })}`);
export const scratchCardsUrl = page('v1/scratch-cards');
export const scratchCardUrl = (orderId: Id): string =>
  rentPayUrl(`v1/scratch-cards/${encodeURIComponent(orderId)}`);
export const lateClaimedCardsUrl = page('v1/scratch-cards/late-claimed');
export const expiredAmountUrl = (): string => rentPayUrl('v1/scratch-cards/expired-amount');

// The jackpot
export const jackpotWinnersUrl = (winnersPage: string, count: string): string =>
  rentPayUrl(`v1/jackpot/winners?${query({ page: winnersPage, count })}`);
/**
 * The group's config is sent under the name configName.
 */
export const jackpotDataUrl = (groupConfig?: string, groupName?: string): string =>
  rentPayUrl(`v1/config/by-name?${query({ configName: groupConfig, groupName })}`);
export const jackpotWinnerDetailUrl = (): string => rentPayUrl('v1/jackpot/winner-count');

// Coupons of brands
export const rewardsHistoryUrl = (): string => rentPayUrl('v1/rewards/history');
export const unclaimedCouponsUrl = (): string => rentPayUrl('v1/brand-coupons/unclaimed');
export const claimCouponUrl = (): string => rentPayUrl('v1/brand-coupons/claim');
