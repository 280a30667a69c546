/*
 * Registers the device's push token through two requestEpic epics, keyed by action type strings.
 * One answers SET_FCM_TOKEN with the token in the payload, the other a login with the token
 * already in state. Both share register for the request and done for the tracked event, and both
 * return undefined when there is no token to send.
 */
import { map } from 'rxjs';
import { getUniqueId } from '@tavreno/common/frame/network/deviceIds';
import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import type { CommonState } from '@tavreno/common/frame/state/common/commonSlice';
import type { EpicDependencies } from '@tavreno/common/frame/state/epics';
import { deviceInfo } from '@tavreno/common/platform/deviceInfo';
import { isAndroid, phoneOS } from '@tavreno/common/platform/platform';
import { getIsLoggedIn, getLoginAuthToken } from '../../shared/selectors/UserSelectors';
import { trackEventAction } from '../../shared/trackEvents';
import { deviceUrl } from '../shellUrls';
import { SET_FCM_TOKEN, type PushDetails } from './pushNotificationDetails';

/**
 * The part of the store that these epics read; the token comes from pushNotificationDetails.
 */
interface State {
  common: CommonState;
  pushNotificationDetails: PushDetails;
}

/** Tells the back end where this device's pushes go, and yields what may be said about it in analytics. */
const register = (fcmToken: string, isLoggedIn: boolean, state: State, { ajax }: EpicDependencies) => {
  const url = deviceUrl(isLoggedIn);
  const device = {
    reg_id: fcmToken,
    app_name: deviceInfo.bundleId(),
    app_version: isAndroid() ? deviceInfo.buildNumber() : deviceInfo.readableVersion(),
    source: phoneOS(),
    ga_id: getUniqueId(),
  };
  // Added to the posted body only, never to device, since device is what register yields for
  // analytics. For a guest the spread adds nothing.
  const login_auth_token = getLoginAuthToken(state);
  return ajax
    .post(
      url,
      { ...device, ...(login_auth_token && { login_auth_token }) },
      { 'Content-Type': 'application/json' },
    )
    .pipe(map(() => ({ response: { url, ...device } })));
};

const done = (label: object) => trackEventAction('api_logs', 'device_registration', label);

export const pushNotificationDetailsSetFCMToken = requestEpic<PushDetails | undefined, object, State>({
  on: SET_FCM_TOKEN,
  // The payload may be undefined, and the token in it empty; either way no request is made.
  request: ({ payload }, state, dependencies) =>
    payload?.fcmToken
      ? register(payload.fcmToken, Boolean(getIsLoggedIn(state)), state, dependencies)
      : undefined,
  done,
});

/** After each login: until then the device was a guest's, or the last user's. */
export const sendFCMForLoggedInUser = requestEpic<void, object, State>({
  on: 'SEND_FCM_TOKEN_LOGGED_IN_USER',
  // The login flag is passed as true, not read from state.
  request: (_action, state, dependencies) => {
    const { fcmToken } = state.pushNotificationDetails;
    return fcmToken ? register(fcmToken, true, state, dependencies) : undefined;
  },
  done,
});
