import type { ProfileOtpParams } from '@tavreno/common/domain/accounts/accountActions';
import type { ProfileDetailsParams } from '@tavreno/common/domain/accounts/details/profileDetailsParams';
import type { LoginGatewayParams } from '@tavreno/common/domain/accounts/gateway/LoginGateway';
import type { OtpLoginParams } from '@tavreno/common/domain/accounts/gateway/OtpLoginScreen';

export interface DeletionRoutes {
  /** Why somebody leaves … */
  ACCOUNT_SETTING_REASON: undefined;
  /** … in their own words … */
  ACCOUNT_DELETE_OBJECTIVE: undefined;
  /** … and whether they mean it. */
  ACCOUNT_SETTING_SELECTION: { deleteReason?: string } | undefined;
  DELETE_USER_ACCOUNT_VERIFY: { deleteReason: string };
}

export interface AccountsRoutes extends DeletionRoutes {
  /** The login for everything but paying rent. It closes by itself, and tells who asked for it. */
  LOGIN_GATEWAY: LoginGatewayParams | undefined;
  /** Logs in with a number that is known already. */
  LOGIN_OTP_VIEW: OtpLoginParams;
  /** The payer's profile, on a page of its own. */
  PROFILE_TAB: undefined;
  PROFILE_DETAILS: ProfileDetailsParams | undefined;
  /** Takes the code for a new number. */
  profileOtp: ProfileOtpParams;
  /** What owners do on the web. */
  SELLER_WEBVIEW_SCREEN: { url: string };
  /** Leads to the seller app. */
  SELLER_HOME_SCREEN: undefined;
  ACCOUNT_SETTINGS: undefined;
  ACCOUNT_DELETED: undefined;
}
