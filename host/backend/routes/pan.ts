/*
 * Takes the PAN of somebody’s payee and tells how its check stands. There is no timer: the status
 * follows from how long ago the PAN was sent, at the moment of asking. Both routes build the same
 * key from payer and account, which is how the status finds what was sent.
 */
import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

export const choices: ChoiceTable = {
  pan: {
    title: 'The payee’s PAN',
    options: {
      '': 'isn’t asked for',
      asked: 'is asked for (a person’s has P as its fourth letter)',
      open: 'is asked for, and never decided on',
    },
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

/**
 * Goes from REQUIRED through PENDING to a verdict, which comes five seconds after sending unless
 * `isDecided` is false. `ABCPE1234F` is VERIFIED and `ABCCE1234F` FAILED, for its fourth letter.
 */
const statusOf = (sent: Sent | undefined, isDecided: boolean): string => {
  if (!sent) return 'REQUIRED';
  if (!isDecided || Date.now() - sent.at < TAKES) return 'PENDING';
  return /^[A-Z]{3}P[A-Z]\d{4}[A-Z]$/i.test(sent.pan) ? 'VERIFIED' : 'FAILED';
};

/** Checks the PAN of whom somebody pays. */
export const pan = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  // A UPI id goes before the account number. Lower case makes `Ravi@UPI` and `ravi@upi` one payee.
  const keyOf = (payer: string, { accountInformation: { upi, accountNumber, ifscCode } }: Payee): string =>
    [payer, upi || `${accountNumber} ${ifscCode}`].join(' ').toLowerCase();

  return new Hono()
    .basePath('/rentpay/castrel/v1/payee-pan')
    .post('/status', auth, async (c) => {
      const key = keyOf(c.var.person.id, await c.req.json<Payee>());
      const choice = state.choice('pan');
      const panStatus = choice ? statusOf(state.own(createPans).get(key), choice !== 'open') : 'NOT_REQUIRED';
      return c.json({ data: { panStatus } });
    })
    .post('/', auth, async (c) => {
      const { pan: number, ...payee } = await c.req.json<Payee & { pan?: string }>();
      if (!number) return c.json({ statusCode: '4XX', message: 'There is no PAN' });
      // Sending again replaces the PAN and starts the five seconds anew.
      state.own(createPans).set(keyOf(c.var.person.id, payee), { pan: number, at: Date.now() });
      return c.json({ statusCode: '2XX' });
    });
};
