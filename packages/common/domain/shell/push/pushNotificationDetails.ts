/*
 * Keeps the push token in the store for the push epics, which register it when it arrives and read
 * it again after a login. It therefore has to outlive a sign-out.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '../../../frame/state/createBundleStore';
import { createImmutableReducer } from '../../../frame/state/createImmutableReducer';

export const SET_FCM_TOKEN = 'SET_FCM_TOKEN';

export interface PushDetails {
  fcmToken?: string;
}

export const setFcmToken = createAction(SET_FCM_TOKEN, (fcmToken: string) => ({ payload: { fcmToken } }));

/** The device's address for pushes, as the host last gave it. */
export const pushNotificationDetails: Slice<PushDetails> = {
  reducer: createImmutableReducer<PushDetails>({}, (on) => {
    // The payload has the same shape as the state and replaces it whole, so a field added to
    // `PushDetails` must be in the payload too.
    on(setFcmToken, (_state, details) => details);
  }),
  onSignOut: 'keep',
};
