/*
 * Shows the cards that a person has earned by paying rent, and lets them claim one. The closed
 * cards come from cardsOf, while the coin card is worked out from the payment at each request.
 * Lists are cut into pages by the query, with a total beside them. The fixed scratch-card paths
 * are registered before the one with :orderId, which would otherwise match them as well.
 */
import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import { cardsOf, claimCard, singleCard, totalCashbackOf } from '../data/rewardCards';
import { rentDesk } from '../data/rentPayments';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

/**
 * These keys are not compared with anything in the routes below.
 */
export const choices: ChoiceTable = {
  giftCard: {
    title: 'A payment’s closed card',
    options: { '': 'Holds cashback', miss: 'Holds nothing', jackpot: 'Holds the jackpot' },
  },
};

const MOST = 100;

/**
 * With start=20 and rows=10 this gives rows 20 to 29, counted from zero. A start past the end
 * gives an empty page, and without a query it is the first ten.
 */
const pageOf = <Row>(c: Context, rows: readonly Row[]): readonly Row[] => {
  const start = Number(c.req.query('start') ?? 0);
  return rows.slice(start, start + Number(c.req.query('rows') ?? 10));
};

/** Each payment of rent earns two cards: one with coins, and a closed one. */
export const rewardCards = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  const coinCard = (payer: string, orderId: number) => {
    // The order has to be part of a payment that is paid and made by this very person, so an order
    // of someone else gives null.
    const payment = rentDesk(state).payments.find(
      ({ payer: one, parts, paidAt }) =>
        paidAt && one === payer && parts.some(({ entityId }) => entityId === orderId),
    );
    if (!payment) return null;
    // One coin for each 500 paid, rounded, but at least 2 and at most 100: 18,000 gives 36, 600
    // gives 2 instead of 1, and 80,000 gives 100 instead of 160.
    const amount = Math.min(MOST, Math.max(2, Math.round(payment.amount / 500)));
    return { orderId, status: 'CLAIMED', amount, valid: true, createdAt: payment.paidAt };
  };
  return new Hono()
    .basePath('/rentpay/castrel')
    .get('/v1/scratch-cards/late-claimed', auth, (c) => {
      const late = cardsOf(state, c.var.person).filter(({ rewardStatus }) => rewardStatus === 'EXPIRED');
      const rewards = late.map((card) => ({ reward: { ...card, claimedAfterExpiration: true } }));
      // The total counts all late cards before the cut, so the app can tell whether more pages
      // follow.
      return c.json({ data: pageOf(c, rewards), totalCount: late.length });
    })
    .get('/v1/scratch-cards/expired-amount', auth, (c) => {
      const late = cardsOf(state, c.var.person).filter(({ rewardStatus }) => rewardStatus === 'EXPIRED');
      return c.json({ data: { amount: late.reduce((sum, { discount }) => sum + discount, 0) } });
    })
    .get('/v1/scratch-cards', auth, (c) => {
      const cards = cardsOf(state, c.var.person);
      return c.json({ data: pageOf(c, cards), totalCount: cards.length });
    })
    .on(['GET', 'POST'], '/v1/scratch-cards/:orderId', auth, (c) =>
      c.json({ data: coinCard(c.var.person.id, Number(c.req.param('orderId'))) }),
    )

    .get('/v1/coupon-cards', auth, (c) => {
      const cards = cardsOf(state, c.var.person);
      return c.json({ data: { data: pageOf(c, cards), totalCount: cards.length } });
    })
    .get('/v1/coupon-cards/of-order/:orderId', auth, (c) => {
      // An id that is no number becomes NaN, which equals nothing, so the answer is null rather
      // than an error.
      const card = cardsOf(state, c.var.person).find(
        ({ entityId }) => entityId === Number(c.req.param('orderId')),
      );
      return c.json({ data: card ? singleCard(card) : null });
    })
    .post('/v1/coupon-cards/:couponId/claim', auth, (c) => {
      // A function, because the card is looked up twice: once to claim it, and again afterwards so
      // that the answer shows the card as cardsOf tells it after the claim. If it is no longer
      // found, the first one is answered.
      const find = () =>
        cardsOf(state, c.var.person).find(({ couponId }) => couponId === Number(c.req.param('couponId')));
      const card = find();
      if (!card) return c.json({ message: 'There is no such card' }, 404);
      claimCard(state, card);
      return c.json({ data: singleCard(find() ?? card) });
    })
    .get('/v1/coupons/total', auth, (c) =>
      c.json({ data: { totalCashback: totalCashbackOf(state, c.var.person) } }),
    );
};
