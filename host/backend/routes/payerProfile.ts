/*
 * Lists the avatars and changes a logged-in payer’s name, avatar or both; the name is set directly
 * on the person.
 */
import { Hono } from 'hono';
import { avatars, chooseAvatar } from '../avatars';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

/** What payers are called, and how they look. */
export const payerProfile = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  return new Hono()
    .basePath('/rentpay/castrel/v1')
    .get('/avatars', (c) => c.json({ data: avatars(c) }))
    .put('/payer', auth, async (c) => {
      const { name, avatar } = await c.req.json<{ name?: string; avatar?: string }>();
      const { person } = c.var;
      // A missing name is fine and leaves the old one, but an empty or blank one is refused before
      // anything changes, the avatar included.
      if (name !== undefined && !name.trim()) return c.json({ message: 'A name is missing' }, 400);
      if (name) person.name = name.trim();
      if (avatar) chooseAvatar(state, person, avatar);
      return c.json({ data: { name: person.name, avatar } });
    });
};
