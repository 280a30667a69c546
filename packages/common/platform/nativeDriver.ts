import { isAndroid, isIos, osRelease } from './platform';

export const isPlatformIos = isIos();

/** Android 12 itself, not 12L, drops frames of natively driven animations. */
export const USE_NATIVE_DRIVER = !(isAndroid() && osRelease() === '12');
