/*
 * Asks owners two questions and keeps their answers by profile. A list of answers is kept only
 * when the profile belongs to somebody and `isAnswered` finds it complete; `/given` then returns
 * it as it was sent, or an empty list for a profile without one.
 */
import { Hono } from 'hono';
import type { State } from '../state';

const QUESTIONS = [
  {
    id: 11,
    text: 'How soon do you want to sell or let?',
    options: [
      { id: 111, text: 'This month' },
      { id: 112, text: 'Within three months' },
      { id: 113, text: 'Later' },
    ],
  },
  {
    id: 12,
    text: 'How many homes do you own?',
    options: [
      { id: 121, text: 'One' },
      { id: 122, text: 'Two or three' },
      { id: 123, text: 'More' },
    ],
  },
];

interface Answers {
  profile_uuid?: string;
  question_list?: { question?: { id?: number }; options?: { id?: number }[] }[];
}

const createAnswers = () => new Map<string, Answers['question_list']>();

/**
 * Each question needs an entry with exactly one option, and that option must be its own: 112
 * answers question 11, 121 doesn’t. Order doesn’t matter, and entries for other questions are
 * ignored.
 */
const isAnswered = ({ question_list: list = [] }: Answers): boolean =>
  QUESTIONS.every(({ id, options }) =>
    list.some(
      ({ question, options: chosen = [] }) =>
        question?.id === id && chosen.length === 1 && options.some((option) => option.id === chosen[0]?.id),
    ),
  );

/** What owners are asked of themselves, once. */
export const ownerQuestions = (state: State) =>
  new Hono()
    .basePath('/feedback/api/v1/forms')
    .get('/owner_data_profiling/given', (c) =>
      c.json({
        message: { feedback_given: state.own(createAnswers).get(c.req.query('profile_uuid') ?? '') ?? [] },
      }),
    )
    .get('/owner_data_profiling/questions', (c) => c.json({ message: QUESTIONS }))
    .post('/answers', async (c) => {
      const told = await c.req.json<Answers>();
      const isKnown = state.people.some(({ uuid }) => uuid === told.profile_uuid);
      if (!isKnown || !isAnswered(told)) return c.json({ message: 'An answer is missing' }, 400);
      // A later list replaces an earlier one as a whole.
      state.own(createAnswers).set(told.profile_uuid ?? '', told.question_list);
      return c.json({ message: 'Thank you' });
    });
