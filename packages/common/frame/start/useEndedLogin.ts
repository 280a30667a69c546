import { useEffect, useEffectEvent, useRef } from 'react';
import { onAppStateChange } from '../../platform/appState';
import { storedToken, type CommonState } from '../state/common/commonSlice';
import type { BundleStore } from '../state/createBundleStore';

interface Bundle {
  store: BundleStore<{ common: CommonState }>;
  isBusy?(): boolean;
}

const hasEnded = (token: string | undefined): boolean => Boolean(token) && token !== storedToken();

/**
 * The host, or another bundle, may end a login whose pages are open, and tells nobody. So an open root looks whenever
 * somebody may have been elsewhere: the app comes to the front, a root that lay over this one has gone, or a finger
 * touches the screen, for the host's own screens leave no other trace.
 */
export const useEndedLogin = ({ store, isBusy }: Bundle, isOpen: boolean, onEnded: () => void) => {
  const isCovered = useRef(false);
  /** Whose pages another root came over. A root of the same bundle has changed the store's user by now. */
  const tokenBefore = useRef<string>(undefined);
  const tokenNow = (): string | undefined => store.getState().common.user.data.login_auth_token;
  const isOver = (): boolean => hasEnded(tokenBefore.current ?? tokenNow());

  const look = async (): Promise<void> => {
    if (!isOpen || isCovered.current) return;
    if (isOver()) {
      if (isBusy?.()) return;
      // A login that this store has changed itself may not be written yet.
      await store.save();
    }
    const hasLeft = isOver();
    tokenBefore.current = undefined;
    if (hasLeft) onEnded();
  };
  const lookAgain = (): void => void look().catch(() => {});

  const appears = useEffectEvent(lookAgain);
  useEffect(() => onAppStateChange((state) => state === 'active' && appears()), []);

  return {
    look: lookAgain,
    turn: (isOnTop: boolean): void => {
      isCovered.current = !isOnTop;
      if (isOnTop) lookAgain();
      else tokenBefore.current ??= tokenNow();
    },
  };
};
