import { ToastAndroid } from 'react-native';
import { nativeModule } from './nativeModule';

/** Android's own values for how long a toast stays and where it is. */
export const ANDROID_TOAST: Record<'SHORT' | 'LONG' | 'TOP' | 'BOTTOM' | 'CENTER', number> = ToastAndroid;

export const showAndroidToast = (
  message: string,
  duration: number,
  gravity: number,
  xOffset: number,
  yOffset: number,
): void => ToastAndroid.showWithGravityAndOffset(message, duration, gravity, xOffset, yOffset);

/** On iOS the host draws the toast; an older host can't. */
export const showIosToast = (message: string): void =>
  nativeModule<{ showToast?(message: string): void }>('ToastModule')?.showToast?.(message);
