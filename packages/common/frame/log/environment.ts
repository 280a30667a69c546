import { buildConfig, isDevQAEnabled, isProdEnv } from '../../platform/buildConfig';
import { deviceInfo } from '../../platform/deviceInfo';

export type AppEnvironment = 'development' | 'staging' | 'production';

export const getAppEnvironment = (): AppEnvironment => {
  if (!isProdEnv()) return 'development';
  return isDevQAEnabled() ? 'staging' : 'production';
};

/** Where chat pushes belong: production only for a release build that talks to the production chat. */
export const getBundleEnvironment = (): 'development' | 'production' =>
  buildConfig.QUICKBLOX_ENV.toLowerCase() === 'production' && !__DEV__ ? 'production' : 'development';

/** The name under which crash reports of this build are filed. */
export const getSentryReleaseVersion = (): string =>
  `${deviceInfo.bundleId()}@${deviceInfo.version()}+${deviceInfo.buildNumber()}`;
