/*
 * Shows guests the discount that is currently chosen, and books it for a person once they are
 * logged in. Both routes read the same choice, and the booking goes into the store that
 * ownerDiscounts creates, under the person's id.
 */
import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { loggedIn } from '../loggedIn';
import { createGuestDiscounts } from '../ownerDiscounts';
import type { State } from '../state';

export const choices: ChoiceTable = {
  guestDiscount: {
    title: 'Discount for owners before the login',
    options: { '': '10%', rupees: '₹500', none: 'none' },
  },
};

/**
 * The choice "none" has no entry here on purpose of the lookups below: the GET then answers with
 * an empty object, and the POST stores nothing.
 */
const DISCOUNTS: Readonly<Record<string, { value: number; metric: string; time_left: number }>> = {
  '': { value: 10, metric: 'PERCENT', time_left: 300 },
  rupees: { value: 500, metric: 'AMOUNT', time_left: 300 },
};

/** What owners save who log in in time. */
export const guestDiscount = (state: State) =>
  new Hono()
    .basePath('/subscriptions/api/v1')
    .get('/guest-discount', (c) => c.json({ data: DISCOUNTS[state.choice('guestDiscount')] ?? {} }))
    .post('/event-discount', loggedIn(state, 'tavreno-auth-token'), (c) => {
      const discount = DISCOUNTS[state.choice('guestDiscount')];
      if (discount) state.own(createGuestDiscounts).set(c.var.person.id, discount);
      return c.json({ message: 'The discount is yours' });
    });
