import { nativeModule } from '../../platform/nativeModule';

/** Closes the host's screen that holds the bundle. */
export const closeActivity = (): void =>
  nativeModule<{ closeActivity?(): void }>('Navigation')?.closeActivity?.();
