import type { ComponentType } from 'react';
import type { NavigationHolder } from '../frame/navigation/navigationRefs';
import type { CrashSettings } from './crashSettings';
import { nativeModule } from './nativeModule';

interface CrashLog {
  captureEvent(event: Record<string, unknown>): void;
}

/** In a browser the page's own log receives what a phone would send to the crash-reporting service. */
export const createCrashReporter = () => ({
  start: ({ keepEvent, onReady, environment, release, distribution }: CrashSettings): void => {
    const capture = (reason: unknown): void => {
      const event = { level: 'fatal', message: String(reason), environment, release, distribution };
      if (keepEvent(event)) nativeModule<CrashLog>('CrashLog')?.captureEvent(event);
    };
    window.addEventListener('error', ({ error, message }) => capture(error ?? message));
    onReady();
  },
  watchNavigation: (_holder: NavigationHolder): void => {},
  wrapRoot: <Props extends Record<string, unknown>>(Root: ComponentType<Props>): ComponentType<Props> => Root,
});
