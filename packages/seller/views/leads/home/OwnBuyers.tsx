/*
 * Shows the buyers that the store holds for one listing, under a title that its user makes from
 * their number. Reading, trying again and opening the full list all go by the same request.
 * Without hasViewAll the row gets no handler for viewing all.
 */
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { enquiriesKey, type AskedEnquiries } from '../leadActions';
import { listingEnquiriesActions } from '../ofListing/listingEnquiries';
import { useOwnerLeads, type OwnerListing } from '../owner/useOwnerListing';
import { BuyerCard } from './BuyerCard';
import { BuyersRow } from './BuyersRow';
import { openBuyers } from './buyerWays';

interface OwnBuyersProps {
  selected: OwnerListing;
  getTitle: (count: number) => string;
  hasViewAll?: boolean;
}

/** Those who were found for the listing on show. */
export const OwnBuyers = ({ selected, getTitle, hasViewAll = true }: OwnBuyersProps) => {
  const dispatch = useSellerDispatch();
  const { asked } = selected;
  // The filter is part of the key. If a retry were keyed by the bare request, it would name the
  // list of those who asked, not this one.
  const matching: AskedEnquiries = { ...asked, filter: 'matching_buyers' };
  const buyers = useOwnerLeads(matching);
  return (
    <BuyersRow
      buyers={buyers}
      onTryAgain={() => dispatch(listingEnquiriesActions.tryAgain(enquiriesKey(matching)))}
      onViewAll={hasViewAll ? () => dispatch(openBuyers(matching)) : undefined}
      renderBuyer={(buyer) => <BuyerCard buyer={buyer} selected={selected} />}
      title={getTitle(buyers.total ?? buyers.items.length)}
    />
  );
};
