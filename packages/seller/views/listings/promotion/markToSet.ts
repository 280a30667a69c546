import type { getAdProducts } from '../../packages/broker/adProducts';
import type { ListingTarget } from '../actions/ListingAction';
import { getPremiumSlot } from '../card/premiumSlot';
import type { LISTING_MARKS } from './listingMarks';
import type { MarkToSet } from './promotionRoutes';

/** With what the page of a mark with highlights opens. A second mark begins with those of the first. */
export const markToSet = (
  { listing, service, isCalledFromDetailPage }: ListingTarget,
  { entryOf, slotIdOf }: (typeof LISTING_MARKS)['zireruzi' | 'tePro'],
  products: ReturnType<typeof getAdProducts>,
): MarkToSet => ({
  flatID: listing.id,
  service,
  zireruziHighlights: getPremiumSlot(listing)?.slot.extra_info?.zireruzi_highlights ?? [],
  id: entryOf(listing)?.id,
  slotId: slotIdOf(products),
  isCalledFromDetailPage,
});
