import { nativeModule } from './nativeModule';
import { isAndroid, osRelease } from './platform';

/** From release 15 on, Android has every app draw behind its bars. */
export const isEdgeToEdge = (): boolean => isAndroid() && Number.parseInt(osRelease(), 10) >= 15;

/** The host colours what lies behind the status bar: there the system takes no colour for it any more. */
export const setStatusBarColor = (color: string): void =>
  nativeModule<{ setStatusBarColor?(color: string): void }>('NativeTurboStatusBar')?.setStatusBarColor?.(
    color,
  );
