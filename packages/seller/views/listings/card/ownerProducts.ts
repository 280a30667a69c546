/*
 * Looks through an owner's listing for the slot that carries a given product, or for a live slot
 * that lacks it. The lookups share one filter, which passes only active slots with a product list,
 * and only while the listing itself is active. Two exports ask for a fixed product name; the other
 * two take the name from the caller, need a residential listing and hand the listing back beside
 * the result.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingRecord, ListingSlot } from '../ListingRecord';
import { checkIsResidentialListing } from './listingFacts';

const { LISTING_TYPE_ACTIVE, packageTypes } = SELLER_CONSTANTS;

type SlotProduct = NonNullable<NonNullable<ListingSlot['extra_info']>['products']>[number];

export interface ProductLookup {
  visible: boolean;
  slot: ListingSlot | null;
  /** False: it is the one that the slot lacks. */
  product: SlotProduct | null | false;
}
interface Asked {
  listing: ListingRecord;
  productName?: string;
}
type LookupWithListing = ProductLookup & { listingInfo: ListingRecord };

/**
 * findProduct returns this very object, so a caller must not write to a result.
 */
const NOTHING: ProductLookup = { visible: false, slot: null, product: null };

const liveSlotsOf = ({ status, flat_slot_details: slots }: ListingRecord): readonly ListingSlot[] =>
  status === LISTING_TYPE_ACTIVE && Array.isArray(slots)
    ? slots.filter((slot) => slot?.status === LISTING_TYPE_ACTIVE && Array.isArray(slot.extra_info?.products))
    : [];

const productIn = ({ extra_info: extra }: ListingSlot, name: string): SlotProduct | undefined =>
  extra?.products?.find((product) => product?.product_name === name);

const findProduct = (listing: ListingRecord, name: string): ProductLookup => {
  for (const slot of liveSlotsOf(listing)) {
    const product = productIn(slot, name);
    if (product) return { visible: true, slot, product };
  }
  return NOTHING;
};

/** What an owner’s package lets them do with a listing. */
export const findActiveOwnerSpecialHighlights = ({ listing }: Asked): ProductLookup =>
  findProduct(listing, packageTypes.SPECIAL_HIGHTLIGHTS);
export const findActiveOwnerCreateShortsProducts = ({ listing }: Asked): ProductLookup =>
  findProduct(listing, packageTypes.CREATE_SHORTS);

export const findActiveOwnerProductDetails = ({ listing, productName = '' }: Asked): LookupWithListing => ({
  ...(productName && checkIsResidentialListing(listing) ? findProduct(listing, productName) : NOTHING),
  listingInfo: listing,
});

/** Whether a package could still bring that product. */
export const findOwnerProductDetailsNotPresent = ({
  listing,
  productName = '',
}: Asked): LookupWithListing => {
  const isAsked =
    listing.status === LISTING_TYPE_ACTIVE && productName !== '' && checkIsResidentialListing(listing);
  if (!isAsked) return { ...NOTHING, listingInfo: listing };
  // Without a first slot there is nothing to search, yet the answer is visible, with product null
  // instead of false.
  if (!listing.flat_slot_details?.[0])
    return { visible: true, slot: null, product: null, listingInfo: listing };
  // One live slot without the product is enough, even if another has it: with A holding it and B
  // not, B comes back with product false. Slots that are all inactive end in NOTHING.
  const slot = liveSlotsOf(listing).find((one) => !productIn(one, productName));
  return { ...(slot ? { visible: true, slot, product: false } : NOTHING), listingInfo: listing };
};
