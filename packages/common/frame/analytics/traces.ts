/*
 * Starts and stops performance traces that the host measures. Each call looks up the host's trace
 * module anew and does nothing if the module or the method isn't there, so screens can call these
 * without checking first. A trace is known by its key alone, and start and stop must be given the
 * same one.
 */
import { hostTraceModule } from '../log/hostLog';

/** Names of the host's performance traces. */
export const TraceKeys = {
  SERP: 'serp',
  HOME_SELLER: 'homeSeller',
  HOME: 'home',
  CHAT: 'chat',
  HOME_TAB: 'homeTab',
  MAP: 'map',
  DETAIL: 'detail',
  CRF: 'crf',
  LOCALITY: 'locality',
  POST_CRF: 'postCrf',
  FILTER: 'filter',
  HORIZONTAL_GALLERY: 'horizontalGAllery',
  HOME_DEEPLINK_TRACE: 'homeDeepLinkTrace',
  VERTICAL_GALLERY: 'verticalGallery',
  LISTING_DETAIL: 'listingDetail',
  TAVRENO_DIRECT: 'tavrenoDirect',
  LEAD: 'lead',
  VELTO_BUNDLE_LOADED: 'veltoBundleLoaded',
  LISTING: 'listing',
  POC_SCREEN_LOAD: 'pocScreen',
  SEE_ALL: 'seeAll',
  POC_PAY_NEW: 'pocPayNew',
  HOME_PROFILE: 'homeProfile',
  POC_PAY_EDIT: 'pocPayEdit',
  HOME_CITY_SELECT: 'homeCitySelect',
  POC_PAY_AGAIN: 'pocPayAgain',
  SERVICE: 'service',
  BENEFICIARY_PAYMENT: 'beneficiaryPayment',
  SELLER_HOME_TAB: 'sellerHomeTab',
  SELLER_PACKAGES_TAB: 'sellerPackagesTab',
  SELLER_DRAWER_NAVIGATOR: 'sellerDrawerNavigator',
  OWNER_PAYMENT: 'ownerPayment',
  SELLER_PROFILE_TAB: 'sellerProfileTab',
  OWNER_PACKAGES_TAB: 'ownerPackagesTab',
  SELLER_LISTINGS_TAB: 'sellerListingsTab',
  SELLER_LEADS_TAB: 'sellerLeadsTab',
  SELLER_BUNDLE_LOADED: 'sellerBundleLoaded',
} as const;

/**
 * Free-form details that go to the host along with the key.
 */
type Attributes = Record<string, unknown>;

/**
 * Takes any string, so a misspelt key isn't caught by the types; use `TraceKeys`.
 */
export const startTrace = (key: string, attributes: Attributes = {}): void =>
  hostTraceModule()?.startTrace?.(key, attributes);

/**
 * Nothing here remembers which traces are running: a stop without a start goes to the host all the
 * same.
 */
export const stopTrace = (key: string, attributes: Attributes = {}): void =>
  hostTraceModule()?.stopTrace?.(key, attributes);

/**
 * Fixes the bundle's name first and returns the function that stops its trace. The module is
 * looked up inside that inner function, so importing this file doesn't touch the host yet. There
 * is no matching start among these functions.
 */
const stopLoadingTrace =
  (bundle: string) =>
  (label = ''): void =>
    hostTraceModule()?.stopBundleLoadingTrace?.(bundle, label);

/** The first screen of the suite is drawn … */
export const stopVeltoBundleLoadingTrace = stopLoadingTrace('velto');
/** … or that of the seller app. */
export const stopSellerBundleLoadingTrace = stopLoadingTrace('seller');
