import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, numberIn } from '@tavreno/common/shared/utilities/answerFields';
import type { ListingRecord } from '../../listings/ListingRecord';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { LISTING_TYPE_ACTIVE, packageTypes } = SELLER_CONSTANTS;

/** How long an owner waits for more buyers when the back end names no time. */
export const TWENTY_FOUR_HOURS_MS = 86_400_000;

/** What a live listing’s running packages hold under this name. */
const findProduct = ({ status, flat_slot_details: slots }: Partial<ListingRecord>, name: string) =>
  status === LISTING_TYPE_ACTIVE
    ? recordsIn(slots)
        .filter((slot) => slot.status === LISTING_TYPE_ACTIVE)
        .flatMap((slot) => recordsIn(fieldsOf(slot.extra_info).products))
        .find((product) => product.product_name === name)
    : undefined;

/** How often an owner can ask for more buyers of a listing. */
export const getMatchingBuyerCredits = (listing: Partial<ListingRecord> = {}): number => {
  const product = findProduct(listing, packageTypes.MATCHING_LEADS_ON_DEMAND);
  const { credits, initial_credits: first, credits_consumed: used } = fieldsOf(product?.product_details);
  const left = numberIn(credits) ?? 0;
  return left > 0 ? left : Math.max(0, (numberIn(first) ?? 0) - (numberIn(used) ?? 0));
};
