import { useEffect, useRef, useState } from 'react';
import { askForCamera } from '@tavreno/common/platform/camera';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { useAppStateChange } from '@tavreno/common/shared/utilities/useAppStateChange';

/** Whether the app may use the camera. It can be forbidden at any time, also while the flow is open. */
export const useCameraAccess = () => {
  const [isRefused, setRefused] = useState(false);
  const isInSettings = useRef(false);
  const ask = (): void => void askForCamera().then((answer) => setRefused(answer === 'denied'));
  useEffect(ask, []);
  useAppStateChange(() => ({
    onActive: () => {
      if (isInSettings.current) ask();
      isInSettings.current = false;
    },
  }));
  return {
    isRefused,
    openSettings: (): void => {
      isInSettings.current = true;
      NewBridgeModule.openSettings();
    },
  };
};
