/*
 * Builds the two addresses to which setuEpics posts its requests.
 */
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';

export const setuLinkUrl = (): string => rentPayUrl('v1/bills/link');
export const setuOrderUrl = (): string => rentPayUrl('v1/bills/orders');
