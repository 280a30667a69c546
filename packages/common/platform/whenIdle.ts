interface IdleCallbacks {
  requestIdleCallback?(task: () => void, options: { timeout: number }): unknown;
}

/** About as long as an animation takes: a phone that is busy for longer isn't waited for. In milliseconds. */
const PATIENCE = 500;

/** Runs a task once the phone has a quiet moment, so that it makes no animation stutter. Tasks keep their order. */
export const whenIdle = (task: () => void): void => {
  const { requestIdleCallback } = globalThis as IdleCallbacks;
  if (requestIdleCallback) requestIdleCallback(() => task(), { timeout: PATIENCE });
  else setTimeout(task, 0);
};
