import { useEffect, useEffectEvent, useRef } from 'react';
import { onAppStateChange } from '../../platform/appState';
import { loginOf, storedLogin, type CommonState, type Login } from '../state/common/commonSlice';
import type { BundleStore } from '../state/createBundleStore';

interface Bundle {
  store: BundleStore<{ common: CommonState }>;
  isBusy?(): boolean;
}

interface Changes {
  /** Whose pages are open has left. Somebody else may be there. */
  onEnded(): void;
  /** A guest has logged in. */
  onBegun(): void | Promise<void>;
  /** Whose pages are open has logged in again. */
  onRenewed(): void | Promise<void>;
}

/**
 * The host, or another bundle, may end or begin a login while pages are open, and tells nobody. So an open root looks
 * whenever somebody may have been elsewhere: the app comes to the front, a root that lay over this one has gone, or a
 * finger touches the screen, for the host's own screens leave no other trace.
 */
export const useLoginElsewhere = (
  { store, isBusy }: Bundle,
  isOpen: boolean,
  { onEnded, onBegun, onRenewed }: Changes,
) => {
  const isCovered = useRef(false);
  /** A touch is told twice, and what it finds takes a moment to settle. */
  const isLooking = useRef(false);
  /** Whose pages another root came over. A root of the same bundle has changed the store's user by now. */
  const before = useRef<Login>(undefined);
  /** Who was there when it last looked: what they have typed is still open, although their login has ended since. */
  const seen = useRef<Login>(undefined);
  const lastKnown = (): Login => before.current ?? loginOf(store.getState().common.user);
  const hasChanged = (): boolean => lastKnown().token !== storedLogin().token;

  const look = async (): Promise<void> => {
    if (!isOpen || isCovered.current) return;
    if (hasChanged()) {
      if (isBusy?.()) return;
      // A login that this store has changed itself may not be written yet.
      await store.save();
    }
    const isElsewhere = hasChanged();
    const last = lastKnown().token ? lastKnown() : seen.current;
    const next = storedLogin();
    const isSamePerson = next.person !== '' && next.person === last?.person;
    before.current = undefined;
    seen.current = next;
    if (!isElsewhere) return;
    if (!last?.token) await onBegun();
    else if (next.token && isSamePerson) await onRenewed();
    else onEnded();
  };
  const lookAgain = (): void => {
    if (isLooking.current) return;
    isLooking.current = true;
    void look()
      .catch(() => {})
      .finally(() => {
        isLooking.current = false;
      });
  };

  const appears = useEffectEvent(lookAgain);
  useEffect(() => onAppStateChange((state) => state === 'active' && appears()), []);

  return {
    look: lookAgain,
    turn: (isOnTop: boolean): void => {
      isCovered.current = !isOnTop;
      if (isOnTop) lookAgain();
      else before.current ??= lastKnown();
    },
  };
};
