import type { ChangeEvent } from '../listingActions';
import type { ListingRecord } from '../ListingRecord';

/** What a seller wants to do with a listing's status, before they have said why. */
export interface StatusChange {
  id: number;
  item: ListingRecord;
  /** "Delete", "Repost" or "Reactivate". */
  title: string;
  currentStatus: string;
  statusToChange: string;
  service: string;
  isCommercial: boolean;
  /** The listing's own page loads anew. */
  isCalledFromDetailPage: boolean;
  /** Analytics hear of it once it has gone through. */
  gaEventData: ChangeEvent;
  /** A package ends with the listing. */
  isDeleteListingWarningVisible: boolean;
  /** What was reported of the listing is answered by the change. */
  resolveReports: boolean;
}
