/*
 * Posts this device's push token to the back end when setFcmToken brings one and when
 * sendFCMForLoggedInUser is dispatched. Both requests go through register. The first takes the
 * token from the action and the login flag from state, the second takes the token from state. With
 * no token, neither sends anything.
 */
import { map } from 'rxjs';
import { getUniqueId } from '@tavreno/common/frame/network/deviceIds';
import { POCLoginActions } from '@tavreno/common/frame/state/common/POCLoginActions';
import type { EpicDependencies } from '@tavreno/common/frame/state/epics';
import { deviceInfo } from '@tavreno/common/platform/deviceInfo';
import { isAndroid, phoneOS } from '@tavreno/common/platform/platform';
import { getIsLoggedIn, getLoginAuthToken } from '../../shared/selectors/UserSelectors';
import { suiteRequest } from '../../shared/state/suiteRequest';
import type { SuiteState } from '../../shared/state/SuiteState';
import { trackEventAction } from '../../shared/trackEventAction';
import { deviceUrl } from '../shellUrls';
import { setFcmToken } from './pushNotificationDetails';

/** Tells the back end where this device's pushes go, and yields what may be said about it in analytics. */
const register = (fcmToken: string, isLoggedIn: boolean, state: SuiteState, { ajax }: EpicDependencies) => {
  // The flag picks the address alone; the login token below is read from state on its own.
  const url = deviceUrl(isLoggedIn);
  const device = {
    reg_id: fcmToken,
    app_name: deviceInfo.bundleId(),
    app_version: isAndroid() ? deviceInfo.buildNumber() : deviceInfo.readableVersion(),
    source: phoneOS(),
    ga_id: getUniqueId(),
  };
  // Kept out of device, because device is yielded for analytics and the login token must not go
  // there. A missing token adds no key to the body.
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

const pushNotificationDetailsSetFCMToken = suiteRequest({
  on: setFcmToken,
  request: ({ payload: { fcmToken } }, state, dependencies) =>
    fcmToken ? register(fcmToken, Boolean(getIsLoggedIn(state)), state, dependencies) : undefined,
  done,
});

/** After each login: until then the device was a guest's, or the last user's. */
const sendFCMForLoggedInUser = suiteRequest({
  on: POCLoginActions.sendFCMForLoggedInUser,
  // The action carries no token, so the stored one is used. If none has come yet, setFcmToken
  // registers the device later.
  request: (_action, state, dependencies) => {
    const { fcmToken } = state.pushNotificationDetails;
    return fcmToken ? register(fcmToken, true, state, dependencies) : undefined;
  },
  done,
});

export const pushEpics = [pushNotificationDetailsSetFCMToken, sendFCMForLoggedInUser];
