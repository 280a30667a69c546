/*
 * Builds the addresses of the insurance requests, each a path handed to rentPayUrl. They are
 * functions, so the address is worked out at each call and not when the module loads.
 */
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';

export const rentProtectUrl = (): string => rentPayUrl('v1/insurance/rent-protect');
export const cyberInsuranceUrl = (): string => rentPayUrl('v1/insurance/cyber');

/**
 * Escapes an id before it goes into a path: 'a/b' becomes 'a%2Fb' and stays one segment.
 */
const part = encodeURIComponent;

export const insurancePoliciesUrl = (): string => rentPayUrl('v1/insurance/policies');
export const createOrderForVelto = (): string => rentPayUrl('v1/insurance/orders');
export const getStatusByEntityId = (entityId: number | string): string =>
  rentPayUrl(`v1/insurance/orders/${part(entityId)}/status`);
export const saveInsurancePersonalDetails = (): string => rentPayUrl('v1/insurance/personal-details');
export const fetchIlpTestimonials = (): string => rentPayUrl('v1/insurance/testimonials');
export const fetchIlpMediaCoverage = (): string => rentPayUrl('v1/insurance/media-coverage');
export const fetchInsuranceFaqs = (): string => rentPayUrl('v1/insurance/faqs');
