import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

export const choices: ChoiceTable = {
  pan: {
    title: 'The payee’s PAN',
    options: { '': 'isn’t asked for', asked: 'is asked for (a person’s has P as its fourth letter)' },
  },
};

interface Payee {
  accountInformation: { upi?: string; accountNumber?: string; ifscCode?: string };
}

interface Sent {
  pan: string;
  at: number;
}

/** By payer and payee. */
const createPans = () => new Map<string, Sent>();

const TAKES = 5000;

const statusOf = (sent: Sent | undefined): string => {
  if (!sent) return 'REQUIRED';
  if (Date.now() - sent.at < TAKES) return 'PENDING';
  return /^[A-Z]{3}P[A-Z]\d{4}[A-Z]$/i.test(sent.pan) ? 'VERIFIED' : 'FAILED';
};

/** Checks the PAN of whom somebody pays. */
export const pan = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  const keyOf = (payer: string, { accountInformation: { upi, accountNumber, ifscCode } }: Payee): string =>
    [payer, upi || `${accountNumber} ${ifscCode}`].join(' ').toLowerCase();

  return new Hono()
    .basePath('/rentpay/castrel/v1/payee-pan')
    .post('/status', auth, async (c) => {
      const key = keyOf(c.var.person.id, await c.req.json<Payee>());
      const isAsked = state.choice('pan') === 'asked';
      return c.json({
        data: { panStatus: isAsked ? statusOf(state.own(createPans).get(key)) : 'NOT_REQUIRED' },
      });
    })
    .post('/', auth, async (c) => {
      const { pan: number, ...payee } = await c.req.json<Payee & { pan?: string }>();
      if (!number) return c.json({ statusCode: '4XX', message: 'There is no PAN' });
      state.own(createPans).set(keyOf(c.var.person.id, payee), { pan: number, at: Date.now() });
      return c.json({ statusCode: '2XX' });
    });
};
