import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { Hono } from 'hono';
import { BANKS } from '../data/bankOffers';

const BADGES = path.join(__dirname, '../data/pictures/banks');

/** What banks lend on a home at. */
export const bankOffers = () =>
  new Hono()
    .basePath('/rentpay/brantis')
    .post('/v1/bank-offers', (c) =>
      c.json({
        data: BANKS.map(({ bank, badge, rates }) => ({
          bank,
          bank_logo: new URL(`../pictures/${badge}.webp`, c.req.url).href,
          interest_rates: rates.map((rate) => ({ interest_rate: rate })),
        })),
      }),
    )
    .get('/pictures/:file{[a-z]+\\.webp}', async (c) => {
      try {
        const badge = await readFile(path.join(BADGES, c.req.param('file')));
        return c.body(badge, 200, { 'content-type': 'image/webp', 'cache-control': 'max-age=3600' });
      } catch {
        return c.notFound();
      }
    });
