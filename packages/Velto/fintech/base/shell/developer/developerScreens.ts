/*
 * Builds the table from route name to screen for the suite's test menu. The shared developer
 * screens come first, set up with the suite's menu entries and readUser; the suite's own are
 * spread in after them, so they would win over a shared one of the same name.
 */
import { getUserData } from '@tavreno/common/domain/accounts/UserSelectors';
import { createDeveloperScreens } from '@tavreno/common/frame/developer/createDeveloperScreens';
import { EnvironmentSwitchesScreen } from '@tavreno/common/frame/developer/EnvironmentSwitchesScreen';
import { testersOnly } from '@tavreno/common/frame/developer/testersOnly';
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { SuiteState } from '../../shared/state/SuiteState';
import { GenericComponentsScreen } from './GenericComponentsScreen';
import { menuEntries } from './menuEntries';
import { ModalDevScreen } from './ModalDevScreen';
import { RemoteConfigScreen } from './RemoteConfigScreen';
import type { SuiteDeveloperRoutes } from './suiteDeveloperRoutes';

/**
 * Only these fields of the user are passed on; another id has to be added here to reach the
 * developer screens.
 */
const ID_FIELDS = [
  'broker_parent_profile_uuid',
  'user_profile_uuid',
  'profile_uuid',
  'parent_profile_uuid',
  'broker_profile_uuid',
  'builder_profile_uuid',
  'uuid',
] as const;

const readUser = (state: SuiteState) => {
  // Seen as a plain record so that it can be indexed by name; a field the user lacks comes out as
  // undefined.
  const user = getUserData(state) as Readonly<Record<string, string | undefined>>;
  return {
    ...Object.fromEntries(ID_FIELDS.map((name) => [name, user[name]])),
    fcmToken: state.pushNotificationDetails.fcmToken,
  };
};

export const developerScreens: ScreenRows<SuiteDeveloperRoutes> = {
  ...createDeveloperScreens({ confirmsHostName: true, entries: menuEntries, readUser, showsVersion: true }),
  ...testersOnly({
    REMOTE_CONFIG: { getComponent: () => RemoteConfigScreen },
    GENERAL_COMPONENTS: { getComponent: () => GenericComponentsScreen },
    DEV_MENU_ENVS: { getComponent: () => EnvironmentSwitchesScreen },
    MODAL_DEV_SCREEN: {
      // The options below let the previous screen show through and leave out the route's own
      // animation.
      getComponent: () => ModalDevScreen,
      options: {
        presentation: 'transparentModal' as const,
        animation: 'none' as const,
        cardStyle: { flex: 1, backgroundColor: 'transparent' },
      },
    },
  }),
};
