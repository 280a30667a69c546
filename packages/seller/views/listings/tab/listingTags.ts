import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingFilters } from '../ListingFilters';
import type { ListingService } from '../listingKeys';

const {
  LISTING_TYPES,
  LISTING_FILTER_ALL: ALL,
  LISTING_FILTER_REPORTED: REPORTED,
  LISTING_FILTER_EXPIRING_SOON: EXPIRING_SOON,
  SERVICE_PG,
} = SELLER_CONSTANTS;

/** Each service has tags of its own. */
export const TAG_FIELDS = { buy: 'buyTags', rent: 'rentTags', pg: 'pgTags' } as const;

/** The tags over a list, in their order. */
export const offeredTags = (service: ListingService, isOwner: boolean): readonly string[] => {
  if (service === SERVICE_PG) return LISTING_TYPES.filter((tag) => tag !== REPORTED);
  return isOwner ? LISTING_TYPES : [...LISTING_TYPES, EXPIRING_SOON];
};

/** Those that are on. */
export const chosenTags = (filters: Partial<ListingFilters>, service: ListingService): readonly string[] => {
  const tags = filters[TAG_FIELDS[service]] ?? [];
  return tags.length ? tags : [ALL];
};

/** What is on after a press: “All” and “Reported” stand alone. */
export const settleTags = (before: readonly string[], pressed: readonly string[]): readonly string[] => {
  const alone = [ALL, REPORTED].find((tag) => pressed.includes(tag) && !before.includes(tag));
  if (alone) return [alone];
  const rest = pressed.filter((tag) => tag !== ALL);
  return rest.length ? rest : [ALL];
};

/** Filters that ask the same of a service are one question, whatever they say of the others. */
export const questionOf = (filters: Partial<ListingFilters>, service: ListingService): string => {
  const { buyTags: _buy, rentTags: _rent, pgTags: _pg, service: _service, ...rest } = filters;
  const fields = Object.entries({ ...rest, tags: chosenTags(filters, service) });
  return JSON.stringify(fields.toSorted(([one], [other]) => one.localeCompare(other)));
};
