/*
 * Keeps in the store what a broker can buy and how far a purchase has come: cities with their
 * durations, packages, localities, prices and the ids of begun orders. Actions that ask for
 * something first clear what would be outdated, and those that bring an answer put it in.
 * keepRequests is told which actions ask, bring and fail for the cities, packages, localities and
 * price, whose progress stands in requests. Readers go through the selectors at the end, which
 * fall back on the start values.
 */
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import {
  brokerCitiesFailed,
  brokerLocalitiesFailed,
  brokerPackagePriceFailed,
  brokerPackagesListFailed,
  fetchBrokerCitiesList,
  fetchBrokerPackagesList,
  getBrokerProductInfo,
  getLocalitiesList,
  saveBrokerCitiesList,
  saveBrokerPackagePrice,
  saveBrokerPackagesList,
  saveLocalitiesList,
  setBrokerOpportunityId,
  setBrokerPackagePrice,
  setBrokerPropOpportunityId,
} from './brokerShopActions';
import type { BrokerCity, BrokerLocality, DaysConfig, PackageGroup } from './readBrokerShop';

interface BrokerShopState {
  allowedPackagesCitiesList: readonly BrokerCity[];
  daysConfig: DaysConfig;
  brokerPackagesList: readonly PackageGroup[];
  headerColors: readonly string[];
  localitiesList: readonly BrokerLocality[];
  /** Of the usual package, and what it cost before. */
  brokerPackageDiscountedPrice?: number;
  brokerPackagePrice?: number;
  /** Of the package that is being chosen. 0 when it can't be had. */
  chosenPackagePrice?: number;
  brokerOpportunityId?: number | string;
  brokerPropertyOpportunityId?: number | string;
  requests: { cities: Asked; packages: Asked; localities: Asked; price: Asked };
}

const start: BrokerShopState = {
  allowedPackagesCitiesList: [],
  daysConfig: {},
  brokerPackagesList: [],
  headerColors: [],
  localitiesList: [],
  requests: { cities: NOT_ASKED, packages: NOT_ASKED, localities: NOT_ASKED, price: NOT_ASKED },
};

/** What a broker can buy, and how far they have come. */
export const brokerShop: Slice<BrokerShopState> = {
  reducer: keepRequests(
    createImmutableReducer<BrokerShopState>(start, (on) => {
      // The payload uses the field names of the state, so cities and their durations are replaced
      // in one step and stem from the same answer.
      on(saveBrokerCitiesList, (state, cities) => ({ ...state, ...cities }));
      // Those of another city would be bought for this one.
      on(fetchBrokerPackagesList, (state) => ({ ...state, brokerPackagesList: [] }));
      on(saveBrokerPackagesList, (state, packages) => ({ ...state, ...packages }));
      // While somebody types, the former hits stay until new ones replace them. An emptied text
      // sends no request, so the list has to be cleared here.
      on(getLocalitiesList, (state, { typeahead }) => (typeahead ? state : { ...state, localitiesList: [] }));
      on(saveLocalitiesList, (state, localitiesList) => ({ ...state, localitiesList }));
      on(setBrokerPackagePrice, (state, price) => ({ ...state, ...price }));
      // The old price belongs to another choice. Undefined means that it isn't known yet, which
      // must stay distinct from 0.
      on(getBrokerProductInfo, (state) => ({ ...state, chosenPackagePrice: undefined }));
      on(saveBrokerPackagePrice, (state, chosenPackagePrice) => ({ ...state, chosenPackagePrice }));
      on(setBrokerOpportunityId, (state, opportunity) => ({ ...state, ...opportunity }));
      on(setBrokerPropOpportunityId, (state, opportunity) => ({ ...state, ...opportunity }));
    }),
    {
      cities: { asked: fetchBrokerCitiesList, came: saveBrokerCitiesList, failed: brokerCitiesFailed },
      packages: {
        asked: fetchBrokerPackagesList,
        came: saveBrokerPackagesList,
        failed: brokerPackagesListFailed,
      },
      localities: { asked: getLocalitiesList, came: saveLocalitiesList, failed: brokerLocalitiesFailed },
      price: { asked: getBrokerProductInfo, came: saveBrokerPackagePrice, failed: brokerPackagePriceFailed },
    },
  ),
  onSignOut: 'clear',
};

/**
 * Gives the start values as long as the state or this slice of it is missing.
 */
export const getBrokerShop = (state: State): Partial<BrokerShopState> => state?.brokerShop ?? start;

/**
 * Makes the selector of one field. A price of 0 passes, as ?? replaces just null and undefined. A
 * missing list becomes the one in start, the same array at each call, so comparing by reference
 * finds no change.
 */
const field =
  <Name extends keyof BrokerShopState>(name: Name) =>
  (state: State): BrokerShopState[Name] =>
    getBrokerShop(state)[name] ?? start[name];

export const BrokerShopSelectors = {
  getCities: field('allowedPackagesCitiesList'),
  getDaysConfig: field('daysConfig'),
  getPackages: field('brokerPackagesList'),
  getHeaderColors: field('headerColors'),
  getLocalities: field('localitiesList'),
  getChosenPrice: field('chosenPackagePrice'),
  getRequests: field('requests'),
};
