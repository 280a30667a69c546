/*
 * Chooses one of three cards and hands it all props but isCommercial, which only serves the
 * choice.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { BrokerListingCard } from './BrokerListingCard';
import { CommercialListingListItem } from './CommercialListingListItem';
import type { ListingCardProps } from './ListingCardProps';
import { ResidentialListingListItem } from './ResidentialListingListItem';

/** The card that this seller has for listings of a service. */
export const ListingCard = ({ isCommercial, ...card }: ListingCardProps & { isCommercial: boolean }) => {
  // Read before the early return, because React needs hooks to run in the same order on every
  // render.
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  if (isCommercial) return <CommercialListingListItem {...card} />;
  // An owner's PG still goes to the broker card, which has the PG details.
  const hasOwnersCard = isOwner && card.service !== SELLER_CONSTANTS.SERVICE_PG;
  return hasOwnersCard ? <ResidentialListingListItem {...card} /> : <BrokerListingCard {...card} />;
};
