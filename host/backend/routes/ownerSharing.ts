/*
 * Tells and changes whether an owner’s homes are shown to brokers, for the logged-in person alone;
 * the setting itself is kept by `ownersWhoShare`.
 */
import { Hono } from 'hono';
import { loggedIn } from '../loggedIn';
import { setSharing, sharesHomes } from '../ownersWhoShare';
import type { State } from '../state';

/** Whether brokers see what an owner offers. */
export const ownerSharing = (state: State) => {
  const auth = loggedIn(state, 'login_auth_token');
  return new Hono()
    .basePath('/supply/api/v1/owner-sharing')
    .get('/', auth, (c) => c.json({ data: { show_to_brokers: sharesHomes(state, c.var.person) } }))
    .get('/change', auth, (c) => {
      // Only the text `true` switches it on; a missing value switches it off.
      setSharing(state, c.var.person, c.req.query('show_to_brokers') === 'true');
      return c.json({ data: { message: 'Saved' } });
    });
};
