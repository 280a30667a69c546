import { isListingService } from '../../listings/filters/defaultFilters';
import type { OwnerListing } from '../owner/useOwnerListing';
import { BonusLeadCards } from './BonusLeadCards';

/** Whom an owner’s home may suit, and who can be written to at once. */
export const BonusLeadsOfListing = ({ selected: { asked } }: { selected: OwnerListing }) =>
  isListingService(asked.type) && <BonusLeadCards propertyId={asked.id} service={asked.type} />;
