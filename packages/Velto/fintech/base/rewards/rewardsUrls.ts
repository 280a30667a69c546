import { rentPayUrl } from '../shared/rentPayUrl';

const page =
  (path: string) =>
  (start: number, rows: number): string =>
    rentPayUrl(`${path}?start=${start}&rows=${rows}`);

export const walletBalanceUrl = (): string => rentPayUrl('v1/wallet/balance');
export const expiringBalanceUrl = (): string => rentPayUrl('v1/wallet/expiring-balance');
export const walletHistoryUrl = page('v3/wallet/history');

export const couponBalanceUrl = (): string => rentPayUrl('v1/coupons/balance');
export const availableCouponsUrl = page('v1/coupons/available');
export const allCouponsUrl = page('v1/coupons');
