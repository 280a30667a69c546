import { buildConfig } from '../../platform/buildConfig';
import { createCrashReporter } from '../../platform/crashReporter';
import { getAppEnvironment, getSentryReleaseVersion } from '../log/environment';
import { maskUrl } from '../reports/maskSecrets';

interface Options {
  distribution: string;
  /** Read anew for each event: the bundle's remote configuration may switch reporting off. */
  isTracking(): boolean;
}

/** Crash reporting of one bundle. Only fatal events leave the device, and none from a development build. */
export const createCrashReporting = ({ distribution, isTracking }: Options) => {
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
