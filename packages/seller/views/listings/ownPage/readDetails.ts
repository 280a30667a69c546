/*
 * Reads the raw answers behind a seller's page: a listing becomes a record with its sector,
 * status, slots and flats settled, and photos become what the page can show. The sector is settled
 * first, because the slots, the check for further details and the field that holds the service
 * depend on it or are handed it.
 */
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, numberIn, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { slotsOf } from '../card/premiumSlot';
import type { ListingRecord, ListingSlot, UserFlat } from '../ListingRecord';
import { getStatusFromId } from '../STATUS_ID_MAPPER';
import { hasAllDetails } from './hasAllDetails';
import type { OwnPhoto, PagePlace } from './ownPageActions';

const { SERVICE_BUY } = SELLER_CONSTANTS;
const { COMMERCIAL } = PROPERTY_CATEGORY_TYPES;

/**
 * A plain yes or no in the record wins, then its category, and the asked sector counts only when
 * both are missing. The category is compared as text, so a number matches too.
 */
const isCommercialOne = (
  { is_commercial: told, property_category_id: category }: AnswerFields,
  asked = false,
): boolean => {
  if (typeof told === 'boolean') return told;
  return category == null ? asked : String(category) === COMMERCIAL.id;
};

/** A flat may be for sale and for rent: what is told of the asked service comes first. */
const flatsFor = (flats: unknown, service: string): readonly UserFlat[] =>
  Object.values(fieldsOf(flats))
    .map((flat) => fieldsOf(flat) as UserFlat)
    .toSorted(
      (one, other) =>
        Number(Boolean(one.is_rent) === (service === SERVICE_BUY)) -
        Number(Boolean(other.is_rent) === (service === SERVICE_BUY)),
    );

/** A listing's details, in the shape that the lists have. Throws when there are none. */
export const readDetails = (answer: unknown, { type, isCommercial }: PagePlace): ListingRecord => {
  const record = fieldsOf(fieldsOf(answer).data);
  const id = numberIn(record.id);
  if (id === undefined) throw new Error('The answer has no listing');
  const isOfBusiness = isCommercialOne(record, isCommercial);
  const listing = { ...record, id, is_commercial: isOfBusiness };
  const slots: readonly ListingSlot[] = slotsOf(listing);
  // What comes after the spread replaces the raw fields; the rest passes through as it came. Flats
  // are sorted by a score of 0 or 1: for a sale, is_rent false scores 0 and leads. A given
  // advance_details_present of false is kept, as only null or undefined calls for the check.
  return {
    ...listing,
    ...(isOfBusiness ? { service: textOf(record.service) || type } : { listing_type: type }),
    status: textOf(record.status) || getStatusFromId(record.status_id),
    user_flats: flatsFor(record.user_flats, type),
    flat_slot_details: slots,
    ...(isOfBusiness && { listing_slot_details: slots }),
    offerings: recordsIn(Object.values(fieldsOf(record.offerings ?? record.flat_offerings))),
    advance_details_present: record.advance_details_present ?? hasAllDetails(listing, type),
  };
};

export const readPhotos = (images: readonly AnswerFields[]): readonly OwnPhoto[] =>
  images.flatMap(({ absolute_url: address, caption, tag, is_private: isPrivate }) => {
    // A photo without an address is dropped. The tag stands in for an empty caption, and only a
    // true boolean makes it private.
    const url = textOf(address);
    return url ? [{ url, caption: textOf(caption) || textOf(tag), isPrivate: isPrivate === true }] : [];
  });
