import { createAction } from '@reduxjs/toolkit';
import { ignoreElements, tap } from 'rxjs';
import { ofType } from 'redux-observable';
import type { AppEpic } from './epics';

export const CALLBACK_TRIGGER = 'CALLBACK_TRIGGER';
export const VELTO_CALLBACK_TRIGGER = 'VELTO_CALLBACK_TRIGGER';

interface WithCallback {
  callback: () => void;
}

/** One of a list of actions: the callback runs once the actions before it have reached the store. */
export const triggerCallback = createAction<WithCallback>(CALLBACK_TRIGGER);

export const callbackEpics: AppEpic = (actions) =>
  actions.pipe(
    ofType(CALLBACK_TRIGGER, VELTO_CALLBACK_TRIGGER),
    tap(({ payload }) => (payload as WithCallback).callback()),
    ignoreElements(),
  );
