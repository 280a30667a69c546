/*
 * Pairs three section keys of an owner's home with a test on the seller state and a getter for the
 * component to draw. Two of them also show while the listings' request is pending or has failed,
 * so they can stand before anything has come; the third needs a listing in hand.
 */
import type { HomeSection, HomeSections, SeenEvent } from '../../home/HomeSection';
import { getOwnerListings, getOwnerListingsRequest } from '../../shared/ownerListings';
import { SCREENS } from '../../shared/SCREENS';
import { EA, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { ListingCardWithReach } from './ListingCardWithReach';
import { OwnerListingCard } from './OwnerListingCard';
import { OwnerListingTabCarousel } from './OwnerListingTabCarousel';

/**
 * False both for a list that hasn't come and for one that is really empty, which is why
 * mayHaveListings also looks at the request's status.
 */
const hasListings = (state: SellerState): boolean => getOwnerListings(state).length > 0;

/** Until they have come, nobody knows that there are none. */
const mayHaveListings = (state: SellerState): boolean =>
  hasListings(state) || ['pending', 'error'].includes(getOwnerListingsRequest(state).status);

const seen = (): readonly SeenEvent[] => [[EC.LISTING_CARD, EA.SEEN, { screen: SCREENS.OWNER_DASHBOARD }]];

/** The listing on show, and the way to an owner’s other ones. */
export const ownerHomeSections: HomeSections = {
  OWNER_LISTING_CARD: { isShown: mayHaveListings, getComponent: () => OwnerListingCard, seen },
  OWNER_LISTING_TAB_CAROUSEL: { isShown: mayHaveListings, getComponent: () => OwnerListingTabCarousel },
  LISTING_CARD: { isShown: hasListings, getComponent: () => ListingCardWithReach, seen },
} satisfies Record<string, HomeSection>;
