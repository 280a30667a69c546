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
} as const;

type Attributes = Record<string, unknown>;

export const startTrace = (key: string, attributes: Attributes = {}): void =>
  hostTraceModule()?.startTrace?.(key, attributes);

export const stopTrace = (key: string, attributes: Attributes = {}): void =>
  hostTraceModule()?.stopTrace?.(key, attributes);

/** The suite's first screen is drawn. */
export const stopVeltoBundleLoadingTrace = (label = ''): void =>
  hostTraceModule()?.stopBundleLoadingTrace?.('velto', label);
