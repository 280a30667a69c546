import type { Headers } from '@tavreno/common/frame/network/commonHeaders';
import type { PartialSellerState as State } from '../shared/state/SellerState';
import { UserSelectors } from '../shared/UserSelectors';

/** Who asks, for services that know them by their cookie alone. Only for our own hosts. */
export const accountCookie = (state: State): Headers => ({
  cookie: `login_auth_token=${UserSelectors.getLoginAuthToken(state) ?? ''}`,
});
