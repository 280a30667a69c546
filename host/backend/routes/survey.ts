/*
 * Asks a logged-in payer one fixed question with fixed answers, and thanks them for a reply
 * without reading it.
 */
import { Hono } from 'hono';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

/**
 * `value` is JSON written as text inside the JSON answer, so the client has to parse it
 * separately.
 */
const QUESTION = {
  id: 1,
  value: JSON.stringify({
    title: 'Before you go',
    question: 'What did you miss here?',
    message: 'Thank you',
  }),
};

/**
 * The place gives the id, starting at 1, so reordering the list changes what an id means.
 */
const OPTIONS = ['A lower fee', 'My way to pay', 'My kind of payment', 'Nothing, I only looked'];

/** What payers are asked when they leave. */
export const survey = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  return new Hono()
    .basePath('/rentpay/castrel/v1/survey')
    .get('/', auth, (c) =>
      c.json({
        data: {
          question: QUESTION,
          options: OPTIONS.map((option_text, index) => ({ id: index + 1, type: 'select', option_text })),
        },
      }),
    )
    .post('/', auth, (c) => c.json({ message: 'Noted' }));
};
