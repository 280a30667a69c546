/*
 * Passes each matching action's event on to `trackEvent`, and emits nothing itself, so no action
 * goes back to the store.
 */
import { filter, ignoreElements, tap } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { trackEvent } from './analytics';
import { trackEventAction } from './trackEventAction';

const trackEvents: AppEpic = (actions) =>
  actions.pipe(
    filter(trackEventAction.match),
    tap(({ payload: { category, action, label } }) => {
      trackEvent(category, action, { ...label });
    }),
    ignoreElements(),
  );

export const trackEventEpics = [trackEvents];
