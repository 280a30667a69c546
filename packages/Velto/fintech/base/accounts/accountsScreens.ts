import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { ProfileOtpScreen } from '@tavreno/common/domain/accounts/details/ProfileOtpScreen';
import { ClosableWebViewScreen } from '@tavreno/common/ui/webPage/ClosableWebViewScreen';
import { ProfileTab } from '../payrent/profile/ProfileTab';
import type { AccountsRoutes } from './accountsRoutes';
import {
  AccountDeleteConfirmation,
  AccountDeleteObjective,
  AccountDeleteReason,
  AccountDeleteSuccess,
  AccountDeleteVerification,
  AccountSettingsScreen,
} from './DeletionScreens';
import { KnownNumberLoginScreen } from './KnownNumberLoginScreen';
import { LoginGatewayScreen } from './LoginGatewayScreen';
import { PayerDetailsScreen } from './PayerDetailsScreen';
import { SellerHomeScreen } from './SellerHomeScreen';

export const accountsScreens: ScreenRows<AccountsRoutes> = {
  LOGIN_GATEWAY: { getComponent: () => LoginGatewayScreen },
  LOGIN_OTP_VIEW: { getComponent: () => KnownNumberLoginScreen },
  PROFILE_TAB: { getComponent: () => ProfileTab },
  PROFILE_DETAILS: { getComponent: () => PayerDetailsScreen },
  profileOtp: { getComponent: () => ProfileOtpScreen },
  SELLER_WEBVIEW_SCREEN: { getComponent: () => ClosableWebViewScreen },
  SELLER_HOME_SCREEN: { getComponent: () => SellerHomeScreen },
  ACCOUNT_SETTINGS: { getComponent: () => AccountSettingsScreen },
  ACCOUNT_SETTING_REASON: { getComponent: () => AccountDeleteReason },
  ACCOUNT_DELETE_OBJECTIVE: { getComponent: () => AccountDeleteObjective },
  ACCOUNT_SETTING_SELECTION: { getComponent: () => AccountDeleteConfirmation },
  DELETE_USER_ACCOUNT_VERIFY: { getComponent: () => AccountDeleteVerification },
  ACCOUNT_DELETED: { getComponent: () => AccountDeleteSuccess },
};
