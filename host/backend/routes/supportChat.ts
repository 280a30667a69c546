/*
 * Gives a logged-in person the token for the support chat. It is made from their id, so it stays
 * the same on each call; the choice `refused` turns everybody away even with a valid login.
 */
import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { loggedIn, refuse } from '../loggedIn';
import type { State } from '../state';

export const choices: ChoiceTable = {
  chatToken: { title: 'The support chat', options: { '': 'lets people in', refused: 'lets nobody in' } },
};

/** The door to the support chat, whose pages are an SDK's. */
export const supportChat = (state: State) =>
  new Hono().post('/rentpay/castrel/v1/support-chat/token', loggedIn(state, 'tavreno-auth-token'), (c) =>
    state.choice('chatToken') === 'refused'
      ? refuse(c)
      : c.json({ data: { accessToken: { token: `chat-${c.var.person.id}` } } }),
  );
