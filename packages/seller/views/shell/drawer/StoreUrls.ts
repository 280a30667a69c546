import { APPSTORE_LINK_TO_APP, PLAYSTORE_LINK_TO_APP } from '@tavreno/common/shared/constants/appLinks';
import { buildConfig } from '@tavreno/common/platform/buildConfig';

/** Where the app is to be had. */
export const StoreUrls = {
  PLAY_STORE: PLAYSTORE_LINK_TO_APP,
  APP_STORE: APPSTORE_LINK_TO_APP,
  /** It leads each phone to its own store. */
  BRANCH_REDIRECTION: `https://${buildConfig.APP_LINK_LABEL}.${buildConfig.APP_LINK_DOMAIN}`,
} as const;
