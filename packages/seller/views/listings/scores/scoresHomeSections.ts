/*
 * Decides which score cards the home screen shows, and names the component and the “seen” event
 * for them. Each rule reads the listing on show from the state. A listing that can be scored gets
 * either the completeness or the visibility card, and a residential one gets the owner's card
 * besides.
 */
import type { HomeSection, HomeSections } from '../../home/HomeSection';
import { isListActive, isListUnderReview } from '../../packages/listingPackage';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { isCommercial } from '../chosen/ownerListingChoice';
import { getShownListing, showListingScore } from '../chosen/shownListing';
import { ListingScoreCard, VisibilityScoreCard } from './ListingScoreCard';
import { OwnerScoreCard } from './OwnerScoreCard';

/** Of a listing that people see, or soon will. Nobody scores a PG. */
const canBeScored = (state: SellerState): boolean => {
  // Without a listing on show the answer is false, so no score card appears.
  const listing = getShownListing(state);
  return (
    listing !== undefined &&
    listing.serviceKey !== SELLER_CONSTANTS.SERVICE_PG &&
    (isListActive(listing) || isListUnderReview(listing))
  );
};

const isResidential = (state: SellerState): boolean => {
  const listing = getShownListing(state);
  return listing !== undefined && !isCommercial(listing);
};

/**
 * A function that returns a list of events, each as category, action and label. The first two
 * sections share it.
 */
const seen: HomeSection['seen'] = () => [[EC.SCORE_CARD, EA.SEEN, { screen: SCREENS.OWNER_DASHBOARD }]];

/** How good the listing on show is. */
export const scoresHomeSections: HomeSections = {
  LISTING_SCORE_CARD: {
    isShown: (state) => canBeScored(state) && showListingScore(state),
    getComponent: () => ListingScoreCard,
    seen,
  },
  OWNER_SCORE_CARD: {
    isShown: (state) => canBeScored(state) && isResidential(state),
    getComponent: () => OwnerScoreCard,
    seen,
  },
  VISIBILITY_SCORE_CARD: {
    // The exact opposite of the rule for `LISTING_SCORE_CARD`, so the two can't stand together.
    isShown: (state) => canBeScored(state) && !showListingScore(state),
    getComponent: () => VisibilityScoreCard,
  },
};
