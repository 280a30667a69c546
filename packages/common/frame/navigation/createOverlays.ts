import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';

/**
 * What lies over a bundle's screens would else lie over the page that a link opens. `close` ends what keeps a state of
 * its own.
 */
export const createOverlays = (close: () => void) => {
  let count = 0;
  const listeners = new Set<() => void>();
  return {
    drop: (): void => {
      Keyboard.dismiss();
      close();
      count += 1;
      listeners.forEach((listener) => listener());
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    getKey: (): number => count,
  };
};

export type Overlays = ReturnType<typeof createOverlays>;

/** The key of what lies over the screens: with a new one it begins anew. */
export const useOverlayKey = ({ subscribe, getKey }: Overlays): number =>
  useSyncExternalStore(subscribe, getKey);
