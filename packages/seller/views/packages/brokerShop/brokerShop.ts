import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import {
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
import type { BrokerCity, DaysConfig, PackageGroup } from './readBrokerShop';

interface BrokerShopState {
  allowedPackagesCitiesList: readonly BrokerCity[];
  daysConfig: DaysConfig;
  brokerPackagesList: readonly PackageGroup[];
  headerColors: readonly string[];
  localitiesList: readonly AnswerFields[];
  /** Of the usual package, and what it cost before. */
  brokerPackageDiscountedPrice?: number;
  brokerPackagePrice?: number;
  /** Of the package that is being chosen. 0 when it can't be had. */
  chosenPackagePrice?: number;
  brokerOpportunityId?: number | string;
  brokerPropertyOpportunityId?: number | string;
}

/** What a broker can buy, and how far they have come. */
export const brokerShop: Slice<BrokerShopState> = {
  reducer: createImmutableReducer<BrokerShopState>(
    {
      allowedPackagesCitiesList: [],
      daysConfig: {},
      brokerPackagesList: [],
      headerColors: [],
      localitiesList: [],
    },
    (on) => {
      on(saveBrokerCitiesList, (state, cities) => ({ ...state, ...cities }));
      // Those of another city would be bought for this one.
      on(fetchBrokerPackagesList, (state) => ({ ...state, brokerPackagesList: [] }));
      on(saveBrokerPackagesList, (state, packages) => ({ ...state, ...packages }));
      on(getLocalitiesList, (state, { typeahead }) => (typeahead ? state : { ...state, localitiesList: [] }));
      on(saveLocalitiesList, (state, localitiesList) => ({ ...state, localitiesList }));
      on(setBrokerPackagePrice, (state, price) => ({ ...state, ...price }));
      on(getBrokerProductInfo, (state) => ({ ...state, chosenPackagePrice: undefined }));
      on(saveBrokerPackagePrice, (state, chosenPackagePrice) => ({ ...state, chosenPackagePrice }));
      on(setBrokerOpportunityId, (state, opportunity) => ({ ...state, ...opportunity }));
      on(setBrokerPropOpportunityId, (state, opportunity) => ({ ...state, ...opportunity }));
    },
  ),
  onSignOut: 'clear',
};

export const getBrokerShop = (state: State): Partial<BrokerShopState> => state?.brokerShop ?? {};
