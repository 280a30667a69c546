import { nativeModule } from './nativeModule';

interface AndroidToast {
  show(message: string, duration: number, gravity: number, xOffset: number, yOffset: number): void;
}

/** As Android numbers them. */
export const ANDROID_TOAST = { SHORT: 0, LONG: 1, TOP: 49, BOTTOM: 81, CENTER: 17 };

export const showAndroidToast: AndroidToast['show'] = (...toast) =>
  nativeModule<AndroidToast>('AndroidToast')?.show(...toast);

export const showIosToast = (message: string): void =>
  nativeModule<{ showToast?(message: string): void }>('ToastModule')?.showToast?.(message);
