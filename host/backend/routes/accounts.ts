import { Hono } from 'hono';
import { profileAnswer } from '../profiles';
import { personOf, type State } from '../state';

const UNKNOWN_TOKEN = { unauthorized: true, message: 'Please log in again' };

export const accounts = (state: State) =>
  new Hono()
    .get('/login/api/v1/user-details', (c) => {
      const person = personOf(state, c.req.header('login_auth_token'));
      return person ? c.json(profileAnswer(state, person)) : c.json(UNKNOWN_TOKEN, 401);
    })
    .post('/login/api/v1/sign-out', async (c) => {
      const { login_auth_token: token } = await c.req.json<{ login_auth_token?: string }>();
      if (!token || !personOf(state, token)) return c.json(UNKNOWN_TOKEN, 401);
      state.endedTokens.add(token);
      return c.json({ message: 'Successfully signed out' });
    });
