/*
 * Hands out the finder’s questions, and turns an owner’s answers into one package. `packageFor`
 * picks by the first answer alone, but insists on the others that are always asked; the route adds
 * that the listing must be the owner’s own.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { finderQuestions } from '../data/finderQuestions';
import { ownerPrices } from '../data/sellerPackages';
import { forSellers } from '../sellerLeads';
import { listingsOf } from '../sellerListings';
import type { State } from '../state';

export const choices: ChoiceTable = {
  recommendation: {
    title: 'The package that suits an owner',
    options: { '': 'is found at once', late: 'is found late', none: 'isn’t found' },
  },
};

const LATE = 2000;

/** By the first answer: whoever is in a hurry needs the most help. */
const SUITS = ['ASSISTED', 'PREMIUM_PLUS', 'PREMIUM'] as const;

interface Answers {
  listingId?: number | string;
  service?: string;
  answers?: readonly { questionId?: number; optionId?: number }[];
}

/** The package for these answers. Nothing while one is missing. */
const packageFor = ({ service, answers = [] }: Answers) => {
  const questions = finderQuestions();
  const isRent = service === 'RENT';
  // Selling has questions 1 to 8 and renting 9 to 16. Within each eight, the second and third are
  // skipped because they may stay unanswered, and five remain in `always`, so the order of
  // `finderQuestions` matters.
  const [first, , , ...always] = questions.slice(isRent ? 8 : 0, isRent ? 16 : 8);
  // The position of the chosen option, not its id; -1 where the question has no valid answer.
  const answerTo = (question: typeof first) =>
    question?.optionList.findIndex(({ id }) =>
      answers.some((one) => one.questionId === question.id && one.optionId === id),
    ) ?? -1;
  // The second option gives position 1 and so `PREMIUM_PLUS`; -1 or a position past 2 gives
  // `undefined`.
  const key = SUITS[answerTo(first)];
  if (!key || always.some((question) => answerTo(question) < 0)) return undefined;
  return ownerPrices().results[isRent ? 'RENT' : 'SELL'][key];
};

/** An owner answers a few questions, and gets one package recommended. */
export const packageFinder = (state: State) =>
  new Hono()
    .basePath('/subscriptions/api/v1/package-finder')
    .use(forSellers(state))
    .get('/questions', (c) => c.json({ data: { questions: finderQuestions() } }))
    .post('/recommendation', async (c) => {
      const sent = await c.req.json<Answers>();
      const isOwn = listingsOf(state, c.var.person).some(({ id }) => String(id) === String(sent.listingId));
      const found = packageFor(sent);
      if (!isOwn || !found) return c.json({ message: 'An answer is missing' }, 400);
      const choice = state.choice('recommendation');
      if (choice === 'late') await wait(LATE);
      return c.json({ data: choice === 'none' ? {} : { packageId: found.packageId } });
    });
