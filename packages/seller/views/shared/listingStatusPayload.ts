import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { HomeSelectors } from './home';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';
import type { PartialSellerState as State } from './state/SellerState';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG } = SELLER_CONSTANTS;
const { LISTING_FILTER_ACTIVE, LISTING_FILTER_EXPIRED, LISTING_FILTER_UNDERREVIEW, LISTING_FILTER_DELETED } =
  SELLER_CONSTANTS;

/** The services of both sectors, with the word that names each among the counts. */
const LISTS = [
  { service: SERVICE_BUY, word: 'Buy', isCommercial: false },
  { service: SERVICE_RENT, word: 'Rent', isCommercial: false },
  { service: SERVICE_PG, word: 'Pg', isCommercial: false },
  { service: SERVICE_BUY, word: 'Buy', isCommercial: true },
  { service: SERVICE_RENT, word: 'Rent', isCommercial: true },
];

/** What sellers look at first. A listing that expires soon is still active. */
const STATES = [
  { listingType: LISTING_FILTER_ACTIVE, keys: ['listings*ActiveCount', 'listing*ExpiringSoonCount'] },
  { listingType: LISTING_FILTER_EXPIRED, keys: ['listings*InactiveCount'] },
  { listingType: LISTING_FILTER_UNDERREVIEW, keys: ['listings*UnderReviewCount'] },
  { listingType: LISTING_FILTER_DELETED, keys: ['listings*DeletedCount'] },
];

/** The first list that has listings, for the listings tab to open with. Nothing for who has none. */
export const listingStatusPayload = (state: State) => {
  const counts = HomeSelectors.getListingsMeta(state);
  const commercialCounts = HomeSelectors.getCommercialsListingsMeta(state);
  // Where nobody could count the homes, commercial listings would pass for all there are.
  if (isEmpty(counts)) return undefined;
  for (const { listingType, keys } of STATES) {
    const found = LISTS.find(({ word, isCommercial }) =>
      keys.some((key) => (isCommercial ? commercialCounts : counts)[key.replace('*', word)]),
    );
    if (found) return { service: found.service, listingType, isCommercial: found.isCommercial };
  }
  return undefined;
};
