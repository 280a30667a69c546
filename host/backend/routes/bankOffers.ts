import { Hono } from 'hono';
import { addressOf } from '../addressOf';
import { BANKS } from '../data/bankOffers';

/** What banks lend on a home at. */
export const bankOffers = () =>
  new Hono().post('/rentpay/brantis/v1/bank-offers', (c) =>
    c.json({
      data: BANKS.map(({ bank, badge, rates }) => ({
        bank,
        bank_logo: addressOf(c, `pictures/banks/${badge}.webp`),
        interest_rates: rates.map((rate) => ({ interest_rate: rate })),
      })),
    }),
  );
