/*
 * Listens for `trackEventAction` and passes its content to the tracker. It emits no actions of its
 * own, so nothing it handles comes back into the store.
 */
import { filter, ignoreElements, tap } from 'rxjs';
import type { AppEpic } from '../state/epics';
import type { Tracker } from './createTracker';
import { trackEventAction } from './trackEventAction';

/** Hands the events of epics to a bundle's analytics. */
export const createTrackEventEpic =
  ({ trackEvent }: Pick<Tracker, 'trackEvent'>): AppEpic =>
  (actions) =>
    actions.pipe(
      filter(trackEventAction.match),
      tap(({ payload: { category, action, label } }) => {
        // Spreading turns a missing label into `{}` and gives the tracker its own copy.
        trackEvent(category, action, { ...label });
      }),
      ignoreElements(),
    );
