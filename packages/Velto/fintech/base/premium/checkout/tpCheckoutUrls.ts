/*
 * Builds the rent-pay URLs for the checkout's requests, encoding each value that goes into a
 * query.
 */
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';

/**
 * Keeps a value such as `a&b` within its parameter, as `a%26b`.
 */
const part = encodeURIComponent;

export const getTpCreateOrderUrl = (): string => rentPayUrl('v1/premium/orders');

export const getTpSavedCards = (orderType: string): string =>
  rentPayUrl(`v1/checkout/saved-cards?orderType=${part(orderType)}`);

export const checkEligibilityRazorPay = (): string => rentPayUrl('v1/checkout/eligibility');

export const offerOnRazorPayApi = (configGroup: string): string =>
  rentPayUrl(`v1/checkout/configuration?group=${part(configGroup)}`);
