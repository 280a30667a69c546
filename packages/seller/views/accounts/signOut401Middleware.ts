import type { Middleware } from 'redux';
import { getLoginAuthToken } from '@tavreno/common/domain/accounts/UserSelectors';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { signOutUser } from '@tavreno/common/frame/state/common/userActions';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';

const LOGIN_SUCCESS = 'LOGIN_SUCCESS';

/** A request that its login doesn't hold for any more ends the login, whatever was asked. */
export const signOut401Middleware: Middleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const { type, error, payload } = (action ?? {}) as Partial<FluxAction>;
    const { status, logout, login_auth_token: asked } = fieldsOf(payload);
    const token = getLoginAuthToken(getState());
    // What is said of an earlier login is nothing against this one.
    const isThisLogin = Boolean(token) && (asked === undefined || asked === token);
    if (error === true && status === 401 && logout === true && type !== LOGIN_SUCCESS && isThisLogin)
      dispatch(signOutUser({ source: LOGIN_CONSTANTS.SOURCE_PROFILE }));
    return next(action);
  };
