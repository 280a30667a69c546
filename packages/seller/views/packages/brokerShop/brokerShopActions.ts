import { createAction } from '@reduxjs/toolkit';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { BrokerCity, BrokerLocality, DaysConfig, PackageGroup } from './readBrokerShop';

/** Whether a broker can buy a package here, and where they go on if they can't. */
export const showBrokerDigitizationPackages = createAction('SHOW_BROKER_DIGITIZATION_PACKAGES');
export const setShowBrokerOnboardingPkgs = createAction<{ navigateToUploadListing?: () => void }>(
  'SHOW_BROKER_ONBOARDING_PACKAGES',
);
export const setBrokerDigitizationKey = createAction<{
  showBrokerDigitizationCard: boolean;
  brokerCategory: 1 | 2;
}>('SET_BROKER_DIGITIZATION_KEY');

// What can be bought where, and for how much.

export const fetchBrokerCitiesList = createAction('FETCH_BROKER_CITIES_LIST');
export const saveBrokerCitiesList = createAction<{
  allowedPackagesCitiesList: readonly BrokerCity[];
  daysConfig: DaysConfig;
}>('SAVE_BROKER_DATA');
export const brokerCitiesFailed = createAction('BROKER_CITIES_FAILED');

export const fetchBrokerPackagesList = createAction<{ cityUUID: string; durationList: readonly number[] }>(
  'FETCH_BROKER_PACKAGES_LIST',
);
export const saveBrokerPackagesList = createAction<{
  brokerPackagesList: readonly PackageGroup[];
  headerColors: readonly string[];
}>('SAVE_BROKER_PACKAGES');
export const brokerPackagesListFailed = createAction('BROKER_PACKAGES_LIST_FAILED');

export const getLocalitiesList = createAction<{ cityUUID: string; typeahead: string }>('GET_LOCALITIES_LIST');
export const saveLocalitiesList = createAction<readonly BrokerLocality[]>('SAVE_LOCALITIES_LIST');
export const brokerLocalitiesFailed = createAction('BROKER_LOCALITIES_FAILED');

export type Id = number | string;

/** The price of a package as it is usually sold … */
export const fetchBrokerProductDetails = createAction<{ packageId: Id; cityUUID?: string }>(
  'FETCH_BROKER_PRODUCT_DETAILS',
);
export const setBrokerPackagePrice = createAction<{
  brokerPackageDiscountedPrice: number;
  brokerPackagePrice: number;
}>('SET_BROKER_PACKAGE_PRICE');

/** … and of one for a locality, for homes to let or for sale. */
export const getBrokerProductInfo = createAction<{
  cityUUID?: string;
  localityId: Id;
  durationList: readonly number[];
  /** "Sale" or "Rent". */
  saleType: string;
  rentId: Id;
  resaleId: Id;
  packageValidity: number;
}>('GET_BROKER_PRODUCT_INFO');
export const saveBrokerPackagePrice = createAction<number>('SAVE_BROKER_PACKAGE_PRICE');
export const brokerPackagePriceFailed = createAction('BROKER_PACKAGE_PRICE_FAILED');

// The purchase.

/** Without a stage it is the one in which somebody looks around. The promise gets its id. */
export const createOpportunityBroker = createAction<
  { cityUUID: string; stageName?: string } & Partial<Answering<Id | undefined>>
>('CREATE_OPPORTUNITY_BROKER');
export const setBrokerOpportunityId = createAction<{ brokerOpportunityId: Id }>('SET_BROKER_OPPORTUNITY_ID');
export const setBrokerPropOpportunityId = createAction<{ brokerPropertyOpportunityId: Id }>(
  'SET_BROKER_PROP_OPPORTUNITY_ID',
);
/** The promise gets whether it is done. */
export const updateOpportunityBroker = createAction<
  { body: object; onSuccess?: () => void } & Partial<Answering<boolean>>
>('UPDATE_OPPORTUNITY_BROKER');

/** By its order, if that is known, else by its slot. */
export const renewBrokerPackage = createAction<{ slotId?: Id; opportunityId?: Id; onSuccess?: () => void }>(
  'RENEW_BROKER_PACKAGE',
);
/** Somebody calls about a package. */
export const brokerRequestCallback = createAction<{ id: Id; onSuccess?: () => void }>(
  'BROKER_REQUEST_CALLBACK',
);
export const brokerCallRequested = createAction<{ id: Id }>('BROKER_CALL_REQUESTED');
