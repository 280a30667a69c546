import type { LoginGatewayParams } from '@tavreno/common/domain/accounts/gateway/LoginGateway';
import type { LoggedInOwner } from './ownerLogin';

export interface OwnerLoginParams {
  phoneNumber?: string;
  /** Gets who has logged in, once the sheet is gone, and sees to what they have still to tell. */
  onLoginSuccessCallback?: (isLoggedIn: boolean, owner: LoggedInOwner) => void;
}

export interface OwnerRoutes {
  /** A login over the page that wants it. */
  OWNER_LOGIN_SCREEN: OwnerLoginParams | undefined;
  /** The login's cards, for a caller that goes on by itself. */
  LOGIN_GATEWAY: LoginGatewayParams | undefined;
  /** A page to read. It may be its own content. */
  TNC_AND_PP_SCREEN: { url?: string; htmlContent?: string; title?: string };
}
