import { Hono } from 'hono';
import { rentDesk } from '../data/rentPayments';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

const MOST = 100;

/** Each payment of rent earns a card with cashback. */
export const rewardCards = (state: State) =>
  new Hono()
    .basePath('/rentpay/castrel')
    .get('/v1/scratch-cards/:orderId', loggedIn(state, 'tavreno-auth-token'), (c) => {
      const orderId = Number(c.req.param('orderId'));
      const payment = rentDesk(state).payments.find(
        ({ payer, parts, paidAt }) =>
          paidAt && payer === c.var.person.id && parts.some(({ entityId }) => entityId === orderId),
      );
      if (!payment) return c.json({ data: null });
      const amount = Math.min(MOST, Math.max(2, Math.round(payment.amount / 500)));
      return c.json({
        data: { orderId, status: 'UNCLAIMED', amount, valid: true, createdAt: payment.paidAt },
      });
    });
