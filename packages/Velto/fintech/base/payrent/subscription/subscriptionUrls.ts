/*
 * Builds the addresses of the subscription, its orders, its questions and its terms, each a
 * `v1/subscription` path handed to `rentPayUrl`.
 */
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';

export const subscriptionUrl = (): string => rentPayUrl('v1/subscription');
export const subscriptionOrdersUrl = (): string => rentPayUrl('v1/subscription/orders');
export const subscriptionFaqsUrl = (): string => rentPayUrl('v1/subscription/faqs');
export const subscriptionTermsUrl = (): string => rentPayUrl('v1/subscription/terms');
