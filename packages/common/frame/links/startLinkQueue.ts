import type { Store } from 'redux';
import { getNavigationRef, type ModuleKey } from '../navigation/navigationRefs';
import { createActionQueue, type ActionQueue } from '../state/createActionQueue';
import type { Dispatch, Dispatchable } from '../state/epics';

const PERIOD = 200;

interface LinkQueueOptions<State> {
  /** Whose links they are. */
  module: ModuleKey;
  /** What opens a link. */
  open: (link: string) => Dispatchable<State>;
  /** Something may have to end before, a payment say. It is asked until it agrees, and then the link opens. */
  mayOpen?: () => boolean;
  /** Where the link lies meanwhile. */
  pending?: ActionQueue;
}

export interface LinkQueue {
  add: (link: string) => void;
  stop: () => void;
}

/** Links wait here until they can be opened. The newest takes the place of the one before. */
export const startLinkQueue = <State>(
  { dispatch }: Pick<Store<State>, 'dispatch'>,
  { module, open, mayOpen = () => true, pending = createActionQueue() }: LinkQueueOptions<State>,
): LinkQueue => {
  const navigator = () => getNavigationRef(module).current;
  let timer: ReturnType<typeof setInterval> | undefined;
  let stopFollowing: (() => void) | undefined;

  const stopWaiting = (): void => {
    clearInterval(timer);
    timer = undefined;
    stopFollowing?.();
    stopFollowing = undefined;
  };

  const tryToOpen = (): void => {
    if (!navigator()?.isReady() || !mayOpen()) {
      timer ??= setInterval(tryToOpen, PERIOD);
      // Who goes back meanwhile is faster than the timer.
      stopFollowing ??= navigator()?.addListener('state', tryToOpen);
      return;
    }
    stopWaiting();
    const [action] = pending.actions;
    pending.clear();
    if (action) (dispatch as unknown as Dispatch)(action);
  };

  return {
    add: (link) => {
      pending.clear();
      pending.addAction(open(link) as Dispatchable);
      tryToOpen();
    },
    stop: () => {
      stopWaiting();
      pending.clear();
    },
  };
};
