/*
 * Asks for what an owner can buy and has bought, and turns the answers into actions for the store.
 * An answer with prices is split into homes and commercial property, and the package ids found in
 * it start the request for the cities of those packages. Bought packages and the number of active
 * ones are asked for separately. Requests for prices and for bought packages end in a failure
 * action when the answer is of no use, so that whoever waits for them learns of it.
 */
import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf, numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showErrorMessage } from '../../shared/generalActions';
import { loginCookie, loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  boughtPackagesFailed,
  fetchActivePackageCount,
  fetchBoughtPackages,
  fetchOwnerPackageCities,
  fetchOwnerPackagePrices,
  fetchOwnerPackagePriceSuccess,
  fetchOwnerPackagePriceSuccessComm,
  ownerPackagePricesFailed,
  setActivePackageCount,
  setBoughtPackages,
  setComboMapData,
  setPackageCities,
} from '../packageActions';
import { packageUrls } from '../packageUrls';
import { withSource } from '../withSource';
import { filterMoreAndOtherData } from '../pricing/filterMoreAndOtherData';
import type { PackagePrices } from './packagePrices';
import { getPricingCities } from './pricingCities';
import { readBoughtPackages } from './readBoughtPackages';

const { SOURCE_NAME } = SELLER_CONSTANTS;
const { getOperatingCities, getProfileUuid } = UserSelectors;

/** Of the packages for homes, joined by commas. */
const idsIn = (results: unknown): string =>
  Object.values(fieldsOf(results))
    .flatMap((packages) => Object.values(fieldsOf(packages)))
    .map((one) => wordOf(fieldsOf(one).packageId))
    .filter(Boolean)
    .join(',');

/**
 * Keeps the prices and taxes as they came and adds two groupings, the "more" packages and the
 * rest, each by SELL, RENT and PG. The cast checks nothing, so it must only be called with results
 * that have passed `isPriced`.
 */
const pricesOf = (results: unknown, taxDto: unknown): PackagePrices => {
  const prices = { results, taxDto } as PackagePrices;
  const split = filterMoreAndOtherData({ data: prices.results });
  return {
    ...prices,
    morePackages: {
      SELL: split.sellMorePackageData,
      RENT: split.rentMorePackageData,
      PG: split.pgMorePackageData,
    },
    excludeMorePackage: {
      SELL: split.sellExcludeMore,
      RENT: split.rentExcludeMore,
      PG: split.pgExcludeMore,
    },
  };
};

const pricesEpic = sellerRequest({
  on: fetchOwnerPackagePrices,
  overlap: 'latest',
  request: ({ payload }, state, { ajax }) => {
    // An empty `listingCityUUID` counts as none because of `||`, and the cities then come from
    // where the owner operates.
    const cities = payload?.listingCityUUID || getPricingCities(getOperatingCities(state));
    return ajax.get(
      withSource(packageUrls.fetchOwnerPackagePrices(), { cities, fetchTrial: 'true', fetchBoost: 'true' }),
      loginCookie(state),
    );
  },
  done: (answer): FluxAction[] => {
    // One `taxDto` serves both kinds of prices, so a missing `gst` makes both unusable at once.
    const { results, commercialResults, taxDto, comboMap } = fieldsOf(fieldsOf(answer).data);
    // Packages 105, 101, 9 and 106 under SELL give "105,101,9,106". Commercial packages aren't
    // among them.
    const packageIds = idsIn(results);
    // Without its taxes no price can be told.
    const isPriced = (prices: unknown): boolean =>
      !isEmpty(prices) && numberIn(fieldsOf(taxDto).gst) !== undefined;
    // It is a failure only if neither kind can be priced. With homes alone, or commercial property
    // alone, the usable one is still handed on.
    if (!isPriced(results) && !isPriced(commercialResults)) return [ownerPackagePricesFailed()];
    // Each part is added only when it is there, so a missing kind leaves what the store has of it
    // untouched. Combos are taken only together with prices for homes, and the cities are asked
    // for last.
    return [
      ...(isPriced(results) ? [fetchOwnerPackagePriceSuccess({ data: pricesOf(results, taxDto) })] : []),
      ...(isPriced(results) && !isEmpty(comboMap) ? [setComboMapData({ data: fieldsOf(comboMap) })] : []),
      ...(isPriced(commercialResults)
        ? [
            fetchOwnerPackagePriceSuccessComm({
              data: { results: commercialResults, taxDto } as PackagePrices,
            }),
          ]
        : []),
      ...(packageIds ? [fetchOwnerPackageCities({ packageIds })] : []),
    ];
  },
  // Gives the same failure action as an unusable answer, but here the error is shown as well.
  failed: (err) => [showErrorMessage({ err }), ownerPackagePricesFailed()],
});

const citiesEpic = sellerRequest({
  on: fetchOwnerPackageCities,
  overlap: 'latest',
  // All ids go into the one `packageId` parameter, joined by commas as `idsIn` made them.
  request: ({ payload: { packageIds } }, state, { ajax }) =>
    ajax.get(withSource(packageUrls.fetchPackageCities(), { packageId: packageIds }), loginCookie(state)),
  done: (answer) => {
    // The cities lie two levels of `data` deep. If there are none, no action follows and the
    // earlier ones stay.
    const cities = fieldsOf(fieldsOf(fieldsOf(answer).data).data);
    return isEmpty(cities) ? [] : setPackageCities({ packageCities: cities });
  },
});

const boughtEpic = sellerRequest({
  on: fetchBoughtPackages,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(
      withSource(packageUrls.fetchOwnerBoughtPackages(), { fetchNewPackages: 'true' }),
      loginHeader(state),
    ),
  done: (answer) => {
    const { data } = fieldsOf(fieldsOf(answer).data);
    // An empty list is truthy and counts as an owner who has bought nothing. Only a missing `data`
    // is a failure.
    return data ? setBoughtPackages({ boughtPackages: readBoughtPackages(data) }) : boughtPackagesFailed();
  },
  // Ends the request in the store's `requests.bought` without showing an error message.
  failed: () => boughtPackagesFailed(),
});

const activeCountEpic = sellerRequest({
  on: fetchActivePackageCount,
  overlap: 'latest',
  // This address gets its query from `queryOf` and not from `withSource`, so platform and source
  // are given here. An unknown profile is sent as an empty text.
  request: (_action, state, { ajax }) =>
    ajax.get(
      packageUrls.fetchBrokerPackages() +
        queryOf({
          platform: phoneOS(),
          source_name: SOURCE_NAME,
          profile_uuid: getProfileUuid(state) ?? '',
        }),
      loginHeader(state),
    ),
  // Only the number of packages under `live` is kept, not the packages themselves.
  done: (answer) =>
    setActivePackageCount({ activePackageCount: recordsIn(fieldsOf(fieldsOf(answer).data).live).length }),
});

export const ownerPackageEpics = [pricesEpic, citiesEpic, boughtEpic, activeCountEpic];
