import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG } = SELLER_CONSTANTS;

export type ListingService = typeof SERVICE_BUY | typeof SERVICE_RENT | typeof SERVICE_PG;

/** The brokers' new screen has one list for all services. */
export const REVAMP_LIST = 'revamp';

/** The list in which a service's homes or commercial listings stand. */
export const listingKey = (service: string, isCommercial = false): string =>
  `${isCommercial ? 'commercial' : 'residential'}/${service}`;
