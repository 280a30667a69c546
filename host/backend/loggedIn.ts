import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import { personOf, type State } from './state';

/** The answer to a token that nobody has, or that was signed out. */
export const refuse = (c: Context) => c.json({ unauthorized: true, message: 'Please log in again' }, 401);

/** Lets people in who are logged in. Each service looks for their token in a header of its own. */
export const loggedIn = (state: State, header: string) =>
  createMiddleware<{ Variables: { person: State['people'][number] } }>(async (c, next) => {
    const person = personOf(state, c.req.header(header));
    if (!person) return refuse(c);
    c.set('person', person);
    return next();
  });
