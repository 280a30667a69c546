/*
 * Gives the address of each server call about a seller's listings, as functions that ask getAPIUrl
 * for it. The entries work out their address only when called, so importing the record asks
 * getAPIUrl for nothing. Fixed paths need no argument; those for one listing, one project or one
 * package put the caller's ids into the path, encoded. Some take no id though the call needs one:
 * there the caller adds "/" and the listing's id to the result.
 */
import { getAPIUrl } from '../shared/sellerHosts';

/**
 * Taken from getAPIUrl itself, so the names allowed here can't drift from those it accepts.
 */
type Word = Parameters<typeof getAPIUrl>[0];

/**
 * Hands back a function, not a string, so getAPIUrl runs anew at every call. The path goes in as
 * written, without encoding, so it suits fixed text only. With no version named it passes 'v1':
 * fetchListings and fetchListingsV2 share one path and differ only in 'v1' and 'v2'.
 */
const at =
  (service: Word, path: string, version = 'v1') =>
  (): string =>
    getAPIUrl(service, path, version);

interface OneListing {
  id: number | string;
  /** A flat for sale and for rent has one number for both. */
  service: string;
  /**
   * Left out, it counts as false and the listing is looked for among the homes, at 'flat'.
   */
  isCommercial?: boolean;
}

/**
 * For { id: 12, service: 'rent' }, listingDetails asks 'flat' for
 * seller/listings/12/details?service=rent; with isCommercial set the same path goes to 'mondrel'.
 * Encoding keeps a "/" or "?" in a string id from changing the path. No version is passed, so
 * getAPIUrl's own default holds.
 */
const ofOne =
  (what: string) =>
  ({ id, service, isCommercial = false }: OneListing): string =>
    getAPIUrl(
      isCommercial ? 'mondrel' : 'flat',
      `seller/listings/${encodeURIComponent(id)}/${what}?service=${encodeURIComponent(service)}`,
    );

/** Where the services answer about a seller's listings. */
export const listingUrls = {
  // Searches
  fetchListings: at('flat', 'seller/listings/search'),
  fetchListingsV2: at('flat', 'seller/listings/search', 'v2'),
  fetchListingsBremlot: at('bremlot', 'seller/listings/search'),
  fetchListingsCommercial: at('trelvis', 'commercial/seller-listings'),
  fetchListingsCommercialV1: at('mondrel', 'commercial/seller-listings/search'),
  fetchSellerProjects: at('pelmar', 'seller/projects'),
  // One listing
  listingDetails: ofOne('details'),
  listingImages: ofOne('images'),
  // A project is found by its id alone, without service or commercial flag, so ofOne doesn't fit
  // it.
  projectDetails: (id: number | string): string =>
    getAPIUrl('pelmar', `seller/projects/${encodeURIComponent(id)}/details`),
  // Counts, and what filters offer
  fetchListingCount: at('flat', 'seller/listings/count'),
  flatCount: at('flat', 'seller/flat-count'),
  fetchCommercialListingsCounts: at('trelvis', 'commercial/seller-listings/count'),
  fetchCommercialLocalities: at('trelvis', 'commercial/seller-listings/localities'),
  fetchReasonsForStatus: at('flat', 'status-reasons'),
  fetchLanguages: at('config', 'languages'),
  highlights: at('flat', 'highlights'),
  // Insights
  sellerListingLeadsCount: at('leads', 'listing-leads-count'),
  fetchPropertyInsights: at('gostrin', 'listing-insights'),
  fetchLQSSummary: at('gostrin', 'quality-score'),
  getPerformanceInsights: at('gostrin', 'performance-insights'),
  fetchImpressionInsights: at('gostrin', 'impressions'),
  // Slots, caps, packages and credits
  createFreemiumSlot: at('subscriptions', 'freemium-slots'),
  fetchListingCapStatus: at('subscriptions', 'listing-cap'),
  paidPackagesList: at('subscriptions', 'paid-packages'),
  // The ids come by name because both have the same type, and the compiler wouldn't notice them
  // swapped. { opmV2Id: 7, opmId: 9 } gives paid-packages/7/assign/9.
  assignProductPackage: ({ opmV2Id, opmId }: { opmV2Id: string | number; opmId: string | number }): string =>
    getAPIUrl(
      'subscriptions',
      `paid-packages/${encodeURIComponent(opmV2Id)}/assign/${encodeURIComponent(opmId)}`,
    ),
  getMHUAdditionalListingDetails: at('subscriptions', 'additional-listings'),
  getCreditsData: at('subscriptions', 'promotion-credits'),
  promotionCost: at('subscriptions', 'promotion-credits/cost'),
  /** Followed by "/" and the listing's id, as its commercial twin. */
  promoteListing: at('flat', 'promote'),
  promoteListingCommercial: at('mondrel', 'commercial/promote'),
  // Writes
  updateListingStatusBulk: at('flat', 'status/bulk'),
  updateZireruziStatusBulk: at('flat', 'zireruzi/bulk'),
  updateCommercialListingStatusBulk: at('mondrel', 'commercial/listings'),
  updateArchiveListingStatusCommercial: at('mondrel', 'commercial/archive'),
  updateArchiveListingStatusResidential: at('flat', 'archive'),
  updatelistingStatus: at('flat', 'status'),
  /** Followed by "/" and the listing's id. */
  editAdProductStatus: at('flat', 'ad-products'),
  boostProperty: at('mondrel', 'commercial/boost', 'v0'),
  deboostProperty: at('mondrel', 'commercial/deboost', 'v0'),
  /** To which listing photos belong that were sent up. */
  notifyBackend: at('media', 'photos/notice'),
  breviloRequest: at('supply', 'brevilo-requests'),
  // Verification by a visit, and what an unpaid broker may activate
  requestDCVerification: at('supply', 'dc-verifications'),
  getDCAvailability: at('supply', 'dc-verifications/availability'),
  fetchDCVerificationHistory: at('supply', 'dc-verifications/history'),
  getUnpaidListingsActivationInfo: at('supply', 'listing-activations'),
} as const;
