import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { SERVICE_BUY, SERVICE_SELL } = SELLER_CONSTANTS;

/** Packages are for who sells, listings for who buys. */
export const listingServiceOf = (service: string): string =>
  service === SERVICE_SELL ? SERVICE_BUY : service;
