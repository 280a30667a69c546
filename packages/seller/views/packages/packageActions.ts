import { createAction } from '@reduxjs/toolkit';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { AdProducts } from './broker/adProducts';
import type { BoughtPackages } from './broker/BrokerPackageRecord';
import type { SlotDetails, VisibilityPackages } from './broker/pinningPackages';
import type { BoughtPackage } from './owner/BoughtPackage';
import type { PackagePrices } from './owner/packagePrices';

// What an owner has, and what more would cost.

/** What an owner’s packages cost: where their listing is, or where they sell. */
export const fetchOwnerPackagePrices = createAction<{ listingCityUUID?: string } | undefined>(
  'FETCH_OWNER_PACKAGE_PRICES',
);
export const fetchOwnerPackagePriceSuccess = createAction<{ data: PackagePrices }>(
  'FETCH_OWNER_PACKAGE_PRICE_SUCCESS',
);
export const fetchOwnerPackagePriceSuccessComm = createAction<{ data: PackagePrices }>(
  'FETCH_OWNER_PACKAGE_PRICE_SUCCESS_COMM',
);
/** There are none, or they didn’t come. */
export const ownerPackagePricesFailed = createAction('OWNER_PACKAGE_PRICES_FAILED');

/** Which add-ons go with which package. */
export const setComboMapData = createAction<{ data: AnswerFields }>('SET_COMBO_MAP_DATA');
/** Where packages are sold: their ids, joined by commas. */
export const fetchOwnerPackageCities = createAction<{ packageIds: string }>('FETCH_PACKAGE_CITIES');
export const setPackageCities = createAction<{ packageCities: AnswerFields }>('SET_PACKAGES_CITIES');

/** What an owner has bought and not yet put on a listing. */
export const fetchBoughtPackages = createAction('FETCH_BOUGHT_PACKAGES');
export const setBoughtPackages = createAction<{ boughtPackages: readonly BoughtPackage[] }>(
  'SET_BOUGHT_PACKAGES',
);

export const boughtPackagesFailed = createAction('BOUGHT_PACKAGES_FAILED');

/** How many packages of an owner are running. */
export const fetchActivePackageCount = createAction('FETCH_OWNER_ACTIVE_PACKAGES');
export const setActivePackageCount = createAction<{ activePackageCount: number }>('SET_ACTIVE_PACKAGE_COUNT');

// What a broker has bought, and how much of it is in use.

export const fetchBrokerPackagesData = createAction('FETCH_BROKER_PACKAGES_DATA');
export const savePackages = createAction<BoughtPackages>('SAVE_PACKAGES');
export const brokerPackagesFailed = createAction('BROKER_PACKAGES_FAILED');

/** How many of a broker's listings are live. What the callback returns is sent afterwards. */
export const fetchLiveListingCounts = createAction<{ callback?: () => FluxAction }>(
  'FETCH_LIVE_LISTING_COUNTS',
);
export const saveLiveListingCounts = createAction<{ totalLiveListings: number }>('SAVE_LIVE_LISTING_COUNTS');

/** Which marks and places a seller can give their listings. */
export const fetchSubscriptionDetails = createAction('FETCH_SUBSCRIPTION_DETAILS');
export const storeAdProductData = createAction<{ rentAds: AdProducts; buyAds: AdProducts }>(
  'STORE_AD_PRODUCT_DATA',
);

/** How many listings of a slot somebody has come to verify. */
export const fetchDCVerifiedListingCount = createAction<{ slotId: number | string }>('DC_VERIFICATION_COUNT');
export const saveDCVerifiedListingCount = createAction<{ dcVerificationCompletedCount: number }>(
  'SAVE_DC_VERIFIED_LISTING_COUNT',
);

/** New projects that a broker has put first: their orders, and what each of them holds. */
export const fetchBrokerVisibilityIds = createAction('FETCH_BROKER_VISIBILITY_IDS');
export const fetchBrokerVisibilityData = createAction('FETCH_BROKER_VISIBILITY_DATA');
export const setBrokerVisibilityData = createAction<{ packageData: VisibilityPackages }>(
  'SET_BROKER_VISIBILITY_DATA',
);
export const brokerVisibilityDataFailed = createAction('BROKER_VISIBILITY_DATA_FAILED');
export const fetchSlotDetails = createAction<{
  data: { readonly id: number | string };
  statusIds?: readonly (number | string)[];
}>('FETCH_SLOT_DETAILS');
export const setSlotDetails = createAction<{ data: SlotDetails }>('SET_SLOT_DETAILS');
