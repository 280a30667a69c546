/*
 * Translates a request to open the tab into the filter that a list is searched with, in one shape
 * for the older lists by service and in another for the newer screen. Both first take the statuses
 * out of the add-on filters, then lay defaults, the request's filters and the remaining add-ons
 * over each other. A later layer wins, so the order of the spreads is the rule of precedence.
 */
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { defaultListingRevamp, defaultListingsFilterOf, isListingService } from '../filters/defaultFilters';
import { FilterSelectors } from '../filters/filters';
import { getTagOfStatus, updateStatusTags } from '../filters/queryBuilders';
import type { ListingsTabRequest } from '../listingActions';
import type { ListingFilters, ListingFiltersRevamp } from '../ListingFilters';
import type { ListingService } from '../listingKeys';
import { ReferenceSelectors } from '../reference/listingReference';

const {
  COMMERCIAL_LC,
  LISTING_FILTER_ALL,
  LISTING_TYPE_INACTIVE,
  LISTING_TYPE_INACTIVE_UI,
  LISTING_TYPE_PENDING,
  LISTING_TYPE_UNDER_REVIEW,
} = SELLER_CONSTANTS;

/** A link may name statuses as the back end does. No search reads them under that name. */
const takeStatuses = (addOnFilters: object = {}) => {
  // The key is split off here because the rest is spread into the filters as it is.
  const { final_status: statuses, ...rest } = addOnFilters as { final_status?: readonly string[] };
  return { statuses: statuses ?? [], rest };
};

/** The filter with which the list of a service opens. The tags of the others stay. */
export const serviceFilters = (
  state: SellerState,
  service: ListingService,
  { listingType, filters, addOnFilters }: ListingsTabRequest,
): ListingFilters => {
  const { statuses, rest } = takeStatuses(addOnFilters);
  const { buyTags, rentTags, pgTags } = FilterSelectors.getListingFilters(state);
  // The defaults drop what was chosen before, but the tags of all three services are carried over,
  // so opening one list doesn't reset the others.
  const all = { ...defaultListingsFilterOf(service), buyTags, rentTags, pgTags };
  // Only the first status picks a tag. Without one that is known, the listing type decides, and an
  // empty type means all.
  const tag = getTagOfStatus(statuses[0] ?? '') ?? (listingType || LISTING_FILTER_ALL);
  const asked = isEmpty(filters) ? updateStatusTags(service, all, tag) : { ...all, ...filters };
  // The service comes last, so no filter from a link can change it.
  return { ...asked, ...rest, service };
};

/**
 * Keys are in capitals because the word from the request is compared that way. The type for
 * expired listings ends up as INACTIVE; words that are not in the table pass unchanged.
 */
const STATUSES: Readonly<Record<string, string>> = {
  [LISTING_TYPE_INACTIVE_UI.toUpperCase()]: LISTING_TYPE_INACTIVE,
  [LISTING_TYPE_UNDER_REVIEW.toUpperCase()]: LISTING_TYPE_PENDING,
};

/** Whoever names a place by its number gets it with its name. */
const placesOf = (
  state: SellerState,
  localities: unknown,
  { service = '', isCommercial }: ListingsTabRequest,
): Pick<ListingFiltersRevamp, 'localities'> | undefined => {
  const [first] = Array.isArray(localities) ? (localities as unknown[]) : [];
  // The first place may be a bare id or a record that carries one, and either leads to the same
  // id.
  const id = textOf(first) || textOf(fieldsOf(first).locality);
  const known = ReferenceSelectors.getLocalities(state, service, isCommercial).find(
    ({ locality }) => locality === id,
  );
  // An unknown place gives undefined, which adds nothing when spread, so the localities from the
  // filters stay as they came.
  return known && { localities: [known] };
};

/** The filter with which the brokers’ new screen opens. */
export const revampFilters = (state: SellerState, request: ListingsTabRequest): ListingFiltersRevamp => {
  const { service, listingType = '', filters = {}, addOnFilters, isCommercial, quickFilter = '' } = request;
  const { statuses, rest } = takeStatuses(addOnFilters);
  const word = listingType.toUpperCase();
  const status = STATUSES[word] ?? word;
  // No word and the word for all both mean no limit, which the search gets as an empty list.
  const isAny = !status || status === LISTING_FILTER_ALL.toUpperCase();
  return {
    ...defaultListingRevamp,
    status: statuses.length ? statuses : isAny ? [] : [status],
    serviceTypes: isListingService(service) ? [service] : [],
    ...filters,
    ...placesOf(state, (filters as Partial<ListingFilters>).localities, request),
    ...(status && { listingType: status }),
    ...(isCommercial && { sector: COMMERCIAL_LC }),
    quickFilter,
    ...rest,
  };
};
