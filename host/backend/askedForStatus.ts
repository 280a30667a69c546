import type { MiddlewareHandler } from 'hono';
import type { State } from './state';

/** For each question how an order stands: a person at the host's page can leave them without an answer. */
export const askedForStatus =
  (state: State): MiddlewareHandler =>
  async (c, next) =>
    state.choice('orderStatus') === 'silent'
      ? c.json({ message: 'The orders can’t be reached' }, 504)
      : next();
