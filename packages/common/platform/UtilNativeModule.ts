import { nativeModule } from './nativeModule';

/** Small errands of the host. An older host lacks it. */
export const UtilNativeModule = nativeModule<{
  /** Rent that the last user was to be reminded of is nobody else's. */
  clearRentPayNotifPref?: () => void;
}>('UtilNativeModule');
