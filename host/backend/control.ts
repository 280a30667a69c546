/*
 * Offers the calls by which a person at the host's page steers the back end: order trouble, make
 * choices, reset, and log in as somebody. They only write to the state; the other routes and the
 * trouble middleware read it from there. createBackend mounts these calls before that middleware,
 * so ordered trouble can't block the call that ends it.
 */
import { Hono } from 'hono';
import type { ChoiceTable } from '../choice';
import { nativeRecord } from './profiles';
import { newToken, TROUBLES, type State, type Trouble } from './state';

/** For whoever tries the app out: what no service of the real back end offers. */
export const control = (state: State, choices: ChoiceTable) =>
  new Hono()
    .get('/', (c) => c.json({ troubles: Object.fromEntries(state.troubles) }))
    .post('/', async (c) => {
      // A missing path becomes the empty string, which every request path contains, so the trouble
      // holds for all.
      const { path = '', trouble } = await c.req.json<{ path?: string; trouble?: Trouble | 'none' }>();
      if (trouble === 'none') state.troubles.delete(path);
      else if (trouble && TROUBLES.includes(trouble)) state.troubles.set(path, trouble);
      else return c.json({ message: `"trouble" is one of none, ${TROUBLES.join(', ')}` }, 400);
      return c.json({ troubles: Object.fromEntries(state.troubles) });
    })
    .get('/choices', (c) => c.json(choices))
    .post('/choices', async (c) => {
      const { name = '', value = '' } = await c.req.json<{ name?: string; value?: string }>();
      // An unknown name has no options, so any value for it is refused, even an empty one.
      const options = Object.keys(choices[name]?.options ?? {});
      if (!options.includes(value)) {
        const known = options.length ? `one of ${options.join(', ')}` : 'nothing that anybody decides';
        return c.json({ message: `"${name}" is ${known}` }, 400);
      }
      state.chosen.set(name, value);
      return c.json({ [name]: value });
    })
    .post('/reset', (c) => {
      state.reset();
      return c.json({ message: 'Everything is as it was at the start' });
    })
    .get('/people', (c) => c.json(state.people.map(({ id, name, role, city }) => ({ id, name, role, city }))))
    .post('/people/:id/login', (c) => {
      const person = state.people.find(({ id }) => id === c.req.param('id'));
      if (!person) return c.json({ message: `Nobody is called "${c.req.param('id')}"` }, 404);
      return c.json(nativeRecord(state, person, newToken(person)));
    });
