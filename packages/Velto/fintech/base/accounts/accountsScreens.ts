import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { ProfileOtpScreen } from '@tavreno/common/domain/accounts/details/ProfileOtpScreen';
import { OtpLoginScreen } from '@tavreno/common/domain/accounts/gateway/OtpLoginScreen';
import { ClosableWebViewScreen } from '@tavreno/common/ui/webPage/ClosableWebViewScreen';
import { ProfileTab } from '../payrent/profile/ProfileTab';
import type { AccountsRoutes } from './accountsRoutes';
import * as deletion from './DeletionScreens';
import { LoginGatewayScreen } from './LoginGatewayScreen';
import { PayerDetailsScreen } from './PayerDetailsScreen';
import { SellerHomeScreen } from './SellerHomeScreen';

export const accountsScreens: ScreenRows<AccountsRoutes> = {
  LOGIN_GATEWAY: { getComponent: () => LoginGatewayScreen },
  LOGIN_OTP_VIEW: { getComponent: () => OtpLoginScreen },
  PROFILE_TAB: { getComponent: () => ProfileTab },
  PROFILE_DETAILS: { getComponent: () => PayerDetailsScreen },
  profileOtp: { getComponent: () => ProfileOtpScreen },
  SELLER_WEBVIEW_SCREEN: { getComponent: () => ClosableWebViewScreen },
  SELLER_HOME_SCREEN: { getComponent: () => SellerHomeScreen },
  ACCOUNT_SETTINGS: { getComponent: () => deletion.AccountSettingsScreen },
  ACCOUNT_SETTING_REASON: { getComponent: () => deletion.AccountDeleteReason },
  ACCOUNT_DELETE_OBJECTIVE: { getComponent: () => deletion.AccountDeleteObjective },
  ACCOUNT_SETTING_SELECTION: { getComponent: () => deletion.AccountDeleteConfirmation },
  DELETE_USER_ACCOUNT_VERIFY: { getComponent: () => deletion.AccountDeleteVerification },
  ACCOUNT_DELETED: { getComponent: () => deletion.AccountDeleteSuccess },
};
