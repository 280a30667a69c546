/*
 * Guesses the billing city from three lists in the state: where the package is sold, where the
 * owner operates, and the large cities of the service.
 */
import { CitySelectors } from '@tavreno/common/domain/cities/CitySelectors';
import { listOfCities, type CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import type { OwnerOrder } from '../order/OwnerOrder';
import { getPackageCities } from '../owner/packagePrices';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_SELL } = SELLER_CONSTANTS;

/**
 * `toSorted` leaves the selector's array as it is. An empty list gives undefined, on which the
 * `??` below relies.
 */
const firstByName = (cities: readonly CityRecord[]): CityRecord | undefined =>
  cities.toSorted((one, other) => (one.name ?? '').localeCompare(other.name ?? ''))[0];

/** Where the bill probably goes to: a city in which the owner sells and the package is sold, a large one first. */
export const getBillingCity = (state: SellerState, { plan, service }: OwnerOrder): CityRecord | undefined => {
  const sold = getPackageCities(state)[wordOf(plan.data?.packageId)];
  const top = CitySelectors.getServiceSpecificTopCities(
    state,
    service === SERVICE_SELL ? SERVICE_BUY : SERVICE_RENT,
  );
  // No guess is made until both lists are there.
  if (!Array.isArray(sold) || !top.length) return undefined;
  const served = listOfCities(UserSelectors.getOperatingCities(state)).filter(({ uuid }) =>
    sold.includes(uuid),
  );
  // If the owner serves Agra and Pune and only Pune is large, Pune wins; if neither is large, Agra
  // does.
  return (
    firstByName(served.filter(({ uuid }) => top.some((city) => city.uuid === uuid))) ?? firstByName(served)
  );
};
