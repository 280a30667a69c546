/*
 * Adds the seller's own parts to the common developer screens: a menu entry, a reader for the
 * user's details, and the screen which that entry opens. The entry and the row are tied by the
 * route name DEV_MENU_ENVS, so the two must change together.
 */
import { getUserData } from '@tavreno/common/domain/accounts/UserSelectors';
import { createDeveloperScreens } from '@tavreno/common/frame/developer/createDeveloperScreens';
import { EnvironmentSwitchesScreen } from '@tavreno/common/frame/developer/EnvironmentSwitchesScreen';
import { MenuEntry } from '@tavreno/common/frame/developer/MenuEntry';
import { testersOnly } from '@tavreno/common/frame/developer/testersOnly';
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { SellerState } from '../shared/state/SellerState';
import type { SellerDeveloperRoutes } from './shellRoutes';

const ServicesEntry = () => <MenuEntry route="DEV_MENU_ENVS" title="Change API's endpoint" />;

/**
 * Picks three fields out of two places in the state, and leaves the rest of the user's record
 * behind.
 */
const readUser = (state: SellerState) => {
  const { uuid, profile_uuid } = getUserData(state);
  return { uuid, profile_uuid, fcmToken: state.pushNotificationDetails.fcmToken };
};

export const developerScreens: ScreenRows<SellerDeveloperRoutes> = {
  ...createDeveloperScreens({ entries: [ServicesEntry], readUser, showsVersion: true }),
  ...testersOnly({ DEV_MENU_ENVS: { getComponent: () => EnvironmentSwitchesScreen } }),
};
