/*
 * Builds the web addresses that the app opens for sellers. `sellerPage` and `mainPage` put the
 * origin of the current environment before a path, and the entries of `SELLER_URLS` supply the
 * paths. Entries that are plain strings are worked out once, when the module loads, so a later
 * change of the gamma toggle reaches only those that are functions.
 */
import { getIsSupplyGammaServiceEnabled } from '../../frame/developer/toggles';
import { buildConfig } from '../../platform/buildConfig';
import { SERVICE_TYPE } from '../../shared/constants/vocabulary';

const { RENT_LC: RENT, BUY_LC: BUY, PG_LC: PG } = SERVICE_TYPE;

const inStaging = (): boolean => (buildConfig.ENV as string) === 'staging';

/** A page of the web site for sellers … */
export const sellerPage = (path: string): string => {
  // The toggle is asked first, so it wins over staging too.
  if (getIsSupplyGammaServiceEnabled()) return buildConfig.SELLER_SITE_GAMMA_ORIGIN + path;
  return (inStaging() ? buildConfig.STAGING_SELLER_SITE_ORIGIN : buildConfig.SELLER_SITE_ORIGIN) + path;
};

/** … and of the one for everybody. */
export const mainPage = (path: string): string =>
  (inStaging() ? buildConfig.STAGING_WEBSITE_ORIGIN : buildConfig.WEBSITE_ORIGIN) + path;

type Id = string | number;

const newListing = (service: string, category: string): string =>
  sellerPage(`/my-listings/new/basic?service=${service}&category=${category}`);

/**
 * Gives the path without its leading slash, which `previewListingURL` adds. A service that is none
 * of the three gives an empty string, and so the root of the main site. `isCommercial` makes no
 * difference for `PG`.
 */
const pageOf = (id: Id, service: string, isCommercial: boolean): string => {
  if (service === BUY) return `${isCommercial ? 'commercial/buy/resale/' : 'in/buy/resale/page/'}${id}/`;
  // The residential page carries the id in base 36, so the id has to read as a number: 1000 and
  // "1000" both give `rent/search-Vrs`. The commercial page takes it as it is.
  if (service === RENT)
    return isCommercial ? `commercial/rent/${id}` : `rent/search-V${Number(id).toString(36)}`;
  return service === PG ? `paying-guests/${id}-` : '';
};

/** What sellers do on the web, opened in the app. */
export const SELLER_URLS = {
  uploadListing: sellerPage('/my-listings/new/basic'),
  uploadListingBuy: (category = 'residential') => newListing(BUY, category),
  // The default differs from the one for buying: without a category, a listing for rent is a
  // commercial one.
  uploadListingRent: (category = 'commercial') => newListing(RENT, category),
  uploadListingPg: newListing(PG, 'residential'),
  tncUrl: mainPage('/terms-of-use'),
  orderReviewTnCUrl: mainPage('/owner-terms-of-use'),
  addAdvancedDetails: (id: Id) => sellerPage(`/my-listings/${id}/property-details`),
  verifyListingUrl: (id: Id, service: string) => sellerPage(`/my-listings/${id}/verify?service=${service}`),
  copyListing: (id: Id, service: string) => sellerPage(`/my-listings/new/basic?id=${id}&service=${service}`),
  // The empty default lets a caller leave the options out, which means a residential listing.
  previewListingURL: (id: Id, service: string, { isCommercial = false } = {}) =>
    mainPage(`/${pageOf(id, service, isCommercial)}`),
  editListingURL: (id: Id, service: string) =>
    sellerPage(`/my-listings/${id}/edit/details?service=${service}`),
  commercialEditListingURL: (id: Id, service: string) =>
    sellerPage(`/my-listings/${id}/edit/basic?service=${service}&category=commercial`),
  /** `extraEnquiry`: the listing was posted in time for one enquiry more. */
  editListingPhotosURL: (id: Id, service: string, category = 'residential', extraEnquiry = false) =>
    sellerPage(
      `/my-listings/${id}/edit/photos?service=${service}&category=${category}${extraEnquiry ? '&extraEnquiry=true' : ''}`,
    ),
  propertyValuationHook: mainPage(
    '/velto/free-property-valuation-calculator?utm_source=seller_dash&utm_medium=app',
  ),
  newsUrl: mainPage('/news/'),
  brokerDigitizationPackages: (id: Id) => sellerPage(`/review-order/${id}`),
  ownerFraudAlertVideo: buildConfig.OWNER_FRAUD_ALERT_VIDEO,
  brokerDigitzationUrl: sellerPage('/broker-package-details'),
  fetchActiveLeads: (listingId: Id) => sellerPage(`/potential-leads-view?listingId=${listingId}`),
  fraudAwareness: mainPage('/fraudawareness'),
};
