/*
 * Lists and claims coupons of other companies and shows the rewards that a payer has opened. All
 * three routes need a login and leave the records to unclaimedCouponsOf, claimCoupon and cardsOf.
 */
import { Hono } from 'hono';
import { addressOf } from '../addressOf';
import { claimCoupon, unclaimedCouponsOf } from '../data/brandCoupons';
import { cardsOf } from '../data/rewardCards';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

/** Coupons of other companies, and all that a payer has earned so far. */
export const brandCoupons = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  return new Hono()
    .basePath('/rentpay/castrel')
    .post('/v1/brand-coupons/unclaimed', auth, (c) =>
      c.json({
        data: unclaimedCouponsOf(state, c.var.person, (badge) =>
          addressOf(c, `pictures/banks/${badge}.webp`),
        ),
      }),
    )
    .post('/v1/brand-coupons/claim', auth, async (c) => {
      const [coupon] = await c.req.json<{ offerId?: number; offers?: { id?: number }[] }[]>();
      // The body is a list of which only the first entry counts. Its id is offerId or else that of
      // its first offer; an empty list hands on undefined.
      const answer = claimCoupon(state, c.var.person, coupon?.offerId ?? coupon?.offers?.[0]?.id);
      return answer ? c.json({ data: answer }) : c.json({ message: 'This offer is over' }, 400);
    })
    .get('/v1/rewards/history', auth, (c) => {
      // Cards still unclaimed or expired are left out, and so is a discount below 2: a card with 1
      // is dropped, one with 2 stays.
      const opened = cardsOf(state, c.var.person).filter(
        ({ rewardStatus, discount }) => !['UNCLAIMED', 'EXPIRED'].includes(rewardStatus) && discount >= 2,
      );
      return c.json({
        data: opened.map((card) => ({ reward: { ...card, rewardType: 'CASHBACK', amount: card.discount } })),
      });
    });
};
