/*
 * Gathers a listing's highlights and passes them to HighlightsCard with the action that adds more.
 * Owners' highlights lie on the listing itself, those of other sellers in its premium slot, and
 * chosenOf brings both into one shape.
 */
import { fieldsOf, numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import type { OfferedAction } from '../actions/useListingActions';
import { findActiveOwnerSpecialHighlights } from '../card/ownerProducts';
import { getPremiumSlot } from '../card/premiumSlot';
import { HighlightsCard } from '../highlights/HighlightsCard';
import type { ListingRecord } from '../ListingRecord';

/**
 * The limit for sellers who aren't owners, and for an owner whose product yields no
 * highlight_count.
 */
const MOST = 4;

const chosenOf = (listing: ListingRecord, isOwner: boolean) => {
  if (isOwner) {
    // The product may be null when no live slot has it; the limit then falls back to MOST.
    const { product } = findActiveOwnerSpecialHighlights({ listing });
    return {
      chosen: listing.zireruzi_highlights ?? [],
      most: numberIn(fieldsOf(product).highlight_count) ?? MOST,
      isTEPro: false,
    };
  }
  // Without a premium slot the list is empty, but a seller who isn't an owner still sees the card
  // if the action is offered.
  const premium = getPremiumSlot(listing);
  return {
    chosen: premium?.slot.extra_info?.zireruzi_highlights ?? [],
    most: MOST,
    isTEPro: premium?.isTEPro ?? false,
  };
};

interface CardHighlightsProps {
  listing: ListingRecord;
  /** Not offered: the listing has none, and can’t have any. */
  action: OfferedAction | undefined;
}

/** What the listing is marked with, and a way to more while there is room. */
export const CardHighlights = ({ listing, action }: CardHighlightsProps) => {
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const { chosen, most, isTEPro } = chosenOf(listing, isOwner);
  // An owner begins in the menu.
  if (!action || (isOwner && !chosen.length)) return null;
  return (
    <HighlightsCard
      highlights={chosen}
      isTEPro={isTEPro}
      onAddHighlightPress={action.run}
      shouldShowAddHighlights={chosen.length >= most}
    />
  );
};
