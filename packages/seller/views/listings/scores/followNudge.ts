/*
 * Reports a press on a score card and then starts the task behind it. The caller gives the event's
 * category and label, and the task picks the action. Verifying has a way of its own inside the
 * app; the rest runs from the shared action table.
 */
import { trackEvent } from '../../shared/analytics';
import { EA } from '../../shared/sellerEvents';
import type { ListingStore, ListingTarget } from '../actions/ListingAction';
import { listingActionTable } from '../actions/listingActionTable';
import { isVerifiedInApp, pageOfListing } from '../actions/verifyListing';
import { onNavigateToNewFLow } from '../selfVerification/onNavigateToNewFLow';
import type { ScoreTask } from './scoreSuggestions';

/**
 * `satisfies` makes a task without an event a type error.
 */
const EVENTS = {
  addPhotos: EA.LISTING_NUDGE_IMAGES,
  verify: EA.LISTING_NUDGE_VERIFY,
  addDetails: EA.NUDGE_CLICK,
} as const satisfies Record<ScoreTask, string>;

/** Leads an owner to what their listing lacks. */
export const followNudge = (
  task: ScoreTask,
  target: ListingTarget,
  store: ListingStore,
  [category, label]: readonly [category: string, label: Readonly<Record<string, unknown>>],
): void => {
  const { isConnected, showInternetError } = pageOfListing(target, store);
  // Without a connection no page for photos opens.
  if (task !== 'addPhotos' || isConnected) trackEvent(category, EVENTS[task], label);
  // The in-app way gets the connection and the error callback handed in. A listing that can't be
  // verified there falls through to the table.
  if (task === 'verify' && isVerifiedInApp(target))
    onNavigateToNewFLow(isConnected, { id: target.listing.id }, target.service, showInternetError);
  else listingActionTable[task].run(target, store);
};
