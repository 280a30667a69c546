/*
 * Tells who has won the jackpot, page by page, and under what settings it runs. The winners are a
 * fixed list with days counted back from now, so their dates move along with the clock. Each
 * request reads the choice again, and "none" empties both the list and the settings.
 */
import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { PEOPLE } from '../data/people';
import type { State } from '../state';

const DAY = 24 * 60 * 60 * 1000;

/** Somebody each day, newest first. */
const WINNERS = PEOPLE.slice(6, 53).map(({ name }, index) => ({
  fullName: name,
  daysAgo: Math.floor(index / 2),
}));

export const choices: ChoiceTable = {
  jackpot: {
    title: 'The jackpot',
    options: { '': 'Is open', closed: 'Is over', none: 'Has no settings, and no winners' },
  },
};

/** One payer a day wins it. */
export const jackpot = (state: State) => {
  const winners = () => (state.choice('jackpot') === 'none' ? [] : WINNERS);
  return new Hono()
    .basePath('/rentpay/castrel')
    .get('/v1/jackpot/winners', (c) => {
      const count = Number(c.req.query('count') ?? 20);
      // Pages count from 1: page 2 with a count of 20 starts at index 20. Past the end the slice
      // is empty, while totalCount still tells the whole number.
      const start = (Number(c.req.query('page') ?? 1) - 1) * count;
      const data = winners()
        .slice(start, start + count)
        .map(({ fullName, daysAgo }) => ({ fullName, wonAt: Date.now() - daysAgo * DAY }));
      return c.json({ data: { data, totalCount: winners().length } });
    })
    .get('/v1/jackpot/winner-count', (c) =>
      c.json({ data: { winnersCount: winners().length, ifAnyJackpotWinner: winners().length > 0 } }),
    )
    .get('/v1/config/by-name', (c) => {
      const choice = state.choice('jackpot');
      if (choice === 'none') return c.json({ data: null });
      const isOver = choice === 'closed';
      // A closed jackpot ended a day ago, an open one runs for 30 more days.
      const value = {
        from_date: Date.now() - 30 * DAY,
        to_date: Date.now() + (isOver ? -DAY : 30 * DAY),
        amount: 9999,
        minAmount: 5000,
      };
      // The settings travel as a JSON string inside the JSON answer, so the reader has to parse
      // value once more.
      return c.json({ data: { value: JSON.stringify(value) } });
    });
};
