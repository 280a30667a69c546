/*
 * Keeps a set of saved home ids per person and kind in a map owned by `state`, and answers
 * requests to read and change it. Both routes reach the sets through `listsOf`, which creates them
 * on first use. Reading goes by the uuid in the query, while changing goes by the login token.
 */
import { Hono } from 'hono';
import { PEOPLE } from '../data/people';
import { refuse } from '../loggedIn';
import { personOf, type State } from '../state';

const KINDS = ['rent', 'resale', 'project', 'project_listing'] as const;
type Ids = Partial<Record<(typeof KINDS)[number], (string | number)[]>>;

const createShortlists = () => new Map<string, Map<string, Set<string>>>();

/** The homes that people have saved. Whoever was there before begins with some of their city. */
export const shortlist = (state: State) => {
  const listsOf = (uuid: string): Map<string, Set<string>> => {
    const all = state.own(createShortlists);
    // Whoever isn't in `PEOPLE` has no city here and begins with empty sets.
    const person = PEOPLE.find((someone) => someone.uuid === uuid);
    const saved = (kind: string): string[] =>
      state.homes
        .filter((home) => home.offer === kind && home.city === person?.city)
        .slice(0, 2)
        .map(({ id }) => id);
    // The starting homes, two per kind at most, are picked only when there are no lists yet, so a
    // removed one doesn't come back.
    const lists = all.get(uuid) ?? new Map(KINDS.map((kind) => [kind, new Set(saved(kind))]));
    all.set(uuid, lists);
    return lists;
  };

  return new Hono()
    .basePath('/login/api/v1')
    .get('/user-favourites', (c) => {
      const lists = listsOf(c.req.query('uuid') ?? '');
      // Sets and maps would turn into empty objects in JSON, hence the arrays.
      return c.json({ data: Object.fromEntries([...lists].map(([kind, ids]) => [kind, [...ids]])) });
    })
    .post('/user-favourites', async (c) => {
      const person = personOf(state, c.req.header('login_auth_token'));
      if (!person) return refuse(c);
      const { data = {}, removed = {} } = await c.req.json<{ data?: Ids; removed?: Ids }>();
      // Going through the person's own kinds ignores unknown ones in the body. Removal comes
      // second, so an id in both lists ends up removed.
      for (const [kind, ids] of listsOf(person.uuid)) {
        // Ids may come as numbers or text; as text, 12 and "12" are one entry.
        for (const id of data[kind as keyof Ids] ?? []) ids.add(String(id));
        for (const id of removed[kind as keyof Ids] ?? []) ids.delete(String(id));
      }
      return c.json({ message: 'Your shortlist is saved' });
    });
};
