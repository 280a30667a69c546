import { isListingService } from '../filters/defaultFilters';
import type { ListingService } from '../listingKeys';

/** A listing that may be out of date. `type`: its service. */
export interface ReviewedListing {
  id: number;
  type: ListingService;
}

/** Those that a link names: `buy-11,rent-12`. */
export const readReviewedListings = (text: string): readonly ReviewedListing[] =>
  [...new Set(text.toLowerCase().split(','))].flatMap((one) => {
    const [, type, id] = /^([a-z]+)-(\d+)$/.exec(one.trim()) ?? [];
    return isListingService(type) ? [{ id: Number(id), type }] : [];
  });
