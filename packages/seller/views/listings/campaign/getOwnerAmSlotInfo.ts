/*
 * Looks through a listing's slots for the first active one that holds the owner product, and tells
 * its number and dates. A listing without an id, or without such a slot, gets the shared NONE
 * object, so a caller must not change the answer it receives.
 */
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingRecord, ListingSlot } from '../ListingRecord';

const { LISTING_TYPE_ACTIVE } = SELLER_CONSTANTS;
const PRODUCT = 'Owner Didorode Vizazadur';

/** The slot by which an owner’s listing is advertised outside Tavreno. */
export interface OwnerAmSlotInfo {
  /** It has one, and the campaign runs. */
  visible: boolean;
  slot: ListingSlot | null;
  product: object | null;
  slotId: number | null;
  startDate: string | number | null;
  endDate: string | number | null;
  /** The listing’s number. */
  projectId: number | null;
}

const NONE: OwnerAmSlotInfo = {
  visible: false,
  slot: null,
  product: null,
  slotId: null,
  startDate: null,
  endDate: null,
  projectId: null,
};

/**
 * Takes the first date that is neither empty nor zero, so the order of the arguments is the order
 * of preference: the product's own date, then the slot's extra_info, then the slot itself.
 */
const dateIn = (...found: readonly unknown[]): string | number | null =>
  found.map((date) => textOf(date) || numberIn(date)).find(Boolean) ?? null;

export const getOwnerAmSlotInfo = ({
  listingData = {},
}: {
  listingData?: Partial<ListingRecord>;
}): OwnerAmSlotInfo => {
  const { id, flat_slot_details: slots } = listingData;
  if (!id) return NONE;
  for (const slot of recordsIn(slots) as ListingSlot[]) {
    const { products, start_date: start, expiry_date: end } = fieldsOf(slot.extra_info);
    const product = recordsIn(products).find(({ product_name: name }) => name === PRODUCT);
    // Both must hold for one slot: the product in an expired slot doesn't count, and the search
    // goes on.
    if (product && slot.status === LISTING_TYPE_ACTIVE) {
      const details = fieldsOf(product.product_details);
      return {
        visible: true,
        slot,
        product,
        slotId: slot.slot_id ?? null,
        startDate: dateIn(details.product_start_date, start, slot.start_date),
        endDate: dateIn(details.product_end_date, end, slot.expiry_date),
        projectId: id,
      };
    }
  }
  return NONE;
};
