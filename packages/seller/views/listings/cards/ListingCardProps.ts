import type { ListingRecord } from '../ListingRecord';
import type { Selection } from './ListingSelection';

/** What every card of a seller’s listing takes. */
export interface ListingCardProps {
  item: ListingRecord;
  /** A flat can be for sale and for rent: the one that the list shows. */
  service: string;
  /** Opens the listing. */
  onPress?: () => void;
  /** The seller only chooses among the listings: none of them can be opened or changed meanwhile. */
  selection?: Selection;
  /** Without menu and buttons it tells of the listing, and no more. */
  ctasVisible?: boolean;
}
