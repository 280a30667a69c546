import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { addExtraQueryParamsGostrin } from '@tavreno/common/frame/host/addExtraQueryParamsGostrin';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showErrorMessage } from '../../shared/generalActions';
import { loginCookie, loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  fetchActivePackageCount,
  fetchBoughtPackages,
  fetchOwnerPackagePrices,
  fetchOwnerPackagePriceSuccess,
  fetchOwnerPackagePriceSuccessComm,
  setActivePackageCount,
  setBoughtPackages,
} from '../packageActions';
import { packageUrls } from '../packageUrls';
import type { PackagePrices } from './packagePrices';

const { SOURCE_NAME } = SELLER_CONSTANTS;
const { getOperatingCities, getProfileUuid } = UserSelectors;

/** The cities that prices are asked for. */
export const getPricingCities = (cities: readonly unknown[] = []): string =>
  cities
    .map((city) => textOf(fieldsOf(city).uuid))
    .filter(Boolean)
    .join(',');

const asked = (fields: Parameters<typeof queryOf>[0] = {}): string =>
  queryOf({ ...fields, platform: phoneOS(), source_name: SOURCE_NAME });

const pricesEpic = sellerRequest({
  on: fetchOwnerPackagePrices,
  overlap: 'latest',
  request: ({ payload }, state, { ajax }) => {
    const cities = payload?.listingCityUUID || getPricingCities(getOperatingCities(state));
    const url = `${packageUrls.fetchOwnerPackagePrices()}${asked({ cities })}&fetchTrial=true&fetchBoost=true`;
    return ajax.get(addExtraQueryParamsGostrin(url), loginCookie(state));
  },
  done: (answer): FluxAction[] => {
    const { results, commercialResults, taxDto } = fieldsOf(fieldsOf(answer).data);
    // Without its taxes no price can be told.
    if (isEmpty(taxDto)) return [];
    const priced = (prices: unknown) => ({ data: { results: prices, taxDto } as PackagePrices });
    return [
      ...(isEmpty(results) ? [] : [fetchOwnerPackagePriceSuccess(priced(results))]),
      ...(isEmpty(commercialResults) ? [] : [fetchOwnerPackagePriceSuccessComm(priced(commercialResults))]),
    ];
  },
  failed: (err) => showErrorMessage({ err }),
});

const boughtEpic = sellerRequest({
  on: fetchBoughtPackages,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(
      addExtraQueryParamsGostrin(`${packageUrls.fetchOwnerBoughtPackages()}${asked()}&fetchNewPackages=true`),
      loginHeader(state),
    ),
  done: (answer) => {
    const { data } = fieldsOf(fieldsOf(answer).data);
    return data ? setBoughtPackages({ boughtPackages: recordsIn(data) }) : undefined;
  },
});

const activeCountEpic = sellerRequest({
  on: fetchActivePackageCount,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(
      `${packageUrls.fetchBrokerPackages()}${asked()}&profile_uuid=${encodeURIComponent(getProfileUuid(state) ?? '')}`,
      loginHeader(state),
    ),
  done: (answer) =>
    setActivePackageCount({ activePackageCount: recordsIn(fieldsOf(fieldsOf(answer).data).live).length }),
});

export const ownerPackageEpics = [pricesEpic, boughtEpic, activeCountEpic];
