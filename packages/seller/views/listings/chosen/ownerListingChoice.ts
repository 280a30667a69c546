/*
 * Prepares an owner's listings for choosing whose enquiries to see.
 * `filterActiveStatusAndOtherListing` tags the records with a service and sorts them by rank, and
 * `modifyResponse` then reads only the head of such a list, so the sort order decides which
 * listing is chosen when nothing else reorders them. The small predicates take partial records
 * because `modifyResponse` also works on an empty object when there is no listing.
 */
import { AVAILABLE_AREA_UNITS, SQ_FT } from '@tavreno/common/domain/listings/areaUnits';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { getPgName } from '../../shared/pgListing';
import type { ListingService } from '../listingKeys';
import type { ListingRecord } from '../ListingRecord';
import { PG_CATEGORY } from '../lists/listingSearch';
import { getPropertyLabelFromId } from '../photos/propertyLabels';
import { getPackageDetails } from '../../packages/listingPackage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG, LISTING_TYPE_ACTIVE } = SELLER_CONSTANTS;

/** One of an owner's listings, to choose whose enquiries to see. */
export interface ListingToChoose extends ListingRecord {
  readonly serviceKey: ListingService;
}

/** Whose enquiries an owner sees. */
export interface OwnerListingChoice {
  readonly slotId: number | undefined;
  readonly cityUuid: string;
  readonly selectedListingId: number | undefined;
  readonly selectedListingLocation: string;
  readonly selectedListingType: ListingService | '';
  readonly isTrialPckgLive: boolean;
  readonly isComm: boolean;
  readonly isListingPaid: boolean;
  readonly pckCategory: string;
}

type Some = Partial<ListingRecord>;

/**
 * Either sign is enough. The category id is turned into text before comparing, so a numeric id and
 * the same id as a string both match.
 */
export const isCommercial = (listing: Some): boolean =>
  listing.is_commercial === true ||
  String(listing.property_category_id) === PROPERTY_CATEGORY_TYPES.COMMERCIAL.id;

/**
 * A record without a category gives NaN here, which equals nothing, so it isn't a PG.
 */
const isPg = (listing: Some): boolean => Number(listing.property_category_id) === PG_CATEGORY;

const RENT_SERVICE_ID = 1;

const serviceOf = (listing: Some): ListingService => {
  // The PG check has to come first: a PG whose flat is marked `is_rent` would otherwise be filed
  // under rent.
  if (isPg(listing)) return SERVICE_PG;
  // One of the two signs suffices, so `service_id` "1" means rent even where the flat doesn't say
  // so. A record with neither falls to buy.
  const isLet = listing.user_flats?.[0]?.is_rent === true || Number(listing.service_id) === RENT_SERVICE_ID;
  return isLet ? SERVICE_RENT : SERVICE_BUY;
};

/**
 * Only the first slot of each list is looked at; details in a later slot don't make a listing
 * paid.
 */
const isPaid = (listing: Some): boolean =>
  [listing.flat_slot_details?.[0], listing.listing_slot_details?.[0]].some(
    (slot) => !isEmpty(slot?.extra_info),
  );

const placeOf = (listing: Some): string =>
  [listing.locality_name, listing.city_name].filter(Boolean).join(', ');

const join = (...parts: readonly string[]): string => parts.filter(Boolean).join(', ');

/** "2 BHK Apartment, Baner, Pune", "Green House in Baner, Pune", or "800 sq.ft., Lane 4" of a shop. */
export const setLocationProperty = (listing: Some): string => {
  if (isCommercial(listing)) {
    const area = wordOf(listing.super_built_up_area) || wordOf(listing.area);
    const unit = AVAILABLE_AREA_UNITS[wordOf(listing.area_unit)] ?? SQ_FT;
    // An address may be one value, a list or missing. Flattening makes a list of each case, so the
    // first entry is taken, and a missing address leaves it undefined and the locality and city
    // stand in.
    const [address] = [listing.address ?? []].flat();
    return join(area && `${area} ${unit}`, wordOf(address) || placeOf(listing));
  }
  if (isPg(listing)) {
    const name = wordOf(listing.pg_name) || getPgName(listing) || wordOf(listing.title);
    return [name, placeOf(listing)].filter(Boolean).join(' in ');
  }
  const { apartment_type: rooms, property_type_id: type } = listing;
  // Without rooms the text is "property, Baner, Pune"; with rooms but no known label it is "2 BHK
  // property, Baner, Pune".
  return join(
    rooms ? `${rooms} ${getPropertyLabelFromId(type) || 'property'}` : 'property',
    placeOf(listing),
  );
};

/** Paid ones that are live come first, then the others that are, then the rest. */
export const filterActiveStatusAndOtherListing = (listings: readonly ListingRecord[]): ListingToChoose[] => {
  // Lower ranks come first. An unpaid live listing, a paid one that isn't live and a paid live one
  // get 1, 2 and 0, so they end up as paid live, unpaid live, not live.
  const rank = (listing: ListingRecord): number => {
    if (listing.status !== LISTING_TYPE_ACTIVE && !(isCommercial(listing) && listing.isActive === true))
      return 2;
    return isPaid(listing) ? 0 : 1;
  };
  // `toSorted` is stable and returns a new array: listings of equal rank keep their incoming
  // order, and the caller's array stays as it was.
  return listings
    .map((listing) => ({ ...listing, serviceKey: serviceOf(listing) }))
    .toSorted((one, other) => rank(one) - rank(other));
};

/** What the enquiries of the first of these listings are asked with. */
export const modifyResponse = ([listing]: readonly ListingToChoose[]): OwnerListingChoice => {
  // For an empty list the id stays undefined and the type is ''. The location is guarded
  // separately, since `setLocationProperty` would say "property" of an empty record.
  const chosen: Partial<ListingToChoose> = listing ?? {};
  const [slot] = chosen.flat_slot_details ?? [];
  const isComm = isCommercial(chosen);
  const { isFreemiumActive, packageName } = getPackageDetails(chosen, true, isComm);
  return {
    slotId: slot?.slot_id,
    cityUuid: wordOf(chosen.city_uuid),
    selectedListingId: chosen.id,
    selectedListingLocation: listing ? setLocationProperty(listing) : '',
    selectedListingType: chosen.serviceKey ?? '',
    isTrialPckgLive: isFreemiumActive,
    isComm,
    isListingPaid: !isEmpty(slot?.extra_info),
    pckCategory: packageName,
  };
};
