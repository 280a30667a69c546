/*
 * Listens to the app's state while mounted and, after a return to the foreground, sends the open
 * event with a delay. It renders nothing.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { currentAppState, onAppStateChange } from '@tavreno/common/platform/appState';
import type { SellerState } from '../../shared/state/SellerState';
import { getLastAppOpenEventTime, sendAppOpened } from './appOpenEvents';

/** Who only glances at another app hasn’t opened this one again. */
const GLANCE = 3000;
const SETTLED = 5000;

/** Tells analytics whenever somebody comes back to the app. */
export const AppStateTracker = () => {
  const { getState } = useStore<SellerState>();
  useEffect(() => {
    let state = currentAppState();
    let pending: ReturnType<typeof setTimeout> | undefined;
    const schedule = (prevState: string): void => {
      // The gap runs from the last open event: 2000 ms is too soon, 4000 ms counts. With no event
      // yet it is Infinity and passes. A waiting timer absorbs further returns.
      if (pending || Date.now() - (getLastAppOpenEventTime() ?? -Infinity) <= GLANCE) return;
      pending = setTimeout(() => {
        pending = undefined;
        // Read when the timer fires, so the event carries the onboarding state of that moment.
        sendAppOpened(getState().common.onboarding, { prevState });
      }, SETTLED);
    };
    const stopListening = onAppStateChange((next) => {
      if (next === 'active' && (state === 'inactive' || state === 'background')) schedule(state);
      state = next;
    });
    return () => {
      stopListening();
      clearTimeout(pending);
    };
  }, [getState]);
  return null;
};
