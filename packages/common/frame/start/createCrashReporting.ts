import { buildConfig } from '../../platform/buildConfig';
import { createCrashReporter } from '../../platform/crashReporter';
import { getAppEnvironment, getSentryReleaseVersion } from '../log/environment';
import { maskUrl } from '../reports/maskSecrets';

/** The addresses of our own services, whichever of them a name stands for. */
const ownAddresses = (): RegExp[] =>
  [
    buildConfig.SERVICE_ORIGIN,
    buildConfig.STAGING_SERVICE_ORIGIN,
    buildConfig.ADVERT_SUITE_ORIGIN,
    buildConfig.SHARED_SERVICE_ORIGIN,
  ].map((origin) => {
    const pattern = origin.replace(/[.?+]/g, '\\$&').replace('{label}', '[\\w-]+');
    return new RegExp(`^${pattern}(/|$)`);
  });

interface Options {
  distribution: string;
  /** Read anew for each event: the bundle's remote configuration may switch reporting off. */
  isTracking(): boolean;
  /** How often a measured run of this name is sent, from 0 to 1. Without it nothing is measured. */
  sampleRateOf?(run: string): number;
}

/** Crash reporting of one bundle. Only fatal events leave the device, and none from a development build. */
export const createCrashReporting = ({ distribution, isTracking, sampleRateOf }: Options) => {
  const reporter = createCrashReporter();
  let started = false;
  let ready = false;
  return {
    initializeSentry: (): void => {
      if (started) return;
      started = true;
      reporter.start({
        dsn: buildConfig.SENTRY_DSN,
        environment: getAppEnvironment(),
        release: getSentryReleaseVersion(),
        distribution,
        keepEvent: ({ level }) => isTracking() && getAppEnvironment() !== 'development' && level === 'fatal',
        sampleRateOf,
        ownAddresses: ownAddresses(),
        hideSecrets: maskUrl,
        onReady: () => {
          ready = true;
        },
      });
    },
    isSentryInit: (): boolean => ready,
    getRoutingInstrumentation: () => reporter.watchNavigation,
    wrapRoot: reporter.wrapRoot,
  };
};

export type CrashReporting = ReturnType<typeof createCrashReporting>;
