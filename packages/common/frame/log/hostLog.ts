import { nativeModule } from '../../platform/nativeModule';
import { maskSecrets } from '../reports/maskSecrets';

interface HostTraceModule {
  fireLog?(line: string): void;
  startTrace?(key: string, attributes: object): void;
  stopTrace?(key: string, attributes: object): void;
  stopBundleLoadingTrace?(bundle: string, label: string): void;
}

/** The host's module for its log and its performance traces. */
export const hostTraceModule = (): HostTraceModule | undefined =>
  nativeModule<HostTraceModule>('FirebaseModule');

/** A line in the host's log. Whatever goes wrong on the way, the caller doesn't notice. */
export const fireLog = (line: unknown): void => {
  if (typeof line !== 'string') return;
  try {
    hostTraceModule()?.fireLog?.(line);
  } catch {
    // The host's log is a help, never a reason to fail.
  }
};

/** The fields of an error, as JSON. */
export const logError = (error: unknown): void =>
  fireLog(JSON.stringify(maskSecrets(error instanceof Error ? { ...error } : error)) ?? String(error));
