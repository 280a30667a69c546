/*
 * Puts the row of the listing's own buyers under a title that depends on the seller's profile. A
 * paid profile gets a title made from the count and a way to the full list; any other gets a fixed
 * title and no such way. Without a chosen listing nothing is drawn.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { enquiriesKey } from '../leadActions';
import { useOwnerListing } from '../owner/useOwnerListing';
import { OwnBuyers } from './OwnBuyers';

const { ENQUIRIES_ON_LISTINGS, TOTAL_ENQUIRIES_ON_LISTINGS } = SELLER_CONSTANTS;

/** Many would like the listing on show. Who pays is led to all of them. */
export const PotentialBuyersCarousel = () => {
  const selected = useOwnerListing();
  const isPaid = useSellerSelector(UserSelectors.getIsPaidProfile);
  return (
    selected && (
      <OwnBuyers
        key={enquiriesKey(selected.asked)}
        getTitle={isPaid ? TOTAL_ENQUIRIES_ON_LISTINGS : () => ENQUIRIES_ON_LISTINGS}
        hasViewAll={isPaid}
        selected={selected}
      />
    )
  );
};
