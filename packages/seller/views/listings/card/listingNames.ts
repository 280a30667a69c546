import { IMAGE_VERSIONS } from '@tavreno/common/shared/constants/layout';
import { addRupeeSymbol } from '@tavreno/common/shared/format/amountText';
import { fieldsOf, numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { AVAILABLE_AREA_UNITS, SQ_FT } from '@tavreno/common/domain/listings/areaUnits';
import { displayPrice } from '../../shared/displayPrice';
import { formatDate } from '../../shared/sellerDates';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingRecord } from '../ListingRecord';
import { getFurnishLabelFromId, getPropertyLabelFromId } from '../photos/propertyLabels';
import { getPgAddress } from '../../shared/pgListing';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG, LISTING_TYPE_ACTIVE, BOOST } = SELLER_CONSTANTS;

type Some = Partial<ListingRecord>;

const ownDetails = (listing: Some) => fieldsOf(listing.user_flats?.[0]?.user_flat_details);

/** What the listing is: "2 BHK Apartment", or the name of a PG. */
export const getTitle = (listing: Some = {}, { isCommercial = false } = {}): string => {
  if (isCommercial || listing.is_commercial) return textOf(listing.title);
  if (listing.listing_type === SERVICE_PG) return textOf(listing.pg_name);
  return [textOf(listing.apartment_type), getPropertyLabelFromId(listing.property_type_id)]
    .filter(Boolean)
    .join(' ');
};

/** ₹ 25,000 or ₹ 1.2 Cr. Empty when nobody has told a price. */
export const getPrice = (listing: Some, service: string, { isCommercial = false } = {}): string => {
  const own = ownDetails(listing);
  const isSale = service === SERVICE_BUY;
  const written = wordOf(isSale ? own.formatted_price : own.formatted_rent);
  if (written) return String(addRupeeSymbol(written.replace(/^₹\s*/, '')));
  const amount =
    numberOf(isSale ? own.price : own.rent) || numberOf(isCommercial ? listing.price : undefined);
  return amount ? displayPrice(amount) : '';
};

const joinPlace = (...parts: unknown[]): string => parts.map(textOf).filter(Boolean).join(', ');

/** Street, locality and city, as far as they are known. */
export const getAddressInfo = (listing: Some): string =>
  listing.listing_type === SERVICE_PG
    ? getPgAddress(listing)
    : joinPlace(listing.building_name, listing.street_info, listing.locality_name, listing.city_name);

export const getListingCardAddress = (listing: Some): string =>
  joinPlace(listing.building_name ?? listing.street_info, listing.locality_name);

export const getPriceLabel = (listing: Some): string =>
  getPrice(listing, textOf(listing.listing_type) || textOf(listing.service).toLowerCase());

export const getAreaText = (listing: Some): string => {
  const area = wordOf(listing.formatted_size) || wordOf(listing.area) || wordOf(listing.carpet_area);
  if (!area || /[a-z]/i.test(area)) return area;
  return `${area} ${AVAILABLE_AREA_UNITS[wordOf(listing.area_unit)] ?? SQ_FT}`;
};

/** Beside the price: how large it is. */
export const getSecondLabel = getAreaText;

/** The rate for an area, or how a home to let is furnished. */
export const getAdditionalInfo = (listing: Some, service: string): string => {
  const rate = wordOf(ownDetails(listing).per_square_feet_rate_buy);
  if (service === SERVICE_BUY && rate)
    return `${rate}/${AVAILABLE_AREA_UNITS[wordOf(listing.area_unit)] ?? SQ_FT}`;
  return service === SERVICE_RENT && listing.furnish_type_id != null
    ? getFurnishLabelFromId(listing.furnish_type_id)
    : '';
};

const dateText = (date: unknown): string => (date ? formatDate(date as string | number, false, true) : '');

const isPast = (date: unknown): boolean => new Date(date as string | number).getTime() < Date.now();

/** When it was posted, when it ends, or the date of a field. What is active doesn’t end in the past. */
export const getFormattedDate = (listing: Some, isExpiry = false, field?: string): string => {
  if (field) return dateText(listing[field]);
  const { created_at: created, expiry_date: expiry } = listing.user_flats?.[0] ?? {};
  if (!isExpiry) return dateText(created);
  return dateText(expiry && listing.status === LISTING_TYPE_ACTIVE && isPast(expiry) ? Date.now() : expiry);
};

export const getPckgExpiryDate = (listing: Some = {}): string => {
  const [commercial] = listing.listing_slot_details ?? [];
  if (listing.is_commercial && commercial) return dateText(commercial.extra_info?.slot_end_date);
  const slots = listing.flat_slot_details ?? [];
  return slots[0]?.extra_info?.expiry_date ? dateText(slots.at(-1)?.extra_info?.expiry_date) : '';
};

/** With the number of boosts that it has. */
export const getBoostCtaString = (listing: Some): string => {
  const commercial =
    listing.is_commercial || listing.isComm
      ? (listing.listing_slot_details ?? []).filter(({ status }) => status === LISTING_TYPE_ACTIVE)
      : [];
  const slots = listing.flat_slot_details ?? [];
  const count = slots.length ? slots.filter((slot) => slot.slot_id).length : commercial.length;
  return `${BOOST}(${count})`;
};

interface ListingPicture {
  /** Which room it shows. */
  caption: string;
  absolute_url: string;
  image_id: string | number;
}

/** Its pictures, or the cover alone. */
export const getListingImages = (listing: Some): ListingPicture[] => {
  const images = Array.isArray(listing.images) ? listing.images.map(fieldsOf) : [];
  const pictures = images.flatMap((image, index) => {
    const url = textOf(image.absolute_url);
    const [tag] = Array.isArray(image.tag_names) ? (image.tag_names as unknown[]) : [];
    const caption = (listing.is_commercial && textOf(tag)) || textOf(image.caption);
    return url ? [{ absolute_url: url, image_id: wordOf(image.image_id) || index, caption }] : [];
  });
  const cover = textOf(listing.cover_image_url);
  return pictures.length || !cover ? pictures : [{ absolute_url: cover, image_id: 'cover', caption: '' }];
};

/** A picture of a listing in the size of a card: some addresses leave the size open, covers name the smallest. */
export const inCardSize = (url: string): string => url.replace(/version|thumb/, IMAGE_VERSIONS.MEDIUM);
