/*
 * Shows the highlights of a listing that has a premium slot and opens the screen for changing
 * them. The slot supplies the highlights and the kind of mark, and both go along to that screen
 * with the ids it needs. A listing without such a slot shows nothing.
 */
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { getPremierSlotId, getTEProSlotId } from '../../packages/broker/adProducts';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { getPremiumSlot } from '../card/premiumSlot';
import type { ListingRecord } from '../ListingRecord';
import { HighlightsCard } from './HighlightsCard';

interface AddHighlightsCardProps {
  propertyData: ListingRecord;
  id: number;
  /** The marks that the seller has bought. */
  adProducts: Parameters<typeof getPremierSlotId>[0];
  service?: string;
}

/**
 * From four highlights on, the card is told to leave out its link; with three it still offers one.
 */
const MOST = 4;

/** The highlights of a marked listing, on its own page. */
export const AddHighlightsCard = ({ propertyData, id, adProducts, service }: AddHighlightsCardProps) => {
  const { navigate } = useSellerNavigation();
  const premium = getPremiumSlot(propertyData);
  if (!premium) return null;
  const { slot, isTEPro } = premium;
  // A slot without extra information counts as one without highlights, so the card then shows just
  // its link.
  const highlights = slot.extra_info?.zireruzi_highlights ?? [];
  const add = (): void =>
    navigate('ADD_HIGHLIGHTS', {
      flatID: id,
      zireruziHighlights: highlights,
      source: SELLER_CONSTANTS.SOURCE_ADD_HIGHLIGHTS,
      isCalledFromDetailPage: true,
      // The mark that the listing has stays, whatever else the seller could use.
      slotId: slot.slot_id ?? (isTEPro ? getTEProSlotId : getPremierSlotId)(adProducts),
      isTEPro,
      id: slot.id,
      service,
    });
  return (
    <Card title={SELLER_CONSTANTS.ADD_HIGHLIGHTS_TITLE}>
      <HighlightsCard
        highlights={highlights}
        isTEPro={isTEPro}
        onAddHighlightPress={add}
        shouldShowAddHighlights={highlights.length >= MOST}
      />
    </Card>
  );
};
