import type { Middleware } from 'redux';
import type { FluxAction } from './action';

/** What waits for the loader to go runs once it is gone, when it may dispatch. */
export const callbackAfterLoader: Middleware = () => (next) => (received) => {
  const result = next(received);
  const { type, payload } = received as FluxAction<{ callback?: unknown }>;
  if (type === 'HIDE_LOADER' && typeof payload?.callback === 'function') payload.callback();
  return result;
};
