import type { Headers } from '@tavreno/common/frame/network/commonHeaders';
import type { PartialSellerState as State } from './state/SellerState';
import { UserSelectors } from './UserSelectors';

const tokenOf = (state: State): string => UserSelectors.getLoginAuthToken(state) ?? '';

/** Who asks, as the seller services want it told. Only for our own hosts. */
export const loginHeader = (state: State): Headers => ({ login_auth_token: tokenOf(state) });

/** For services that read the cookie. The header says the same where the phone keeps its cookies to itself. */
export const loginCookie = (state: State): Headers => ({
  ...loginHeader(state),
  cookie: `login_auth_token=${tokenOf(state)}`,
});
