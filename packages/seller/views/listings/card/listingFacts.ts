/*
 * Small questions about a listing that the card's buttons, texts and events share: its kind, its
 * status, whether it is boosted and why it isn't live. They are pure functions of the record and
 * hold no state. Missing fields are expected, and each function settles them with a default of its
 * own.
 */
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingRecord, ListingSlot } from '../ListingRecord';

const {
  LISTING_TYPE_ACTIVE,
  LISTING_TYPE_ARCHIVED,
  LISTING_TYPE_INACTIVE,
  LISTING_TYPE_PENDING,
  LISTING_TYPE_REJECTED,
  LISTING_TYPE_DELETED,
  SERVICE_PG,
  COMMERCIAL_LC,
} = SELLER_CONSTANTS;

/** Kinds of property that are no homes to walk through, by their ids. */
const PLOT = 37;
const AGRICULTURAL_LAND = 40;
const INDEPENDENT_FLOOR = 35;
/**
 * Ids may come as text or number: "37" and 37 both match. A missing type becomes NaN, which equals
 * nothing.
 */
export const isPlot = (propertyType: unknown): boolean => Number(propertyType) === PLOT;
export const isAgriculturalLand = (propertyType: unknown): boolean =>
  Number(propertyType) === AGRICULTURAL_LAND;
export const isIndependentFloor = (propertyType: unknown): boolean =>
  Number(propertyType) === INDEPENDENT_FLOOR;

/** An archived listing keeps the status that it had. */
export const statusOf = ({ is_archived: isArchived, status }: ListingRecord): string =>
  isArchived ? LISTING_TYPE_ARCHIVED : (status ?? '');

/** What it is offered as. */
export const serviceOfListing = ({
  is_commercial: isCommercial,
  service,
  listing_type: type,
}: ListingRecord): string => (isCommercial ? textOf(service).toLowerCase() : textOf(type));

export const reportsOf = ({ report_count: count }: ListingRecord): number => count || 0;
/** One whose reposts nobody counts may have had some. */
export const hasNoReposts = ({ repost_count: count }: ListingRecord): boolean => count === 0;

/**
 * Residential and commercial slots together, either list may be missing. One boosted slot in
 * either is enough for isPropertyBoosted.
 */
const slotsOf = (listing: ListingRecord): readonly ListingSlot[] => [
  ...(listing.flat_slot_details ?? []),
  ...(listing.listing_slot_details ?? []),
];

/** One of the marks that lift it in the results. */
export const isPropertyBoosted = (listing: ListingRecord): boolean =>
  Boolean(listing.is_zireruzi || listing.is_certified || listing.boosted_as) ||
  slotsOf(listing).some(
    ({ extra_info: extra }) => extra?.is_zireruzi || extra?.is_certified || extra?.boosted_as,
  );

/**
 * Ids are compared as text, so 1 and "1" are the same. A missing id is compared as "0".
 */
export const checkIsResidentialListing = ({
  property_category_id: id,
}: Partial<ListingRecord> = {}): boolean => String(id ?? 0) === PROPERTY_CATEGORY_TYPES.RESIDENTIAL.id;

const WITH_REASON: readonly (string | undefined)[] = [
  LISTING_TYPE_PENDING,
  LISTING_TYPE_REJECTED,
  LISTING_TYPE_INACTIVE,
  LISTING_TYPE_DELETED,
];

/** Why it isn't live, if anybody has said so. */
export const reasonOf = ({ status_change_reason: reason }: ListingRecord): string =>
  reason?.display_description || reason?.description || '';

/**
 * Needs both a status from the list and a written reason: a rejected listing without any
 * description shows nothing. The status is read as it stands, so an archived listing is judged by
 * the one it kept.
 */
export const shouldShowReasonCTA = (listing: ListingRecord): boolean =>
  WITH_REASON.includes(listing.status) && reasonOf(listing) !== '';

/**
 * True for PG alone. PG beside another service gives false, and so does an empty or missing list.
 */
export const serviceIsPg = (services: readonly string[] = []): boolean =>
  services.length === 1 && services[0] === SERVICE_PG;

export const isSectorCommercial = (sector = ''): boolean => sector === COMMERCIAL_LC;

/**
 * The same two changes that getGAEventForListingStatusChange tells as repost and reactivation;
 * pending to active is neither.
 */
export const isListingNextStatusRepostOrReactivate = ({
  currentStatus,
  newStatus,
}: {
  currentStatus?: string;
  newStatus?: string;
}): boolean =>
  newStatus === LISTING_TYPE_ACTIVE &&
  (currentStatus === LISTING_TYPE_INACTIVE || currentStatus === LISTING_TYPE_DELETED);

interface NamedHighlight {
  readonly id: number | string;
  readonly name: string;
}

/**
 * The names follow the order of `all`, not that of the choice: with 1 Pool, 2 Gym and 3 Lift,
 * choosing [3, 1] gives "Pool, Lift". Ids are compared without conversion, so 1 doesn't match "1",
 * and unknown ids are passed over.
 */
export const getCommaSeparatedHighlights = (
  all: readonly NamedHighlight[],
  selected: readonly (number | string)[],
): string =>
  isEmpty(selected)
    ? ''
    : all
        .filter(({ id }) => selected.includes(id))
        .map(({ name }) => name)
        .join(', ');
