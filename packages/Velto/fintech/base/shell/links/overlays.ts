import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { hideModal } from '../../shared/modalBox';

let count = 0;
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** What lies over the screens would else lie over the page that a link opens. */
export const dropOverlays = (): void => {
  Keyboard.dismiss();
  hideModal();
  count += 1;
  listeners.forEach((listener) => listener());
};

/** The key of what lies over the screens: with a new one it begins anew. */
export const useOverlayKey = (): number => useSyncExternalStore(subscribe, () => count);
