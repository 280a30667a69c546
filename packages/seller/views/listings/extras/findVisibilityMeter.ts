/*
 * Picks the first listing in the given order that lacks a package and describes it for the
 * visibility meter, with a percentage that depends on whether it has photos. If none lacks one,
 * the shared empty meter is returned.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingRecord } from '../ListingRecord';
import { mustBePaid } from '../../shared/mustBePaid';
import type { VisibilityMeter } from './extraActions';
import { NO_VISIBILITY_METER } from './listingExtras';

const { SERVICE_RENT, SERVICE_SELL, LOW_VISIBILITY_PERCENTAGE } = SELLER_CONSTANTS;
const [, WITHOUT_PHOTOS, WITH_PHOTOS] = LOW_VISIBILITY_PERCENTAGE;

/**
 * For a payable listing mustBePaid decides alone and its slots aren't looked at; for others a
 * missing or empty slot list means that there is no package.
 */
const lacksPackage = (listing: ListingRecord): boolean =>
  listing.is_listing_payable ? mustBePaid(listing) : !listing.flat_slot_details?.[0];

/** The first listing that a package would bring more people. */
export const findVisibilityMeter = (listings: readonly ListingRecord[]): VisibilityMeter => {
  const property = listings.find(lacksPackage);
  if (!property) return NO_VISIBILITY_METER;
  const [own] = property.user_flats ?? [];
  return {
    showVisibilityMeter: true,
    propertyInfoData: {
      apartmentType: property.apartment_type ?? '',
      locality: property.locality_name ?? '',
      city: property.city_name ?? '',
    },
    property,
    percentage: (property.total_images_count ?? 0) > 0 ? WITH_PHOTOS : WITHOUT_PHOTOS,
    service: own?.is_rent ? SERVICE_RENT : SERVICE_SELL,
    expiryDate: own?.expiry_date ?? '',
    showRecommendedBanner: true,
  };
};
