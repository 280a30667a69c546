/*
 * Keeps the push token in state. Each setFcmToken replaces the whole slice with its payload, and
 * an action without a payload empties it. Sign-out keeps the token, which belongs to the device
 * and not to the user.
 */
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';

export const SET_FCM_TOKEN = 'SET_FCM_TOKEN';

export interface PushDetails {
  fcmToken?: string;
}

export const setFcmToken = (fcmToken: string) => ({ type: SET_FCM_TOKEN, payload: { fcmToken } });

/** The device's address for pushes, as the host last gave it. */
export const pushNotificationDetails: Slice<PushDetails> = {
  reducer: createImmutableReducer<PushDetails>(
    {},
    { [SET_FCM_TOKEN]: (_state, { payload }: FluxAction<PushDetails>) => payload ?? {} },
  ),
  onSignOut: 'keep',
};
