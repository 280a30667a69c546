import { Hono } from 'hono';
import { loggedIn, refuse } from '../loggedIn';
import { profileAnswer } from '../profiles';
import { personOf, type State } from '../state';

export const accounts = (state: State) =>
  new Hono()
    .basePath('/login/api/v1')
    .get('/user-details', loggedIn(state, 'login_auth_token'), (c) =>
      c.json(profileAnswer(state, c.var.person)),
    )
    .post('/sign-out', async (c) => {
      const { login_auth_token: token } = await c.req.json<{ login_auth_token?: string }>();
      if (!token || !personOf(state, token)) return refuse(c);
      state.endedTokens.add(token);
      return c.json({ message: 'Successfully signed out' });
    });
