import { getAPIUrl } from '../shared/sellerHosts';

type Word = Parameters<typeof getAPIUrl>[0];

const at = (service: Word, path: string) => (): string => getAPIUrl(service, path);

/** Where the services answer about what sellers have bought, and can buy. */
export const packageUrls = {
  // What somebody has
  fetchBrokerPackages: at('subscriptions', 'seller-packages'),
  subscriptionDetails: at('subscriptions', 'ad-products'),
  fetchOwnerBoughtPackages: at('subscriptions', 'owner-packages/bought'),
  getBrokerVisbilityIds: at('subscriptions', 'opportunities'),
  getOpportunityWisePackageDetails: at('subscriptions', 'opportunities/pinnings'),
  fetchBrokerSlotDetails: at('subscriptions', 'slots'),
  dcVerifiedListingCount: at('supply', 'dc-verifications/count'),
  /** The seller’s listings: here only their number counts. */
  fetchListings: at('flat', 'seller/listings/search'),
  // What can be had
  fetchOwnerPackagePrices: at('subscriptions', 'owner-packages/prices'),
  showBrokerDigitizationPackages: at('subscriptions', 'broker-packages/offer'),
  fetchBrokerCitiesList: at('subscriptions', 'broker-packages/cities'),
  fetchBrokerPackagesList: at('subscriptions', 'broker-packages/list'),
  fetchBrokerProductDetails: at('subscriptions', 'broker-packages/prices'),
  getLocalitiesList: at('subscriptions', 'broker-packages/localities'),
  // A purchase
  createOpportunity: at('subscriptions', 'broker-opportunities'),
  updateOpportunity: at('subscriptions', 'broker-opportunities/update'),
  renewBrokerPackage: at('subscriptions', 'broker-packages/renew'),
  /** Followed by "/" and the package’s id. */
  brokerRequestCallback: at('subscriptions', 'broker-packages/callback'),
} as const;
