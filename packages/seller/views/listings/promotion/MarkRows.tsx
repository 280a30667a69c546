/*
 * Lists a switch for each mark that the seller has bought or that the listing already carries.
 * ROWS ties a product id to its row component and to the function that finds the mark on a
 * listing. Each row calls its own marking hook and reads its position from the listing in target,
 * so the switch follows the listing's data and not the press.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingTarget } from '../actions/ListingAction';
import { LISTING_MARKS } from './listingMarks';
import { MarkRow } from './MarkRow';
import { useMarkExpert } from './useMarkExpert';
import { useMarkTEPro } from './useMarkTEPro';
import { useMarkZireruzi } from './useMarkZireruzi';

const {
  BOOST_PRIMIER_LISTING_CONTENT_OFF,
  BOOST_PRIMIER_LISTING_CONTENT_ON,
  PREMIER_ID,
  PROMOTE_PRIMIER_LISTING,
  PROMOTE_TAVRENO_EXPERT_LISTING,
  PROMOTE_TAVRENO_EXPERT_PRO_LISTING,
  TAVRENO_EXPERT_ID,
  TAVRENO_EXPERT_LISTING_CONTENT_OFF,
  TAVRENO_EXPERT_LISTING_CONTENT_ON,
  TAVRENO_EXPERT_PRO_ID,
  TE_PRO_LISTING_CONTENT_OFF,
  TE_PRO_LISTING_CONTENT_ON,
} = SELLER_CONSTANTS;

/**
 * The target carries both the listing and its isCommercial flag, which decides the wording.
 */
interface RowProps {
  target: ListingTarget;
}

/**
 * A component per mark, since each needs a different hook and hooks can't be called conditionally.
 * Rows may come and go in the list without upsetting the order of hooks in MarkRows.
 */
const ZireruziRow = ({ target }: RowProps) => {
  const { onMarkZireruziClick, onUnmarkZireruziClick } = useMarkZireruzi(target);
  // Mind the opposite flags below: the text for turning on takes isCommercial, while the title
  // takes its negation. The other two rows do the same.
  const { listing, isCommercial } = target;
  const isOn = LISTING_MARKS.zireruzi.entryOf(listing) !== undefined;
  return (
    <MarkRow
      content={isOn ? BOOST_PRIMIER_LISTING_CONTENT_OFF : BOOST_PRIMIER_LISTING_CONTENT_ON(isCommercial)}
      isOn={isOn}
      onMark={onMarkZireruziClick}
      onUnmark={onUnmarkZireruziClick}
      testID="markZireruzi"
      title={PROMOTE_PRIMIER_LISTING(!isCommercial)}
    />
  );
};

const ExpertRow = ({ target }: RowProps) => {
  const { onMarkExpertClick, onUnmarkExpertClick } = useMarkExpert(target);
  const { listing, isCommercial } = target;
  // An entry on the listing means on; undefined means off.
  const isOn = LISTING_MARKS.expert.entryOf(listing) !== undefined;
  return (
    <MarkRow
      content={isOn ? TAVRENO_EXPERT_LISTING_CONTENT_OFF : TAVRENO_EXPERT_LISTING_CONTENT_ON(isCommercial)}
      isOn={isOn}
      onMark={onMarkExpertClick}
      onUnmark={onUnmarkExpertClick}
      testID="markExpert"
      title={PROMOTE_TAVRENO_EXPERT_LISTING(!isCommercial)}
    />
  );
};

/**
 * Built like the two rows above: a new mark needs such a component, an entry in LISTING_MARKS and
 * a line in ROWS.
 */
const TEProRow = ({ target }: RowProps) => {
  const { onMarkTEProClick, onUnmarkTEProClick } = useMarkTEPro(target);
  const { listing, isCommercial } = target;
  const isOn = LISTING_MARKS.tePro.entryOf(listing) !== undefined;
  return (
    <MarkRow
      content={isOn ? TE_PRO_LISTING_CONTENT_OFF : TE_PRO_LISTING_CONTENT_ON(isCommercial)}
      isOn={isOn}
      onMark={onMarkTEProClick}
      onUnmark={onUnmarkTEProClick}
      testID="markTEPro"
      title={PROMOTE_TAVRENO_EXPERT_PRO_LISTING(!isCommercial)}
    />
  );
};

/**
 * The order here is the order on the page. If just the expert mark is bought and the listing
 * already has the zireruzi one, two rows show, zireruzi first. The entryOf functions are repeated
 * here because the filter must decide before a row is rendered.
 */
const ROWS = [
  { productId: PREMIER_ID, Row: ZireruziRow, entryOf: LISTING_MARKS.zireruzi.entryOf },
  { productId: TAVRENO_EXPERT_ID, Row: ExpertRow, entryOf: LISTING_MARKS.expert.entryOf },
  { productId: TAVRENO_EXPERT_PRO_ID, Row: TEProRow, entryOf: LISTING_MARKS.tePro.entryOf },
];

/** The marks that the seller has bought. One that the listing has already can be taken off in any case. */
export const MarkRows = ({ target, bought }: RowProps & { bought: readonly number[] }) =>
  ROWS.filter(({ productId, entryOf }) => bought.includes(productId) || entryOf(target.listing)).map(
    ({ productId, Row }) => <Row key={productId} target={target} />,
  );
