/*
 * Trades a session token and a phone number for a login, stores its token and fetches the person's
 * details. The callbacks for success and verification travel with fetchUserDetails and are not
 * called here. A failed request is told through onError alone, with no toast from this request.
 */
import { requestEpic } from '../../frame/network/requestEpic';
import { verifyOtplessToken } from './accountActions';
import { accountUrls } from './accountUrls';
import type { LoginOptions, WithUser } from './LoginOptions';
import { BEFORE_LOGIN, readLogin } from './loginRequests';
import { MoEngageAttributes } from './MoEngageAttributes';

/** Logs in whose number another service has proved. */
export const createOtplessLogin = <State extends WithUser>({ actions, afterLogin }: LoginOptions<State>) =>
  requestEpic.withTypes<State>()({
    ...BEFORE_LOGIN,
    on: verifyOtplessToken,
    request: ({ payload: { sessionToken, phone } }, _state, { ajax }) =>
      ajax.post(accountUrls.verifyOtplessToken(), { sessionToken, phone }),
    done: (answer, { payload }, state) => {
      const { source, onSuccess, onOTPVerificationDone, onPasswordVerificationDone } = payload;
      // The login is read from the top of the answer, not from a field within it.
      const login = readLogin(answer);
      // Throwing here keeps the actions below from being built without a token.
      if (!login) throw new Error('The login has no token');
      const { login_auth_token: loginAuthToken } = login;
      MoEngageAttributes.manageUserLogin(login);
      // The token is stored first, then the details are fetched with it, and the bundle's own
      // actions follow.
      return [
        actions.setLoginToken({ login_auth_token: loginAuthToken }),
        actions.fetchUserDetails({
          loginAuthToken,
          source,
          loginUserForChat: true,
          onSuccess,
          onOTPVerificationDone,
          onPasswordVerificationDone,
        }),
        ...(afterLogin?.(login, state) ?? []),
      ];
    },
    failed: (_error, { payload }) => payload.onError?.(true),
  });
