import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { ProfileTab } from './ProfileTab';

export interface ProfileRoutes {
  /** The payer's profile on a page of its own. */
  PROFILE_TAB: undefined;
}

export const profileScreens: ScreenRows<ProfileRoutes> = {
  PROFILE_TAB: { getComponent: () => ProfileTab },
};
