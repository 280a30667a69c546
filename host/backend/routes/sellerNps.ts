/*
 * Asks an owner once how they like the app, through three routes that need a login. The status
 * tells whether to ask, the questions come one at a time, and an accepted answer puts the person's
 * id into a set, after which the status says no. Only the fact that somebody answered is kept, not
 * the rating.
 */
import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

export const choices: ChoiceTable = {
  sellerNps: {
    title: 'How an owner likes the app',
    options: { '': 'isn’t asked', asked: 'is asked' },
  },
};

const createAnswered = () => new Set<string>();

/**
 * Both the options on show and the measure for ratings: an answer must match one of these ids, 1
 * to 10.
 */
const POINTS = Array.from({ length: 10 }, (_, index) => ({ id: index + 1, value: String(index + 1) }));

const RATING = {
  question: {
    question_id: 71,
    question: 'Would you recommend Tavreno to other owners?',
    subtext: 'Your answer takes ten seconds, and helps us get better.',
  },
  options: POINTS,
};

const FEEDBACK = {
  question: { question_id: 72, question: 'What is the reason?', subtext: '' },
  options: [
    { id: 721, value: 'The enquiries' },
    { id: 722, value: 'The price' },
    { id: 723, value: 'Something else' },
  ],
};

/** Asks owners for a rating, once. */
export const sellerNps = (state: State) => {
  const auth = loggedIn(state, 'login_auth_token');
  return new Hono()
    .basePath('/feedback/api/v1/seller-nps')
    .get('/status', auth, (c) => {
      const person = c.get('person');
      const isAsked = state.choice('sellerNps') === 'asked' && person.role === 'owner';
      return c.json({ data: { is_eligible: isAsked && !state.own(createAnswered).has(person.id) } });
    })
    .get('/questions', auth, (c) =>
      c.json({ data: { question_list: [c.req.query('option_present') === 'true' ? FEEDBACK : RATING] } }),
    )
    .post('/answers', auth, async (c) => {
      const { nps_data: rated, options = [] } = await c.req.json<{
        nps_data?: { rating?: number };
        options?: unknown[];
      }>();
      // The comparison is strict, so the text `7` is refused like a missing rating. Exactly one
      // option has to come with it.
      if (!POINTS.some(({ id }) => id === rated?.rating) || options.length !== 1)
        return c.json({ message: 'This is no answer' }, 400);
      state.own(createAnswered).add(c.get('person').id);
      return c.json({ message: 'Noted' });
    });
};
