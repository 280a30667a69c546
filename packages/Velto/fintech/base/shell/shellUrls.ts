import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';

/** Whether the suite's services are offered where the user is. */
export const fetchRestrictedUser = (): string => rentPayUrl('v1/services-offered');
