import type { Dispatchable } from '@tavreno/common/frame/state/epics';

const actions: Dispatchable[] = [];

/** Actions that wait until somebody can send them. */
export const PendingActionQueue = Object.freeze({
  actions: actions as readonly Dispatchable[],
  addAction: (action: Dispatchable): void => void actions.push(action),
  clear: (): void => {
    actions.length = 0;
  },
});
