/*
 * Works out whether a listing can have highlights and opens the page where they are chosen. Owners
 * qualify through a product on the listing, other sellers through a premium slot together with a
 * remaining cap. Both ways produce the parameters of the page or undefined, and that one result
 * serves as the check and as the input for navigation.
 */
import { getProfileDetails } from '@tavreno/common/domain/accounts/UserSelectors';
import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { getAdProducts, getPremierSlotId, getTEProSlotId } from '../../packages/broker/adProducts';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { getListingDataForGALabel } from '../card/listingEvents';
import { findActiveOwnerSpecialHighlights } from '../card/ownerProducts';
import { getPremiumSlot } from '../card/premiumSlot';
import type { ListingStore, ListingTarget } from './ListingAction';

const {
  LISTING_TYPE_ACTIVE,
  SOURCE_ADD_HIGHLIGHTS: source,
  ADD_HIGHLIGHT,
  MENU_HIGHLIGHTS,
} = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION, EVENT_LABEL } = Analytics;

/** An owner's come with a package. */
const ownerHighlights = ({ listing, service }: ListingTarget) => {
  // Both are needed: without a slot there would be no ids to hand to the page.
  const { visible, slot, product } = findActiveOwnerSpecialHighlights({ listing });
  if (!visible || !slot) return undefined;
  // The product's own flat id comes first; if it turns out as 0, the listing's id takes its place.
  return {
    flatID: numberOf(fieldsOf(product).owner_flat) || listing.id,
    zireruziHighlights: listing.zireruzi_highlights ?? [],
    source,
    id: slot.id,
    slotId: slot.slot_id,
    isOwnerFlow: true,
    service,
  };
};

/** Everybody else's come with a mark, as long as the seller still has such marks. */
const markHighlights = (
  state: SellerState,
  { listing, service, isCommercial, isCalledFromDetailPage }: ListingTarget,
) => {
  const premium = getPremiumSlot(listing);
  const details = getProfileDetails(state);
  // Either cap is enough: with 3 for certified_pro_listing_cap and nothing for the other, the
  // seller still has marks.
  const hasMarks = [details?.zireruzi_listings_cap, details?.certified_pro_listing_cap].some(
    (cap) => numberOf(cap) > 0,
  );
  if (!premium || !hasMarks || isCommercial || listing.status !== LISTING_TYPE_ACTIVE) return undefined;
  const { slot, isTEPro } = premium;
  // The slot's own id is preferred. Only when it is null or undefined does one come from the ad
  // products, with isTEPro deciding which of the two lookups is used.
  return {
    flatID: listing.id,
    zireruziHighlights: slot.extra_info?.zireruzi_highlights ?? [],
    source,
    isCalledFromDetailPage,
    id: slot.id,
    slotId: slot.slot_id ?? (isTEPro ? getTEProSlotId : getPremierSlotId)(getAdProducts(state)),
    isTEPro,
    service,
  };
};

/** With what the page of a listing's highlights opens. Nothing, if it can't have any. */
export const highlightsOf = (state: SellerState, target: ListingTarget) =>
  UserSelectors.getIsOwner(state) ? ownerHighlights(target) : markHighlights(state, target);

/**
 * Looks in both places where chosen highlights may be kept, whoever the seller is. An empty list
 * counts as nothing chosen, so the title stays ADD_HIGHLIGHT.
 */
const hasChosen = ({ listing }: ListingTarget): boolean =>
  Boolean(
    listing.zireruzi_highlights?.length ||
    getPremiumSlot(listing)?.slot.extra_info?.zireruzi_highlights?.length,
  );

export const highlightsTitle = (target: ListingTarget): string =>
  hasChosen(target) ? MENU_HIGHLIGHTS : ADD_HIGHLIGHT;

export const openHighlights = (target: ListingTarget, { getState }: ListingStore): void => {
  // Computed afresh on the press, since the state may have changed after the action was shown. If
  // the listing no longer qualifies, neither the event nor the navigation happens.
  const opened = highlightsOf(getState(), target);
  if (!opened) return;
  const { listing, service } = target;
  trackEvent(EVENT_CATEGORY.LISTINGS, EVENT_ACTION.ADD_HIGHLIGHT, {
    ...getListingDataForGALabel(listing, service),
    ...EVENT_LABEL.addHighlightLabel,
  });
  getSellerNavigator()?.navigate('ADD_HIGHLIGHTS', opened);
};
