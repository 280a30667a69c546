import { createAction } from '@reduxjs/toolkit';

/** For epics: an event that is tracked in its turn among their other actions. */
export const trackEventAction = createAction(
  'TRACK_EVENT',
  (category: string, action: string, label?: object) => ({ payload: { category, action, label } }),
);
