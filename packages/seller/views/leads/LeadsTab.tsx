/*
 * Chooses the leads page by role: owners get their enquiries, everybody else one of two screens,
 * by a flag in the store.
 */
import { useSellerSelector } from '../shared/state/useSellerSelector';
import { UserSelectors } from '../shared/UserSelectors';
import { AllLeadsScreen } from './all/list/AllLeadsScreen';
import { OwnerEnquiriesPage } from './owner/OwnerEnquiriesPage';
import { LeadsTabScreen } from './tab/LeadsTabScreen';

/** Who asks about a seller’s listings, as their role sees them. */
export const LeadsTab = () => {
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const isAllInFront = useSellerSelector(({ allLeadsChoice }) => allLeadsChoice.isInFront);
  // For an owner the flag doesn't matter; both hooks still run before any return.
  if (isOwner) return <OwnerEnquiriesPage />;
  return isAllInFront ? <AllLeadsScreen /> : <LeadsTabScreen />;
};
