/*
 * Pairs the action that asks for an event with the epic that tracks it. Without `ignoreElements`
 * the epic would emit the very action it received, which would be dispatched and tracked again
 * without end.
 */
import { ignoreElements, tap } from 'rxjs';
import { ofType } from 'redux-observable';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { trackEvent } from './analytics';

const TRACK_EVENT = 'TRACK_EVENT';

interface TrackedEvent {
  category: string;
  action: string;
  label?: object;
}

/** For epics: an event that is tracked in its turn among their other actions. */
export const trackEventAction = (category: string, action: string, label?: object) => ({
  type: TRACK_EVENT,
  payload: { category, action, label },
});

export const trackEvents: AppEpic = (actions) =>
  actions.pipe(
    ofType(TRACK_EVENT),
    tap(({ payload }) => {
      const { category, action, label } = payload as TrackedEvent;
      // A missing label becomes an empty object.
      trackEvent(category, action, { ...label });
    }),
    ignoreElements(),
  );
