import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { whenIdle } from '../../platform/whenIdle';
import { setFcmToken } from './push/pushNotificationDetails';

/** What a bundle does once its screens are there, each time the host opens it. */
export const useStart = (onStarted: () => void): void => {
  const dispatch = useDispatch();
  const start = useEffectEvent(() => {
    onStarted();
    NewBridgeModule.getFCMToken((token) => dispatch(setFcmToken(token)));
  });
  // Nobody waits for these, so they wait until the first screen stands.
  useEffect(() => whenIdle(() => start()), []);
};
