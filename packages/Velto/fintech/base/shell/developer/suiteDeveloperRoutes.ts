import type { DeveloperRoutes } from '@tavreno/common/frame/developer/developerRoutes';

/** The suite's test menu. A release build has none of these. */
export interface SuiteDeveloperRoutes extends DeveloperRoutes {
  REMOTE_CONFIG: undefined;
  GENERAL_COMPONENTS: undefined;
  /** The services that the app speaks to. */
  DEV_MENU_ENVS: undefined;
  MODAL_DEV_SCREEN: undefined;
}
