/*
 * Ties each route name of `ProfileRoutes` to the component that draws it, reached through
 * `getComponent`.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { AccountDetailsScreen } from './AccountDetailsScreen';
import { CompanyProfileEdit } from './CompanyProfileEdit';
import { CreatePasswordScreen } from './CreatePasswordScreen';
import { PersonalProfileEdit } from './PersonalProfileEdit';
import type { ProfileRoutes } from './profileRoutes';
import { SellerProfileOtpScreen } from './SellerProfileOtpScreen';

/**
 * Route names and component names differ in places: `EditProfileScreen` opens
 * `AccountDetailsScreen`. A rename of a component therefore needn’t touch the route.
 */
export const profileScreens: ScreenRows<ProfileRoutes> = {
  PersonalProfileEdit: { getComponent: () => PersonalProfileEdit },
  CompanyProfileEdit: { getComponent: () => CompanyProfileEdit },
  EditProfileScreen: { getComponent: () => AccountDetailsScreen },
  profileOtp: { getComponent: () => SellerProfileOtpScreen },
  CREATE_PASSWORD_SCREEN: { getComponent: () => CreatePasswordScreen },
};
