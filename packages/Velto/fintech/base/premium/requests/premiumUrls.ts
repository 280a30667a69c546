/*
 * Builds the addresses for the plan's requests and sends nothing itself. The exported functions
 * return text made by rentPayUrl or by getServiceUrl, which also takes the name of a service.
 * Values from the caller go in either through query, which encodes a whole set of fields, or
 * through part, where a single value is set into a path or a filter by hand. Nothing is kept
 * between calls, so their order doesn't matter.
 */
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import { getServiceUrl } from '@tavreno/common/frame/network/serviceHosts';
import type { Id } from '../state/planTypes';

/**
 * Encodes a single value, so that a slash, a question mark or an ampersand in it can't change the
 * rest of the address: "a/b" becomes "a%2Fb".
 */
const part = encodeURIComponent;

/** What isn't said stands in no address. */
const query = (fields: Readonly<Record<string, unknown>>): string =>
  new URLSearchParams(
    Object.entries(fields).flatMap(([name, value]) => (value == null ? [] : [[name, String(value)]])),
  ).toString();

// Plans

export const fetchTpPackages = (fields: Readonly<Record<string, unknown>>): string =>
  rentPayUrl(`v1/premium/packages?${query(fields)}`);
/**
 * Only null and undefined fields are left out of the query; 0, false and an empty text are still
 * sent.
 */
export const fetchTpSinglePackage = (pkgId: Id, fields: Readonly<Record<string, unknown>>): string =>
  rentPayUrl(`v1/premium/packages/${part(pkgId)}?${query(fields)}`);
/**
 * The filter's own "==" is written out and just the code is encoded, so "A&B" goes in as "A%26B"
 * and starts no new field.
 */
export const couponDetailsUrl = (couponCode: string): string =>
  getServiceUrl(
    'rentPay',
    `korvasse/v2/offer/coupon-details?filters=couponCode==${part(couponCode)}&serviceObjectTypeId=4&couponStatus=ACTIVE`,
    undefined,
    false,
  );
export const productDetailsUrl = (): string => getServiceUrl('advert', 'product-details', 'v0');

// Buyers

export const postPackageInfoUrl = (profileUuid = ''): string =>
  getServiceUrl('advert', `slots/get-post-package-info?profileUuid=${part(profileUuid)}`, 'v2');
export const getTPPostPurchaseFlag = (entityId: Id): string =>
  rentPayUrl(`v1/premium/orders/${part(entityId)}/add-ons`);

// Orders

export const orderUrl = (): string =>
  getServiceUrl('rentPay', 'castrel/data/v1/entity/order', undefined, false);
/**
 * A null id leaves the filter's value empty, where the template would otherwise write the word
 * "null".
 */
export const orderStatusUrl = (entityId: Id | null): string =>
  `${orderUrl()}/selector?filters=id==${part(entityId ?? '')}`;
export const getTPChatOrders = (): string => rentPayUrl('v1/premium/orders');

// Who left without paying, and what buyers think

export const getTpDropOffDiscountDetailsUrl = (variant: string): string =>
  rentPayUrl(`v1/premium/drop-off-discount?${query({ variant })}`);
export const getTpFeedbackOptionsUrl = (): string => rentPayUrl('v1/premium/drop-off-questions');
/**
 * Without a city the path handed to rentPayUrl ends in a bare "?".
 */
export const getTpMlDiscountUrl = (cityUuid?: string): string =>
  rentPayUrl(`v1/premium/discount?${query({ cityUuid })}`);
export const fetchUserFeedbackRequired = (fields: { readonly orderType: string }): string =>
  rentPayUrl(`v1/premium/ratings/due?${query(fields)}`);
export const fetchTpSuccessFeedbackOptions = (feedbackType: number, orderType: string): string =>
  rentPayUrl(`v1/premium/ratings/options?${query({ feedbackType, orderType })}`);
export const submitTpNpsFeedback = (): string => rentPayUrl('v1/premium/ratings');

// What the plan's pages say, and its sales team

export const fetchTpFaqs = (): string => rentPayUrl('v1/premium/faqs');
export const fetchTestimonials = (): string => rentPayUrl('v1/premium/testimonials');
export const fetchFeaturedIn = (): string => rentPayUrl('v1/premium/featured-in');
export const getAdvertTavrenoPremiumConfig = (): string => rentPayUrl('v1/premium/payment-configuration');
export const teleCrmLeadUrl = (priority: string): string =>
  rentPayUrl(`v1/premium/leads?${query({ priority })}`);
