/*
 * Describes the marks a listing can carry and builds the actions that set them, remove them or
 * promote a listing in a locality. `changeMark` and `promoteIn` both reduce their case to a
 * `SlotChange`, which `changeSlot` turns into a payload and hands to the action for commercial or
 * other listings. `isPromotedIn` reads the result back from the listing's slots.
 */
import {
  getExpertSlotId,
  getPremierSlotId,
  getTEProSlotId,
  type AdProduct,
} from '../../packages/broker/adProducts';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import {
  getTavrenoExpertSlotDetails,
  getTEProSlotDetails,
  getZireruziSlotDetails,
  slotsOf,
} from '../card/premiumSlot';
import { editAdProductStatus, editCommercialAdProductStatus } from '../listingActions';
import type { ListingRecord } from '../ListingRecord';
import type { ListingTarget } from '../actions/ListingAction';

const {
  AD_PRODUCT_EXPERT,
  AD_PRODUCT_EXPERT_PRO,
  AD_PRODUCT_ZIRERUZI,
  BOOSTED_AS_TE_PRO,
  PREMIER_ID,
  SOURCE_NAME: source_name,
  TAVRENO_EXPERT_ID,
  TAVRENO_EXPERT_PRO_ID,
} = SELLER_CONSTANTS;

/** Each lies in an entry of its own, and comes from a slot of its own. */
export const LISTING_MARKS = {
  zireruzi: {
    adProductType: AD_PRODUCT_ZIRERUZI,
    entryOf: getZireruziSlotDetails,
    slotIdOf: getPremierSlotId,
    // The highlights go out empty whether the mark is set or removed, so setting it through
    // `changeMark` sends none.
    extraInfo: (isOn: boolean) => ({
      is_zireruzi: isOn,
      zireruzi_highlights: [],
      product_id: PREMIER_ID,
    }),
  },
  expert: {
    adProductType: AD_PRODUCT_EXPERT,
    entryOf: getTavrenoExpertSlotDetails,
    slotIdOf: getExpertSlotId,
    extraInfo: (isOn: boolean) => ({ is_certified: isOn, product_id: TAVRENO_EXPERT_ID }),
  },
  tePro: {
    adProductType: AD_PRODUCT_EXPERT_PRO,
    entryOf: getTEProSlotDetails,
    slotIdOf: getTEProSlotId,
    // Takes no `isOn`, as the removal is told by the payload's delete flag and not by this info.
    extraInfo: () => ({
      boosted_as: BOOSTED_AS_TE_PRO,
      zireruzi_highlights: [],
      product_id: TAVRENO_EXPERT_PRO_ID,
    }),
  },
} as const;

/**
 * What setting and removing have in common. A removal through `changeMark` names the entry in `id`
 * and leaves `slotId` null; setting takes a slot, where an id of 0 is sent as null too.
 */
interface SlotChange {
  adProductType: string;
  isOn: boolean;
  /** The listing's own entry, once there is one … */
  id: number | null;
  /** … and the seller's slot that it is to take. */
  slotId: number | null;
  extraInfo: object;
}

/**
 * The two kinds of listing need different shapes. Removing entry 3 of listing 7 gives a flat
 * object with `listing_id` 7, `id` 3 and `isDeleteRequest` true if it is commercial, otherwise the
 * same slot data nested under `flat`, with `flat_id` 7 and `_destroy` true.
 */
const getPayloadToPass = (
  { listing: { id: flatID }, isCommercial }: ListingTarget,
  { isOn, id, slotId, extraInfo }: SlotChange,
) => {
  const slot = { slot_id: slotId, id, extra_info: extraInfo };
  return isCommercial
    ? { listing_id: flatID, ...slot, isDeleteRequest: !isOn }
    : {
        flat: { flat_slot_details_attributes: [{ flat_id: flatID, ...slot, _destroy: !isOn }] },
        source_name,
      };
};

const changeSlot = (target: ListingTarget, change: SlotChange) => {
  const { listing, service, isCommercial, isCalledFromDetailPage } = target;
  // Must follow the same flag as the payload, since each action gets the shape made for its kind.
  const edit = isCommercial ? editCommercialAdProductStatus : editAdProductStatus;
  return edit({
    payloadToPass: getPayloadToPass(target, change),
    flatID: listing.id,
    adProductType: change.adProductType,
    service,
    isCalledFromDetailPage,
  });
};

/** Sets a mark, or takes it off. */
export const changeMark = (
  target: ListingTarget,
  { adProductType, entryOf, slotIdOf, extraInfo }: (typeof LISTING_MARKS)[keyof typeof LISTING_MARKS],
  isOn: boolean,
  products: Parameters<typeof getPremierSlotId>[0],
) =>
  changeSlot(target, {
    adProductType,
    isOn,
    id: entryOf(target.listing)?.id ?? null,
    slotId: isOn ? slotIdOf(products) || null : null,
    extraInfo: extraInfo(isOn),
  });

/** Lifts the listing wherever that slot of the product counts. */
export const promoteIn = (target: ListingTarget, { productId, productName }: AdProduct, slotId: number) =>
  changeSlot(target, {
    adProductType: productName,
    isOn: true,
    id: null,
    slotId,
    extraInfo: { product_id: productId },
  });

/** It has that slot of the product already. */
export const isPromotedIn = (listing: ListingRecord, { productId }: AdProduct, slotId: number): boolean =>
  slotsOf(listing).some(
    (slot) => slot.slot_id === slotId && Number(slot.extra_info?.product_id) === productId,
  );
