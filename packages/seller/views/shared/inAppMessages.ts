import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import type { IN_APP_SCREENS } from '@tavreno/common/shared/constants/IN_APP_SCREENS';

type InAppScreen = keyof typeof IN_APP_SCREENS;

/** Lets the host show what it has to say on a screen. `useInAppNotificationOnFocus` does so for whoever stays. */
export const setInAppAndShow = (screen: InAppScreen | '' | undefined): void => {
  if (screen) NewBridgeModule.setInAppAndShow?.(screen);
};

export const resetInAppContext = (): void => NewBridgeModule.resetInAppContext?.();
