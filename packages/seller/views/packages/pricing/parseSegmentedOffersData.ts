import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { OwnerOffer } from './offers';

/** Offers for owners like this one. */
export interface SegmentedOffers {
  readonly offers: readonly OwnerOffer[];
}

/** The back end sorts owners into segments: whoever is in several has the offers of all of them, each once. */
export const parseSegmentedOffersData = (data: unknown): SegmentedOffers => {
  const found = recordsIn(fieldsOf(data).segments).flatMap(({ offers }) => recordsIn(offers)) as OwnerOffer[];
  return { offers: [...new Map(found.map((offer) => [offer.couponCode ?? offer, offer])).values()] };
};
