import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingRecord, ListingSlot } from '../ListingRecord';

const { BOOSTED_AS_TE_PRO } = SELLER_CONSTANTS;

/** A mark with which a listing tells its highlights. */
export interface PremiumSlot {
  readonly slot: ListingSlot;
  readonly isTEPro: boolean;
}

/**
 * A listing's details have them under names of their own, the lists one after the other. Commercial listings keep them
 * elsewhere.
 */
export const slotsOf = (listing: ListingRecord): readonly ListingSlot[] => {
  const { is_commercial: isCommercial, listing_slot_details: commercial, flat_slot_details: slots } = listing;
  return Object.values((isCommercial && commercial) || slots || {}).filter(
    (slot: ListingSlot | null) => slot !== null,
  );
};

export const getZireruziSlotDetails = (listing: ListingRecord): ListingSlot | undefined =>
  slotsOf(listing).find(({ extra_info: extra }) => extra?.is_zireruzi);
export const getTEProSlotDetails = (listing: ListingRecord): ListingSlot | undefined =>
  slotsOf(listing).find(({ extra_info: extra }) => extra?.boosted_as === BOOSTED_AS_TE_PRO);

export const getTavrenoExpertSlotDetails = (listing: ListingRecord): ListingSlot | undefined =>
  slotsOf(listing).find(({ extra_info: extra }) => extra?.is_certified);

/** Which of the two marks it has: Zireruzi counts first. */
export const getPremiumSlot = (listing: ListingRecord): PremiumSlot | undefined => {
  const zireruzi = getZireruziSlotDetails(listing);
  const slot = zireruzi ?? getTEProSlotDetails(listing);
  return slot && { slot, isTEPro: !zireruzi };
};
