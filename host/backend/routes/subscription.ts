/*
 * Tells a logged-in person about their fee subscription, gives anybody its questions and terms,
 * and takes orders for it. An order joins the parts from `orderAlone` with the wallet that the
 * checkout also uses, so one answer holds what the client needs to start paying.
 */
import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { orderAlone, subscriptionOf } from '../data/subscriptions';
import { SUBSCRIPTION_FAQS, SUBSCRIPTION_TERMS } from '../data/subscriptionTexts';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';
import { walletOf } from './checkout';

export const choices: ChoiceTable = {
  subscription: {
    title: 'The fee subscription',
    options: { '': 'is sold', closed: 'can’t be ordered' },
  },
};

/** The subscription that lowers the fees of paying rent. Its saved cards are those of the rent. */
export const subscription = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  return new Hono()
    .basePath('/rentpay/castrel/v1/subscription')
    .get('/', auth, (c) => c.json({ data: subscriptionOf(state, c.var.person) }))
    .get('/faqs', (c) => c.json({ data: SUBSCRIPTION_FAQS }))
    .get('/terms', (c) => c.json({ data: SUBSCRIPTION_TERMS }))
    .post('/orders', auth, (c) => {
      // Asked before `orderAlone`, so that a closed sale leaves no order behind. The reading
      // routes go on working.
      if (state.choice('subscription') === 'closed') return c.json({ message: 'Not now' }, 503);
      const { person } = c.var;
      const { parts, gatewayOrderId } = orderAlone(state, person);
      // Each part has its own amount, but all share one gateway order. The wallet's fields stand
      // beside `responseDtos`, not inside it.
      return c.json({
        data: {
          responseDtos: parts.map(({ entityId, entityType, amount }) => ({
            entityId,
            entityType,
            initiatePaymentResponse: {
              amount,
              apiKeyId: 'stand_in_key',
              orderId: gatewayOrderId,
              payerDetail: { phone: person.phone, email: person.email },
            },
          })),
          ...walletOf(c, state, person),
        },
      });
    });
};
