import { trackEvent } from '../../shared/analytics';
import { Analytics } from '../../shared/sellerEvents';
import type { ListingTarget } from '../actions/ListingAction';
import { getListingDataForGALabel } from '../card/listingEvents';

/** Tells what a seller has looked at on a card. */
export const sendCardEvent = (action: string, { listing, service }: ListingTarget, label?: object): void =>
  trackEvent(Analytics.EVENT_CATEGORY.LISTINGS, action, {
    ...getListingDataForGALabel(listing, service),
    ...label,
  });
