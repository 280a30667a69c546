/*
 * Builds a reporter around Sentry whose parts share one navigation integration: `start` hands it
 * to the client, and `watchNavigation` gives it the container whose screens it follows. Addresses
 * in breadcrumbs and error events pass through the functions of the settings on their way out.
 */
import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';
import type { CrashSettings } from './crashSettings';

/** Names a rate only when there is one: any would switch the measuring on. */
const sampling = ({ sampleRateOf }: CrashSettings) =>
  sampleRateOf && {
    tracesSampleRate: 1,
    // Sentry asks the sampler before it looks at the fixed rate: a run for which it returns 0.2 is
    // sent about one time in five.
    tracesSampler: ({ name }: { name: string }) => sampleRateOf(name),
  };

export const createCrashReporter = () => {
  const navigation = Sentry.reactNavigationIntegration();
  return {
    // The host watches for native crashes; this layer reports those of the script.
    start: (settings: CrashSettings): void =>
      Sentry.init({
        dsn: settings.dsn,
        environment: settings.environment,
        release: settings.release,
        dist: settings.distribution,
        enableNative: false,
        enableNdk: false,
        enableNativeCrashHandling: false,
        enableAutoSessionTracking: true,
        enableAutoPerformanceTracing: false,
        enableAppStartTracking: true,
        enableNativeFramesTracking: false,
        enableStallTracking: false,
        enableUserInteractionTracing: false,
        tracePropagationTargets: [...settings.ownAddresses],
        integrations: [Sentry.reactNativeTracingIntegration({ idleTimeoutMs: 4000 }), navigation],
        beforeBreadcrumb: (crumb) => {
          const url: unknown = crumb.data?.url;
          // Crumbs without a text address go on as they are; the others are copied with the
          // address masked.
          return typeof url === 'string'
            ? { ...crumb, data: { ...crumb.data, url: settings.hideSecrets(url) } }
            : crumb;
        },
        ...sampling(settings),
        // Null makes Sentry drop the event.
        beforeSend: (event) => (settings.keepEvent(event) ? event : null),
        onReady: settings.onReady,
      }),
    watchNavigation: (container: { readonly current: unknown }): void =>
      navigation.registerNavigationContainer(container),
    wrapRoot: <Props extends object>(Root: ComponentType<Props>): ComponentType<Props> =>
      Sentry.wrap(Root as ComponentType<Record<string, unknown>>) as ComponentType<Props>,
  };
};
