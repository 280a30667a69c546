/*
 * Decides whether a rent payment needs a document first, and remembers which payers have sent one
 * for which payee. Both routes open the same sealed payment and build the same key from it, so an
 * upload through the second makes the next check of that payer and payee answer that none is
 * required. Only the key goes into state, not the file.
 */
import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { loggedIn } from '../loggedIn';
import { openSealedBody, type SealedBody } from '../openSealedBody';
import type { State } from '../state';

export const choices: ChoiceTable = {
  document: {
    title: 'A document for the payment',
    options: { '': 'is needed above ₹2,00,000', needed: 'is needed for each new payee' },
  },
  gateway: {
    title: 'Card payments',
    options: { '': 'go through Razorpay', cashfree: 'go through Cashfree' },
  },
};

interface Payment {
  landlordInformation: { upi?: string; accountNumber?: string; ifscCode?: string };
  rentInformation: { amount: number | string };
}

const MOST_WITHOUT = 200_000;
const LARGEST = 2 * 1024 * 1024;

/** Payers, with the payee for whom they have sent a document. */
const createSent = () => new Set<string>();

/** Says whether a payment waits for a document, and who will take the payment. */
export const documents = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  // A UPI id identifies the payee if there is one, otherwise the account number with its IFSC
  // code. Lower case makes differently typed spellings meet in one key.
  const keyOf = (payer: string, { landlordInformation: { upi, accountNumber, ifscCode } }: Payment): string =>
    [payer, upi || `${accountNumber} ${ifscCode}`].join(' ').toLowerCase();

  return new Hono()
    .basePath('/rentpay/castrel/v1/documents')
    .post('/check', auth, async (c) => {
      const payment = openSealedBody<Payment>(await c.req.json<SealedBody>());
      // Commas must go before the conversion: "2,50,000" becomes 250000, while Number would turn
      // the typed form into NaN, which is not above the limit. Exactly 200000 needs no document.
      const amount = Number(String(payment.rentInformation.amount).replaceAll(',', ''));
      const isNeeded = state.choice('document') === 'needed' || amount > MOST_WITHOUT;
      return c.json({
        data: {
          uploadRequired: isNeeded && !state.own(createSent).has(keyOf(c.var.person.id, payment)),
          paymentGateway: state.choice('gateway') === 'cashfree' ? 'CASHFREE_SPLIT' : 'RAZORPAY',
        },
      });
    })
    .post('/', auth, async (c) => {
      const { request, document } = await c.req.parseBody();
      // A refusal is told by statusCode in the body, with an ordinary HTTP success, so callers
      // must read the body.
      if (typeof request !== 'string' || !(document instanceof File) || document.size > LARGEST)
        return c.json({ statusCode: '4XX', message: 'We can’t read this file. Please send another one.' });
      const payment = openSealedBody<Payment>(JSON.parse(request) as SealedBody);
      state.own(createSent).add(keyOf(c.var.person.id, payment));
      return c.json({ statusCode: '2XX' });
    });
};
