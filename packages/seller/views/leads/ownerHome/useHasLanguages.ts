import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { OwnerLeadSelectors } from '../owner/ownerListingLeads';

/** There are languages to be called in. */
export const useHasLanguages = (): boolean =>
  useSellerSelector((state) => OwnerLeadSelectors.getOwnerLanguageOptions(state).languages.length > 0);
