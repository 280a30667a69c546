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
  assignOwnerPackageToListing: at('subscriptions', 'owner-packages/assign'),
  assignPackageToListingWithAddon: at('subscriptions', 'owner-packages/assign-with-add-ons'),
  ownerPaidPackagesList: at('subscriptions', 'owner-packages/paid'),
  // What can be had
  fetchOwnerPackagePrices: at('subscriptions', 'owner-packages/prices'),
  /** `{ data: { data: { [packageId]: [cityUuid, …] } } }` */
  fetchPackageCities: at('subscriptions', 'owner-packages/cities'),
  fetchLatestListingsPackageInfo: at('subscriptions', 'owner-packages/latest'),
  showBrokerDigitizationPackages: at('subscriptions', 'broker-packages/offer'),
  fetchBrokerCitiesList: at('subscriptions', 'broker-packages/cities'),
  fetchBrokerPackagesList: at('subscriptions', 'broker-packages/list'),
  fetchBrokerProductDetails: at('subscriptions', 'broker-packages/prices'),
  getLocalitiesList: at('subscriptions', 'broker-packages/localities'),
  fetchPkgDynamicBenefits: (cityUuid: string): string =>
    getAPIUrl('subscriptions', `owner-packages/benefits/${encodeURIComponent(cityUuid)}`),
  fetchOwnerPackageCardsData: at('subscriptions', 'owner-packages/cards'),
  // The package that suits an owner
  /** `{ data: { questions: [{ id, question, optionList: [{ id, option, imgKey }] }] } }` */
  finderQuestions: at('subscriptions', 'package-finder/questions'),
  /** Takes `{ listingId, service, answers: [{ questionId, optionId, otherDetails }] }`: `{ data: { packageId } }` */
  finderRecommendation: at('subscriptions', 'package-finder/recommendation'),
  // What makes an owner’s packages cheaper
  fetchDiscountAndVoucher: at('subscriptions', 'owner-discounts'),
  fetchDiscountAndVoucherSegmented: at('subscriptions', 'owner-discounts/segmented'),
  fetchExclusiveDiscount: at('subscriptions', 'owner-discounts/exclusive'),
  fetchOwnerRenewData: at('subscriptions', 'owner-discounts/renewals'),
  fetchOwnerUpsellData: at('subscriptions', 'owner-discounts/upgrades'),
  fetchPromotionalBanners: at('subscriptions', 'owner-banners'),
  // Whom the sales team knows
  createOwnerOpportunity: at('subscriptions', 'owner-opportunities'),
  updateOwnerOpportunity: at('subscriptions', 'owner-opportunities/update'),
  renewPackage: at('subscriptions', 'package-interests'),
  ownerRequestCallback: at('subscriptions', 'owner-opportunities/callback'),
  // A purchase
  getIncompletePaymentDetails: at('subscriptions', 'owner-orders/incomplete'),
  initiatePaymentOwner: at('subscriptions', 'owner-orders'),
  /** Takes the gateway’s result, or the gateway’s id of the order alone. */
  verifyPaymentOwner: at('subscriptions', 'owner-orders/verify'),
  createOpportunity: at('subscriptions', 'broker-opportunities'),
  updateOpportunity: at('subscriptions', 'broker-opportunities/update'),
  renewBrokerPackage: at('subscriptions', 'broker-packages/renew'),
  /** Followed by "/" and the package’s id. */
  brokerRequestCallback: at('subscriptions', 'broker-packages/callback'),
  /** Takes `{ name, phone }` of a friend. */
  referOwner: at('subscriptions', 'owner-referrals'),
  // A photographer’s visit
  /** `{ data: { photoshoots: [{ id, listing_id, service, status, title, visit_start_time, visit_end_time }] } }` */
  photoshoots: at('subscriptions', 'photoshoots'),
  cancelPhotoshoot: at('subscriptions', 'photoshoots/cancel'),
  movePhotoshoot: at('subscriptions', 'photoshoots/move'),
  /** `?id&listing_id&service&date`: `{ data: { slots: [{ start_time, end_time }] } }` */
  photoshootSlots: at('subscriptions', 'photoshoots/slots'),
  /** Takes `{ localities: { [city]: [locality] } }`: `{ data: { [city]: { [locality]: { buy: true, rent: false } } } }` */
  photoshootCoverage: at('subscriptions', 'photoshoots/coverage'),
} as const;
