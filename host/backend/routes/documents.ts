import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

export const choices: ChoiceTable = {
  document: { title: 'A document for the payment', options: { '': 'isn’t needed', needed: 'is needed' } },
  gateway: {
    title: 'Card payments',
    options: { '': 'go through Razorpay', cashfree: 'go through Cashfree' },
  },
};

/** Says whether a payment waits for a document, and who will take it. */
export const documents = (state: State) =>
  new Hono().post('/rentpay/castrel/v1/documents/check', loggedIn(state, 'tavreno-auth-token'), (c) =>
    c.json({
      data: {
        uploadRequired: state.choice('document') === 'needed',
        paymentGateway: state.choice('gateway') === 'cashfree' ? 'CASHFREE_SPLIT' : 'RAZORPAY',
      },
    }),
  );
