import { NativeEventEmitter, type NativeModule } from 'react-native';
import { nativeModule } from './nativeModule';
import type { WatchPosition } from './position';

interface Observer extends NativeModule {
  startObserving(options: object): void;
  stopObserving(): void;
}

const REFUSED = 1;
const OPTIONS = { enableHighAccuracy: true, distanceFilter: 0, maximumAge: 0, interval: 2000 };

/** Tells where the phone is, again and again, until the answer is called. One at a time: ending it ends it for all. */
export const watchPosition: WatchPosition = (heard, failed) => {
  // Of @react-native-community/geolocation, as in `position.ts`.
  const geolocation = nativeModule<Observer>('RNCGeolocation');
  if (!geolocation) {
    failed?.('unknown');
    return () => {};
  }
  const events = new NativeEventEmitter(geolocation);
  const listeners = [
    events.addListener('geolocationDidChange', heard as (position: unknown) => void),
    events.addListener('geolocationError', (error: unknown) =>
      failed?.((error as { code?: unknown } | null)?.code === REFUSED ? 'refused' : 'unknown'),
    ),
  ];
  geolocation.startObserving(OPTIONS);
  return () => {
    for (const listener of listeners) listener.remove();
    geolocation.stopObserving();
  };
};
