import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import {
  AccountSettingActionOutcomePage,
  AccountSettingConfirmationPage,
  DeleteAccountInitPage,
  DeleteAccountObjective,
  SettingsScreen,
  UserAccountVerificationPage,
} from './DeletionPages';
import type { DeletionRoutes } from './deletionRoutes';

/** Leads out of the app for good. */
export const deletionScreens: ScreenRows<DeletionRoutes> = {
  ACCOUNT_SETTINGS: { getComponent: () => SettingsScreen },
  DELETE_ACCOUNT_INIT: { getComponent: () => DeleteAccountInitPage },
  DELETE_ACCOUNT_OBJECTIVE: { getComponent: () => DeleteAccountObjective },
  ACCOUNT_SETTING_CONFIRMATION: { getComponent: () => AccountSettingConfirmationPage },
  USER_ACCOUNT_VERIFICATION: { getComponent: () => UserAccountVerificationPage },
  ACCOUNT_DELETED: { getComponent: () => AccountSettingActionOutcomePage },
};
