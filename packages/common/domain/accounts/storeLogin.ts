import { RESET_REDUCER, type FluxAction } from '../../frame/state/action';
import {
  setTypeOfUser,
  setUserVerificationStatus,
  storeUserRecord,
  unsetUserData,
  type UserRecord,
} from '../../frame/state/common/userActions';
import { isIos } from '../../platform/platform';
import { showNewAdvancedToast } from '../../ui/toasts/toastActions';
import { clearDevice } from './endLoginOnDevice';
import type { AccountOptions, WithUser } from './LoginOptions';
import { MoEngageAttributes } from './MoEngageAttributes';

/** Some log in while somebody else still is: nothing of theirs may be left. */
const forgetOther = ({ common }: WithUser, { uuid }: UserRecord): FluxAction[] => {
  if (!common.user.isLoggedIn || common.user.data.uuid === uuid) return [];
  clearDevice();
  MoEngageAttributes.moEngageLogout();
  return [unsetUserData(), { type: RESET_REDUCER }];
};

/** The answer to a login becomes the user: for logins that tell more than a token. */
export const storeLogin = <State extends WithUser>(
  { message: _message, ...login }: UserRecord,
  { modifyProfile }: AccountOptions<State>,
  state: State,
): FluxAction[] => {
  const { response, userType } = modifyProfile(login);
  const forgotten = forgetOther(state, login);
  MoEngageAttributes.manageUserLogin(response);
  return [
    ...forgotten,
    storeUserRecord(response),
    setUserVerificationStatus({ isVerified: Boolean(login.phone_verified) }),
    setTypeOfUser({ userType }),
  ];
};

/** "Successfully signed in as …". Some know themselves by their address, others only by their name. */
export const signedInToast = ({ email, name }: UserRecord): FluxAction => {
  const who = email || name;
  return showNewAdvancedToast({
    message: who ? `Successfully signed in as ${who}` : 'Successfully signed in',
    showCustomToast: isIos(),
  });
};
