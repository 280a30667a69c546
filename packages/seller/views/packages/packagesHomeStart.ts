import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import type { HomeStartRow } from '../home/HomeStartRow';
import { UserSelectors } from '../shared/UserSelectors';
import { fetchBoughtPackages, fetchOwnerPackagePrices, fetchSubscriptionDetails } from './packageActions';

const { getIsOwner, getUserType } = UserSelectors;

/** What the seller home asks for of the packages. A broker's come with the number of their listings. */
export const packagesHomeStart: readonly HomeStartRow[] = [
  (state) => (getIsOwner(state) ? fetchOwnerPackagePrices() : undefined),
  (state) => (getIsOwner(state) ? fetchBoughtPackages() : undefined),
  (state) => (getIsOwner(state) || isBroker(getUserType(state)) ? fetchSubscriptionDetails() : undefined),
];
