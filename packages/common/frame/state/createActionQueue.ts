import type { Dispatchable } from './epics';

/** Actions that wait until somebody can send them. */
export const createActionQueue = () => {
  const actions: Dispatchable[] = [];
  return Object.freeze({
    actions: actions as readonly Dispatchable[],
    addAction: (action: Dispatchable): void => void actions.push(action),
    clear: (): void => {
      actions.length = 0;
    },
  });
};

export type ActionQueue = ReturnType<typeof createActionQueue>;
