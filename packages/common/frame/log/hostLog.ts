import { nativeModule } from '../../platform/nativeModule';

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

export const logError = (error: unknown): void => fireLog(JSON.stringify(error) ?? String(error));
