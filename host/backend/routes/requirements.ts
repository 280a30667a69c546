/*
 * Remembers for each person what home they look for and how they want to be called. Both are kept
 * in one record per person, in a map that belongs to the state, so each backend state has its own.
 * The languages are registered before the login check and so are open to everyone; the routes
 * after it need a person.
 */
import { Hono } from 'hono';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

interface Told {
  requirement?: object;
  call?: object;
}

/** The first ones have tiles of their own in the app. */
const LANGUAGES = [
  'English',
  'Hindi',
  'Marathi',
  'Kannada',
  'Tamil',
  'Telugu',
  'Bengali',
  'Gujarati',
  'Malayalam',
  'Punjabi',
].map((displayName, index) => ({ id: index + 1, displayName }));

/** By the person. */
export const createTold = () => new Map<string, Told>();

/** What home each person looks for, and how they want to be called. */
export const requirements = (state: State) => {
  // Someone who has told nothing yet gets an empty record, which is not stored.
  const toldBy = (id: string): Told => state.own(createTold).get(id) ?? {};
  const keep = (id: string, told: Told): void => {
    // Merged over the old record, so saving call preferences keeps the requirement, and the other
    // way round. Within each part the new object replaces the old one whole.
    state.own(createTold).set(id, { ...toldBy(id), ...told });
  };
  return new Hono()
    .basePath('/leads/api/v0/seeker-requirement')
    .get('/languages', (c) => c.json({ data: LANGUAGES }))
    .use(loggedIn(state, 'tavreno-auth-token'))
    .get('/', (c) => c.json({ data: toldBy(c.var.person.id).requirement ?? null }))
    .post('/', async (c) => {
      // Only the city is checked; the rest of the body is kept and sent back as it came.
      const requirement = await c.req.json<{ city_uuid?: string }>();
      if (!requirement.city_uuid) return c.json({ message: 'Choose a city first' }, 400);
      keep(c.var.person.id, { requirement });
      return c.json({ data: requirement });
    })
    .get('/call-preferences', (c) => {
      const { call } = toldBy(c.var.person.id);
      return c.json({ data: call ? [call] : [] });
    })
    .post('/call-preferences', async (c) => {
      const call = await c.req.json<object>();
      keep(c.var.person.id, { call });
      return c.json({ data: [call] });
    });
};
