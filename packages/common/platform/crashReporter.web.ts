import type { ComponentType } from 'react';
import type { CrashSettings } from './crashSettings';
import { nativeModule } from './nativeModule';

interface CrashLog {
  captureEvent(event: Record<string, unknown>): void;
}

/** Those of the bundle that started last, as on a phone: one runtime has one reporter. */
let current: CrashSettings | undefined;

const capture = ({ error, message }: ErrorEvent): void => {
  if (!current) return;
  const { environment, release, distribution } = current;
  const event = { level: 'fatal', message: String(error ?? message), environment, release, distribution };
  if (current.keepEvent(event)) nativeModule<CrashLog>('CrashLog')?.captureEvent(event);
};

/** In a browser the page's own log receives what a phone would send to the crash-reporting service. */
export const createCrashReporter = () => ({
  start: (settings: CrashSettings): void => {
    if (!current) window.addEventListener('error', capture);
    current = settings;
    settings.onReady();
  },
  watchNavigation: (_container: { readonly current: unknown }): void => {},
  wrapRoot: <Props extends object>(Root: ComponentType<Props>): ComponentType<Props> => Root,
});
