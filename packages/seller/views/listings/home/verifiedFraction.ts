import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { getBuyActiveListingCount, getRentActiveListingCount } from '../counts/countSelectors';
import { getVerifiedCounts } from '../counts/listingCounts';

/** How many active homes of a service nobody has verified. */
export const getUnverified = (state: State) => {
  const { buy, rent } = getVerifiedCounts(state);
  return {
    buy: getBuyActiveListingCount(state) - buy.active,
    rent: getRentActiveListingCount(state) - rent.active,
  };
};

/** How many of a seller’s active homes are verified, from 0 to 1. Undefined without any. */
export const getVerifiedFraction = (state: State): number | undefined => {
  const { buy, rent } = getVerifiedCounts(state);
  const active = getBuyActiveListingCount(state) + getRentActiveListingCount(state);
  return active > 0 ? (buy.active + rent.active) / active : undefined;
};

export const hasUnverifiedHomes = (state: State): boolean => {
  const fraction = getVerifiedFraction(state);
  return fraction !== undefined && fraction >= 0 && fraction < 1;
};
