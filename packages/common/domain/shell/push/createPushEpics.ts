import { map } from 'rxjs';
import { trackEventAction } from '../../../frame/analytics/trackEventAction';
import { getUniqueId } from '../../../frame/network/deviceIds';
import { requestEpic } from '../../../frame/network/requestEpic';
import type { CommonState } from '../../../frame/state/common/commonSlice';
import { POCLoginActions } from '../../../frame/state/common/POCLoginActions';
import type { EpicDependencies } from '../../../frame/state/epics';
import { deviceInfo } from '../../../platform/deviceInfo';
import { isAndroid, phoneOS } from '../../../platform/platform';
import { setFcmToken, type PushDetails } from './pushNotificationDetails';

interface WithPushes {
  common: Pick<CommonState, 'user'>;
  pushNotificationDetails: PushDetails;
}

/** Tells the back end where this device's pushes go. `getUrl` gives the address of a path on the bundle's service for it. */
export const createPushEpics = (getUrl: (path: string) => string) => {
  const pushRequest = requestEpic.withTypes<WithPushes>();

  /** As a guest's, or with the login of its user. It yields what may be said about it in analytics. */
  const register = (
    fcmToken: string,
    isLoggedIn: boolean,
    { common }: WithPushes,
    { ajax }: EpicDependencies,
  ) => {
    const url = getUrl(isLoggedIn ? 'login-device/' : 'login-guest-device/');
    const device = {
      reg_id: fcmToken,
      app_name: deviceInfo.bundleId(),
      app_version: isAndroid() ? deviceInfo.buildNumber() : deviceInfo.readableVersion(),
      source: phoneOS(),
      ga_id: getUniqueId(),
    };
    const { login_auth_token } = common.user.data;
    return ajax
      .post(
        url,
        { ...device, ...(login_auth_token && { login_auth_token }) },
        { 'Content-Type': 'application/json' },
      )
      .pipe(map(() => ({ response: { url, ...device } })));
  };

  const done = (label: object) => trackEventAction('api_logs', 'device_registration', label);

  const pushNotificationDetailsSetFCMToken = pushRequest({
    on: setFcmToken,
    request: ({ payload: { fcmToken } }, state, dependencies) =>
      fcmToken ? register(fcmToken, state.common.user.isLoggedIn, state, dependencies) : undefined,
    done,
  });

  /** After each login: until then the device was a guest's, or the last user's. */
  const sendFCMForLoggedInUser = pushRequest({
    on: POCLoginActions.sendFCMForLoggedInUser,
    request: (_action, state, dependencies) => {
      const { fcmToken } = state.pushNotificationDetails;
      return fcmToken ? register(fcmToken, true, state, dependencies) : undefined;
    },
    done,
  });

  return [pushNotificationDetailsSetFCMToken, sendFCMForLoggedInUser];
};
