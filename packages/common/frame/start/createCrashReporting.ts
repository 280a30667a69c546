import { buildConfig } from '../../platform/buildConfig';
import { createCrashReporter } from '../../platform/crashReporter';
import { getAppEnvironment, getSentryReleaseVersion } from '../log/environment';

interface Options {
  distribution: string;
  /** Read anew for each event: the bundle's remote configuration may switch reporting off. */
  isTracking(): boolean;
}

/** Crash reporting of one bundle. Only fatal events leave the device, and none from a development build. */
export const createCrashReporting = ({ distribution, isTracking }: Options) => {
  const reporter = createCrashReporter();
  let ready = false;
  return {
    initializeSentry: (): void => {
      if (ready) return;
      reporter.start({
        dsn: buildConfig.SENTRY_DSN,
        environment: getAppEnvironment(),
        release: getSentryReleaseVersion(),
        distribution,
        keepEvent: ({ level }) => isTracking() && getAppEnvironment() !== 'development' && level === 'fatal',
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
