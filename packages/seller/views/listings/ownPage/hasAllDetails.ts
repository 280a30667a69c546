/*
 * Decides whether a listing is fully described by putting the values its service calls for into
 * one list and finding none of them empty. Amenity groups, flat details and bedroom answers all
 * pass the same check.
 */
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingRecord } from '../ListingRecord';
import { amenitiesOf } from './amenities';

const ALWAYS = ['pitch', 'main_entrance_facing', 'has_servant_room', 'age_of_property', 'bathrooms'];
const TO_LET = ['lease_type_ids', 'maintenance_charges_rent', 'lock_in_period'];
const FOR_SALE = ['maintenance_charges_buy'];

/** The seller has told of a home whatever its form for further details asks. */
export const hasAllDetails = (listing: ListingRecord, service: string): boolean => {
  const details = fieldsOf(listing.flat_details);
  const { flat, society } = amenitiesOf(listing);
  // A service other than rent gets the sale question, so rent is checked for 5 + 3 = 8 fields and
  // the others for 5 + 1 = 6.
  const asked = [...ALWAYS, ...(service === SELLER_CONSTANTS.SERVICE_RENT ? TO_LET : FOR_SALE)];
  const told = [
    listing.flat_sub_categories,
    flat,
    society,
    ...asked.map((field) => details[field]),
    ...recordsIn(details.bedrooms).flatMap(
      ({ has_attached_balcony: balcony, has_attached_bathroom: bathroom }) => [balcony, bathroom],
    ),
  ];
  return !told.some(isEmpty);
};
