import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { AccountsRoutes } from './accountsRoutes';
import { SellerLoginContainer } from './login/SellerLoginContainer';
import { LogoutOthersScreen } from './logout/LogoutOthersScreen';
import { ChangePasswordScreen } from './password/ChangePasswordScreen';
import { PasswordChangedScreen } from './password/PasswordChangedScreen';

export const accountsScreens: ScreenRows<AccountsRoutes> = {
  ONBOARDING: { getComponent: () => SellerLoginContainer },
  CHANGE_PASSWORD_SCREEN: { getComponent: () => ChangePasswordScreen },
  passwordChangedSuccesfully: { getComponent: () => PasswordChangedScreen },
  logoutOtherDevices: { getComponent: () => LogoutOthersScreen },
};
