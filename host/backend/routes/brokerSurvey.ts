/*
 * Tells brokers and builders when their package ends and takes their answers to a short survey.
 * The questions are fixed, and the answers are kept in the state by the id of the person. Once
 * they are stored, the status route reports the survey as filled.
 */
import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

export const choices: ChoiceTable = {
  packageEnd: {
    title: 'When a broker’s or builder’s package ends',
    options: { '': 'in 90 days', soon: 'in 30 days' },
  },
};

/**
 * Question ids come back as text here, though QUESTIONS holds them as numbers.
 */
interface Answer {
  question_id?: string;
  option_ids?: unknown[];
  text?: string;
}

const DAY = 86_400_000;

/**
 * Option ids follow from the position: 811 to 814 for the first question, 821 to 824 for the
 * second. Putting a new option in the middle would shift the ids after it.
 */
const QUESTIONS = [
  {
    question_id: 81,
    question: 'What do you like most?',
    options: ['The enquiries', 'The price', 'The app', 'The support'].map((value, index) => ({
      id: 811 + index,
      value,
    })),
  },
  {
    question_id: 82,
    question: 'What should we work on?',
    options: ['More enquiries', 'Better enquiries', 'Cheaper packages', 'Nothing'].map((value, index) => ({
      id: 821 + index,
      value,
    })),
  },
  { question_id: 83, question: 'What else would you like to tell us?', options: [] },
];

const createAnswers = () => new Map<string, Answer[]>();

/** Asks brokers and builders how they like the service, when a package of theirs ends. */
export const brokerSurvey = (state: State) => {
  const auth = loggedIn(state, 'login_auth_token');
  return new Hono()
    .get('/subscriptions/api/v1/active-package-end', auth, (c) => {
      const days = state.choice('packageEnd') === 'soon' ? 30 : 90;
      // Counted from the time of the request, so the end stays equally far away. Without a paid
      // package there is no end_date at all.
      return c.json({ data: c.var.person.isPaid ? { end_date: Date.now() + days * DAY } : {} });
    })
    .get('/feedback/api/v1/broker-survey/status', auth, (c) =>
      c.json({ data: { is_filled: state.own(createAnswers).has(c.var.person.id) } }),
    )
    .get('/feedback/api/v1/broker-survey/questions', auth, (c) => c.json({ data: { questions: QUESTIONS } }))
    .post('/feedback/api/v1/broker-survey/answers', auth, async (c) => {
      const { answers = [] } = await c.req.json<{ answers?: Answer[] }>();
      // Each question with options needs at least one option id, and an empty list doesn't count.
      // Question 83 has no options, so it may be left out.
      const isAnswered = QUESTIONS.filter(({ options }) => options.length > 0).every(({ question_id: id }) =>
        answers.some((answer) => answer.question_id === String(id) && answer.option_ids?.length),
      );
      if (!isAnswered) return c.json({ message: 'A question has no answer' }, 400);
      // Replaces what the same person sent before.
      state.own(createAnswers).set(c.var.person.id, answers);
      return c.json({ message: 'Noted' });
    });
};
