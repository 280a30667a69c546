import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

export const choices: ChoiceTable = {
  guestDiscount: {
    title: 'Discount for owners before the login',
    options: { '': '10%', rupees: '₹500', none: 'none' },
  },
};

const DISCOUNTS: Readonly<Record<string, object>> = {
  '': { value: 10, metric: 'PERCENT', time_left: 300 },
  rupees: { value: 500, metric: 'AMOUNT', time_left: 300 },
};

const createKept = () => new Set<string>();

/** What owners save who log in in time. */
export const guestDiscount = (state: State) =>
  new Hono()
    .basePath('/subscriptions/api/v1')
    .get('/guest-discount', (c) => c.json({ data: DISCOUNTS[state.choice('guestDiscount')] ?? {} }))
    .post('/event-discount', loggedIn(state, 'tavreno-auth-token'), (c) => {
      state.own(createKept).add(c.var.person.id);
      return c.json({ message: 'The discount is yours' });
    });
