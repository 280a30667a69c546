import { useEffect } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { NewBridgeModule } from '../../platform/NewBridgeModule';

export interface InAppNotification<Name extends string = string> {
  /** As the host knows the screen. */
  screenName?: Name;
  disableInAppNotification?: boolean;
}

const SETTLED = 500;

/** Lets the host show what it has to say on a screen, once its user has stayed there for a moment. */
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
