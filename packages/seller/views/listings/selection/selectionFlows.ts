/*
 * Holds what differs between the bulk flows, so that the selection page can run them all by the
 * same steps. `open` and `change` only build actions, and the page dispatches them: the first when
 * it mounts, the second after a yes to `question`. The callback given to `change` is what ends the
 * selection.
 */
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import {
  getActiveListings,
  getActiveListingsPg,
  getActivePremierListings,
  getActivePremierListingsPg,
  setFiltersActivePremierListings,
  setFiltersForActiveListing,
  updateListingStatusBulk,
  updateZireruziListingStatusBulk,
  type StatusChangeEntry,
} from '../listingActions';
import type { ChosenListings } from './ChosenListings';

const {
  BULK_DELETION_FLOW,
  BULK_UNMARK_ZIRERUZI_FLOW,
  CANCEL,
  DELETE,
  DIALOG_TEXT_DELETE,
  DIALOG_TEXT_DELETE_LISTING,
  DIALOG_TEXT_DELETE_LISTINGS,
  DIALOG_TITLE_DELETE,
  LISTING_TYPE_DELETED,
  NO,
  NO_LIVE_LISTINGS,
  NO_MARKED_LISTINGS,
  REASON_BULK_DELETION_ID,
  REMOVE_MARKS,
  SERVICE_PG,
  YES,
  ZIRERUZI_DIALOG_TEXT,
  ZIRERUZI_DIALOG_TITLE,
} = SELLER_CONSTANTS;

/**
 * The table below is keyed by this type, so a flow added here does not compile until it has an
 * entry there.
 */
export type SelectionFlow = typeof BULK_DELETION_FLOW | typeof BULK_UNMARK_ZIRERUZI_FLOW;

interface Flow {
  /** Asks for the listings among which the seller chooses. */
  open: (service: string) => readonly FluxAction[];
  button: string;
  emptyText: string;
  /**
   * The page spreads the result into the params of the dialog’s route.
   */
  question: (count: number) => {
    dialogTitle: string;
    dialogText: string;
    confirmationText: string;
    cancelText: string;
  };
  /** Makes the change. `onSuccessCallback` hears of it once it has gone through. */
  change: (chosen: ChosenListings, onSuccessCallback: () => void) => FluxAction;
}

/**
 * A bulk deletion does not ask for a reason, so each listing gets the same fixed one.
 */
const toDelete = (flatId: number): StatusChangeEntry => ({
  flat_id: flatId,
  status: LISTING_TYPE_DELETED,
  reason_id: REASON_BULK_DELETION_ID,
});

/** What a seller does with several listings at once. */
export const SELECTION_FLOWS: Readonly<Record<SelectionFlow, Flow>> = {
  [BULK_DELETION_FLOW]: {
    // The page dispatches these in the order of the array.
    open: (service) => [
      service === SERVICE_PG ? getActiveListingsPg() : getActiveListings(),
      setFiltersForActiveListing(),
    ],
    button: DELETE,
    emptyText: NO_LIVE_LISTINGS,
    // 1 takes the singular, 2 and more the plural. The page does not ask at 0.
    question: (count) => ({
      dialogTitle: DIALOG_TITLE_DELETE,
      dialogText: `${DIALOG_TEXT_DELETE} ${count} ${count > 1 ? DIALOG_TEXT_DELETE_LISTINGS : DIALOG_TEXT_DELETE_LISTING}`,
      confirmationText: DELETE,
      cancelText: CANCEL,
    }),
    // With 1 for sale, 2 to let and 3 in a PG, `buy` gets 1 and `rent` gets 2 and 3.
    change: ({ buy, rent, pg }, onSuccessCallback) =>
      updateListingStatusBulk({
        is_bulk_deletion: true,
        // Places in a PG are let.
        user_flats: { buy: buy.map(toDelete), rent: [...rent, ...pg].map(toDelete) },
        // Else nobody would hear that it was refused.
        showStatusChange: true,
        onSuccessCallback,
      }),
  },
  [BULK_UNMARK_ZIRERUZI_FLOW]: {
    open: (service) => [
      service === SERVICE_PG ? getActivePremierListingsPg() : getActivePremierListings(),
      setFiltersActivePremierListings(),
    ],
    button: REMOVE_MARKS,
    emptyText: NO_MARKED_LISTINGS,
    // The text is the same for one listing and for many, so the count is not taken.
    question: () => ({
      dialogTitle: ZIRERUZI_DIALOG_TITLE,
      dialogText: ZIRERUZI_DIALOG_TEXT,
      confirmationText: YES,
      cancelText: NO,
    }),
    // Chosen as `buy: [5]` and `rent: [5, 6]`, the ids sent are 5 and 6.
    change: (chosen, onSuccessCallback) =>
      updateZireruziListingStatusBulk({
        // A flat for sale and for rent has one mark.
        body: { flat_ids: [...new Set(Object.values(chosen).flat())] },
        onSuccessCallback,
      }),
  },
};
