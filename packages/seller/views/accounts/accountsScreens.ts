/*
 * Joins the screens for deletion, KYC and profile with the login, password and logout pages into
 * one table by route name. `AccountsRoutes` extends the route types of the same three groups.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { AccountsRoutes } from './accountsRoutes';
import { deletionScreens } from './deletion/deletionScreens';
import { kycScreens } from './kyc/kycScreens';
import { SellerLoginContainer } from './login/SellerLoginContainer';
import { LogoutOthersScreen } from './logout/LogoutOthersScreen';
import { ChangePasswordScreen } from './password/ChangePasswordScreen';
import { PasswordChangedScreen } from './password/PasswordChangedScreen';
import { profileScreens } from './profile/profileScreens';
import { SellerProfileScreen } from './profilePage/SellerProfileScreen';

/**
 * The spreads come first, so a row written out below would replace a spread one of the same name.
 */
export const accountsScreens: ScreenRows<AccountsRoutes> = {
  ...deletionScreens,
  ...kycScreens,
  ...profileScreens,
  ONBOARDING: { getComponent: () => SellerLoginContainer },
  CHANGE_PASSWORD_SCREEN: { getComponent: () => ChangePasswordScreen },
  PROFILE: { getComponent: () => SellerProfileScreen },
  passwordChangedSuccesfully: { getComponent: () => PasswordChangedScreen },
  logoutOtherDevices: { getComponent: () => LogoutOthersScreen },
};
