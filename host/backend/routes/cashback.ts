/*
 * Answers the app about the cashback, coupons and rent offers that stand beside a rent payment.
 * Each route with auth takes its person from c.var.person, which loggedIn provides, asks the data
 * modules for that person's rows, and then pages or sums them here. Nothing is kept in these
 * routes; what lasts is behind state. Turning the wallet into coupons is left to turnWallet, and a
 * falsy result becomes an empty object instead of an error. The offers are the one route without
 * auth.
 */
import { Hono, type Context } from 'hono';
import { addressOf } from '../addressOf';
import { cashbackHistoryOf, couponsOf } from '../data/coupons';
import { rentOffers } from '../data/rentOffers';
import { turnWallet, walletBalanceOf, walletHistoryOf } from '../data/wallet';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

const DAY = 24 * 60 * 60 * 1000;
/**
 * A string, because it is compared with a path parameter, which is text.
 */
const PAY_RENT = '1';

const sum = (amounts: readonly number[]): number => amounts.reduce((total, amount) => total + amount, 0);

/**
 * Cuts one page by the start and rows of the query, 0 and 10 when they are absent. Of 25 rows,
 * start=10 gives rows 10 to 19 and moreRecords true, as 20 < 25; start=20 gives the last five and
 * false.
 */
const pageOf = <Row>(c: Context, rows: readonly Row[]) => {
  const start = Number(c.req.query('start') ?? 0);
  const end = start + Number(c.req.query('rows') ?? 10);
  return { page: rows.slice(start, end), moreRecords: end < rows.length };
};

/** The wallet, the coupons and the offers beside a payment of rent. */
export const cashback = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  return (
    new Hono()
      .basePath('/rentpay/castrel')
      .get('/v1/wallet/balance', auth, (c) =>
        c.json({ data: { walletBalance: walletBalanceOf(state, c.var.person) } }),
      )
      .get('/v1/wallet/expiring-balance', auth, (c) => {
        // Takes the entry at index 2. With fewer than three entries it is undefined, JSON drops
        // data, and the answer is the same empty object as for an empty wallet.
        const [oldest] = cashbackHistoryOf(state, c.var.person).slice(2, 3);
        if (!walletBalanceOf(state, c.var.person)) return c.json({});
        return c.json({ data: oldest && { amount: oldest.amount, expirationDate: Date.now() + 5 * DAY } });
      })
      .get('/v3/wallet/history', auth, (c) => {
        const entries = walletHistoryOf(state, c.var.person);
        // The total counts credits alone, over the whole history, while transactions holds one
        // page of every kind of entry.
        const earned = entries.filter(({ transactionType }) => transactionType === 'Credit');
        return c.json({
          data: {
            transactions: pageOf(c, entries).page,
            totalAmount: sum(earned.map(({ amount }) => amount)),
          },
          totalCount: entries.length,
        });
      })

      .get('/v1/coupons/balance', auth, (c) => {
        const held = couponsOf(state, c.var.person);
        return c.json({
          data: {
            activeCouponCount: held.length,
            totalCouponAmount: sum(held.map(({ discount }) => discount)),
          },
        });
      })
      .get('/v1/coupons/expiring-balance', auth, (c) => {
        // toSorted leaves the held list in its own order. Without coupons the first element is
        // undefined, so data drops out of the JSON.
        const soonest = couponsOf(state, c.var.person).toSorted(
          (one, other) => one.expirationDate - other.expirationDate,
        )[0];
        return c.json({
          data: soonest && { amount: soonest.discount, expirationDate: soonest.expirationDate },
        });
      })
      .get('/v3/coupons/history', auth, (c) => {
        // Total and count cover all entries, so they stay the same from page to page.
        const entries = cashbackHistoryOf(state, c.var.person);
        return c.json({
          data: {
            transactions: pageOf(c, entries).page,
            totalAmount: sum(entries.map(({ amount }) => amount)),
          },
          totalCount: entries.length,
        });
      })
      .post('/v1/coupons/from-wallet', auth, (c) =>
        c.json(turnWallet(state, c.var.person) ? { data: { isConverted: true } } : {}),
      )
      .get('/v1/coupons/available', auth, (c) => {
        const { page, moreRecords } = pageOf(c, couponsOf(state, c.var.person));
        return c.json({ data: { rewards: page, moreRecords } });
      })
      .get('/v1/coupons', auth, (c) => {
        // This path pages the cashback history; the coupons still held come from
        // /v1/coupons/available.
        const { page, moreRecords } = pageOf(c, cashbackHistoryOf(state, c.var.person));
        return c.json({ data: { rewards: page, moreRecords } });
      })

      // Who isn't logged in sees them too.
      .post('/v1/offers/:serviceObjectTypeId', (c) =>
        c.json({
          data:
            c.req.param('serviceObjectTypeId') === PAY_RENT
              ? rentOffers((badge) => addressOf(c, `pictures/banks/${badge}.webp`))
              : null,
        }),
      )
  );
};
