import type { Middleware } from 'redux';
import { hideRootLoader } from './common/userActions';

/** What waits for the loader to go runs once it is gone, when it may dispatch. */
export const callbackAfterLoader: Middleware = () => (next) => (action) => {
  const result = next(action);
  if (hideRootLoader.match(action)) action.payload?.callback?.();
  return result;
};
