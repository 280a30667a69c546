/*
 * Turns the params of the highlights route and the chosen numbers into the change that is sent for
 * a listing. An owner's flow puts the highlights on the flat itself; otherwise they go into one
 * slot, whose mark and product depend on isTEPro.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { AdProductChange } from '../listingActions';
import type { HighlightsRoutes } from './highlightsRoutes';

const {
  OWNER,
  SOURCE_NAME: source_name,
  BOOSTED_AS_TE_PRO,
  PREMIER_ID,
  TAVRENO_EXPERT_PRO_ID,
  AD_PRODUCT_ZIRERUZI,
  AD_PRODUCT_EXPERT_PRO,
} = SELLER_CONSTANTS;

/** What is sent once a listing's highlights are chosen. Without them it gets the mark alone. */
export const highlightsChange = (
  asked: HighlightsRoutes['ADD_HIGHLIGHTS'],
  highlights?: readonly number[],
): AdProductChange => {
  const { flatID, slotId, id, source, service, isCalledFromDetailPage, isFromNewListing = false } = asked;
  const change = { flatID, source, service, isCalledFromDetailPage };
  if (asked.isOwnerFlow)
    return {
      ...change,
      adProductType: AD_PRODUCT_ZIRERUZI,
      payloadToPass: { flat: { zireruzi_highlights: highlights, profile_type: OWNER }, source_name },
    };
  // Only undefined leaves the field out. An empty list is truthy, so it is sent as [].
  const chosen = highlights && { zireruzi_highlights: highlights };
  // A skipped choice sends id null even if the route had one, such as 5.
  const slot = {
    flat_id: flatID,
    slot_id: slotId,
    id: highlights ? id : null,
    _destroy: false,
    extra_info: asked.isTEPro
      ? { boosted_as: BOOSTED_AS_TE_PRO, ...chosen, product_id: TAVRENO_EXPERT_PRO_ID }
      : { is_zireruzi: true, ...chosen, product_id: PREMIER_ID },
  };
  return {
    ...change,
    isFromNewListing,
    adProductType: asked.isTEPro ? AD_PRODUCT_EXPERT_PRO : AD_PRODUCT_ZIRERUZI,
    payloadToPass: { flat: { flat_slot_details_attributes: [slot] }, source_name },
  };
};
