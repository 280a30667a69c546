import { useEffect } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import type { IN_APP_SCREENS } from '@tavreno/common/shared/constants/IN_APP_SCREENS';
import type { inAppNotifScreens } from './inAppNotifScreens';

interface InAppNotification {
  screenName?: keyof typeof inAppNotifScreens | keyof typeof IN_APP_SCREENS;
  disableInAppNotification?: boolean;
}

const SETTLED = 500;

/** Lets the host show what it has to say on a screen, once the payer has stayed there for a moment. */
export const useInAppNotificationOnFocus = ({
  screenName,
  disableInAppNotification = false,
}: InAppNotification): void => {
  const isFocused = useIsFocused();
  useEffect(() => {
    const isWanted = isFocused && screenName && !disableInAppNotification;
    const timer = isWanted
      ? setTimeout(() => NewBridgeModule.setInAppAndShow?.(screenName), SETTLED)
      : undefined;
    return () => {
      clearTimeout(timer);
      NewBridgeModule.resetInAppContext?.();
    };
  }, [isFocused, screenName, disableInAppNotification]);
};
