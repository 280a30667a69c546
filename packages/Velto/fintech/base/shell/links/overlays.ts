import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { tpCheckout } from '../../premium/checkout/tpCheckout';
import { giveUpPurchase } from '../../premium/purchase/buyAgain';
import { hideModal } from '../../shared/modalBox';
import type { SuiteState } from '../../shared/state/SuiteState';
import { getStoreDispatch } from '../../shared/storeHolder';

let count = 0;
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** What lies over the screens would else lie over the page that a link opens. Who was about to pay doesn't, then. */
export const dropOverlays = (): void => {
  Keyboard.dismiss();
  if (tpCheckout.stack.getPages().length > 0) (getStoreDispatch() as Dispatch<SuiteState>)(giveUpPurchase());
  hideModal();
  count += 1;
  listeners.forEach((listener) => listener());
};

/** The key of what lies over the screens: with a new one it begins anew. */
export const useOverlayKey = (): number => useSyncExternalStore(subscribe, () => count);
