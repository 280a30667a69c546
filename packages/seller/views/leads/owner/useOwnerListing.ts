import { createSelector } from '@reduxjs/toolkit';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { AskedEnquiries } from '../leadActions';
import { getEnquiries, type EnquiriesList } from '../ofListing/listingEnquiries';
import { askedOf, OwnerLeadSelectors } from './ownerListingLeads';

const getOwnerListing = createSelector([OwnerLeadSelectors.getSelectListing], (selected) => {
  const { listing } = selected;
  const asked = askedOf(selected);
  return listing && asked ? { ...selected, listing, asked } : undefined;
});

/** The listing in front, once there is one. */
export const useOwnerListing = () => useSellerSelector(getOwnerListing);
export type OwnerListing = NonNullable<ReturnType<typeof getOwnerListing>>;

/** Who has asked about it, or whom it would suit. A list that nobody asked for yet is on its way, or there is none. */
export const useOwnerLeads = (asked: AskedEnquiries): EnquiriesList => {
  const list = useSellerSelector((state) => getEnquiries(state, asked));
  const isLooking = useSellerSelector(
    ({ ownerListingLeads }) => ownerListingLeads.requests.buyers.status === 'pending',
  );
  return list.state === 'closed' ? { ...list, state: isLooking ? 'loading' : 'complete' } : list;
};
