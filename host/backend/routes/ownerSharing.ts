import { Hono } from 'hono';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

const createSharing = () => new Set<string>();

/** Whether brokers see what an owner offers. */
export const ownerSharing = (state: State) => {
  const auth = loggedIn(state, 'login_auth_token');
  return new Hono()
    .basePath('/supply/api/v1/owner-sharing')
    .get('/', auth, (c) =>
      c.json({ data: { show_to_brokers: state.own(createSharing).has(c.var.person.id) } }),
    )
    .get('/change', auth, (c) => {
      const sharing = state.own(createSharing);
      if (c.req.query('show_to_brokers') === 'true') sharing.add(c.var.person.id);
      else sharing.delete(c.var.person.id);
      return c.json({ data: { message: 'Saved' } });
    });
};
