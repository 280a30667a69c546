import type { DeletionRoutes } from './deletion/deletionRoutes';
import type { KycRoutes } from './kyc/kycRoutes';
import type { ProfileRoutes } from './profile/profileRoutes';

export interface OnboardingParams {
  deeplinkUrl?: string;
  /** The packages are shown to guests too: who comes from them wants to log in. */
  fromPackagePage?: boolean;
  fromOnboarding?: boolean;
}

export interface AccountsRoutes extends DeletionRoutes, KycRoutes, ProfileRoutes {
  /** Where everybody begins who hasn't said yet who they are. */
  ONBOARDING: OnboardingParams | undefined;
  /** The code for it is on its way. */
  CHANGE_PASSWORD_SCREEN: { phoneNumber: string; source?: string };
  passwordChangedSuccesfully: undefined;
  /** A seller's own page, for those who have no tab for it. */
  PROFILE: undefined;
  /** The same for the logins on other devices. */
  logoutOtherDevices: { phoneNumber: string };
}
