/*
 * Turns a raw listing into the record that the contact form shows, with title, picture, sellers,
 * partial numbers and the sizes or rooms to choose from. `parseCrfData` is the way in: it hands
 * shared flats to `parseCrfDataFM` and builds the others itself, with the helpers for area, size
 * names and coordinates. Both copy the listing first and write their own fields over it, so the
 * order within those objects matters.
 */
import { getAreaUnit } from '@tavreno/common/domain/listings/areaUnits';
import {
  configsOf,
  firstConfigOf,
  isProject,
  isRent,
  recordsIn,
  wordOf,
  type Listing,
} from '@tavreno/common/domain/listings/listingFields';
import { mappings } from '@tavreno/common/domain/listings/listingTables';
import {
  getConfigApartmentIds,
  getDeveloperInfo,
  getPropertyImageUri,
  titleOf,
} from '@tavreno/common/domain/listings/listingTexts';
import { getParsedDate } from '@tavreno/common/shared/dates/relativeLabels';
import { PROPERTY_TYPE, SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

export interface CrfSeller extends AnswerFields {
  /** The beginning of the number, until somebody has asked for all of it. */
  partialContact: string | null;
}

/**
 * The key is the id of an apartment type or a room, and the label is what a person reads.
 */
interface CrfChoice {
  key: string | number;
  label: string;
}

/** A home as the contact form shows it. The home's other fields pass through. */
export interface CrfRecord {
  /**
   * Fields that pass through are unknown to the compiler and have to be narrowed before use.
   */
  [field: string]: unknown;
  title: string;
  subTitle?: string;
  image: string;
  sellerData: readonly CrfSeller[];
  /** The sizes or rooms to choose from. */
  configs: readonly CrfChoice[];
}

/**
 * How much of a partial number `parseCrfData` shows before the dots.
 */
const SHOWN_DIGITS = 5;

/**
 * Takes the first area it finds: the plot's or the first config's own, then the selected area
 * unless the home is for rent, then the carpet area, then the super built-up area. A resale home
 * with just a selected area of 900 gives "900 sq.ft. built up area"; the same home for rent gives
 * an empty text.
 */
export const getBuiltUpAreaSubtitle = (listing: Listing): string => {
  const suffix = `${getAreaUnit(listing)} built up area`;
  const config = firstConfigOf(listing);
  const isPlot = textOf(config.property_type).toLowerCase() === PROPERTY_TYPE.PLOT_LC;
  // A plot keeps its area on the listing, other homes on the config. Without configs neither is
  // used.
  const own = configsOf(listing).length ? wordOf(isPlot ? listing.plot_area : config.area) : '';
  const area = own || (isRent(listing) ? '' : wordOf(config.selected_area));
  if (area) return `${area} ${suffix}`;
  const measured = wordOf(listing.carpet_area) || wordOf(listing.super_built_up_area);
  // An empty measure is returned as it is, so that no unit stands alone.
  return measured && `${measured} sq.ft.`;
};

interface Coordinates {
  latitude?: unknown;
  longitude?: unknown;
}

/**
 * Reads the number at the start of the text; null stands for a text that doesn't begin with one.
 */
const degrees = (text: string): number | null => {
  const value = Number.parseFloat(text);
  return Number.isNaN(value) ? null : value;
};

export const getLocationCoordinates = (listing: Listing): Coordinates => {
  const { latitude, longitude, location_coordinates: told } = listing;
  // Compared with null and not tested for truth, because 0 is a valid coordinate. If either is
  // missing, both are taken from the text.
  if (latitude != null && longitude != null) return { latitude, longitude };
  // "18.5,73.7" gives both numbers and ",73.7" a null latitude. "18.5" has no second part, and the
  // empty result then leaves the listing's own fields untouched where it is spread.
  const [north, east] = textOf(told).split(',');
  return north === undefined || east === undefined
    ? {}
    : { latitude: degrees(north), longitude: degrees(east) };
};

/**
 * Ids and names are matched by their position, so the two lists of a table have to stay in step.
 * The first table that knows the id decides.
 */
const apartmentName = (id: unknown): string | undefined => {
  for (const { mapped_ids: ids, mapped_names: names } of mappings) {
    const index = ids.indexOf(Number(id));
    if (index >= 0) return names[index];
  }
  return undefined;
};

/**
 * For shared flats, whose choices are rooms: ids 7 and 9 become "Room 1" and "Room 2", numbered by
 * their place in the list. A partial number is shown whole, so 9812345 becomes "+91-9812345".
 */
export const parseCrfDataFM = (listing: Listing): CrfRecord => {
  const rooms = recordsIn(listing.room_offerings).map(({ id }) => id as string | number);
  // Without a date this stays empty, and so does `postingDate`, instead of a bare "posted".
  const age = listing.date_added ? getParsedDate(listing.date_added as string | number) : '';
  return {
    ...listing,
    type: SERVICE_TYPE.FM_LC,
    title: textOf(listing.title),
    sellerData: recordsIn(listing.sellers_info).map((seller) => {
      const partial = wordOf(seller.partial_contact_number).toUpperCase();
      return {
        name: seller.name,
        profile_uuid: seller.profile_uuid,
        paid: seller.is_paid_profile,
        contact_person_id: seller.contact_person_id,
        sellerContact: seller.phone_number,
        partialContact: partial ? `+91-${partial}` : null,
        profileType: seller.profile_type,
      };
    }),
    configs: rooms.map((key, index) => ({ key, label: `Room ${index + 1}` })),
    roomTypeIds: rooms,
    image: getPropertyImageUri(listing) || textOf(listing.coverImageUrl),
    postingDate: age && `posted ${age}`,
    ...getLocationCoordinates(listing),
  };
};

/** What the contact form shows of a home. `sellers` take the place of the home's own. */
export const parseCrfData = (
  listing: Listing | null | undefined,
  sellers: readonly AnswerFields[] | null = null,
): CrfRecord => {
  const home = fieldsOf(listing);
  // Shared flats leave here, so `sellers` has no effect on them.
  if (home.type === SERVICE_TYPE.FM_LC) return parseCrfDataFM(home);
  // A PG is known by its name alone, and its sellers are then labelled with the home's property
  // manager type instead of their own label.
  const isPg = textOf(home.pg_name) !== '';
  const apartmentTypeIds = getConfigApartmentIds(home);
  return {
    ...home,
    apartmentTypeIds,
    sellerData: recordsIn(sellers?.length ? sellers : home.sellers_info).map((seller) => {
      // 9812345 becomes "98123.....". With no partial number the field is null, which the summary
      // leaves out.
      const partial = wordOf(seller.partial_contact_number);
      return {
        name: seller.name,
        profile_picture_url: seller.profile_picture_url,
        profile_uuid: seller.profile_uuid,
        seller_label: isPg ? home.property_manager_type_display : seller.seller_label,
        apartment_type_ids: seller.apartment_type_ids,
        paid: seller.paid,
        contact_person_id: seller.contact_person_id,
        sellerContact: seller.phone_number,
        listing_order_subscription_type: seller.listing_order_subscription_type,
        is_commercial_zireruzi: seller.is_commercial_zireruzi,
        is_commercial_certified: seller.is_commercial_certified,
        partialContact: partial ? `${partial.slice(0, SHOWN_DIGITS)}.....` : null,
      };
    }),
    configs: apartmentTypeIds.flatMap((id) => {
      // An id that no table knows gives no choice at all, rather than one without a label.
      const label = apartmentName(id);
      return label ? [{ key: id as string | number, label }] : [];
    }),
    image: getPropertyImageUri(home) || textOf(home.coverImageUrl),
    title: titleOf(home),
    subTitle: isProject(home) ? getDeveloperInfo(home) : getBuiltUpAreaSubtitle(home),
    polygon_data: home.polygon_data,
    ...getLocationCoordinates(home),
  };
};
