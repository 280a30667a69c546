/*
 * Makes up the rent payments of every tenant among the known people. Each tenant is given one flat
 * to rent in their own city and pays its current price for every month, going back from the
 * present one. The owner and the flat are stored by id.
 */
import type { Home } from './homes';
import { PEOPLE } from './people';
import { between, pick, uuidOf } from './random';

/** A month's rent that a tenant paid through the app. */
export interface Order {
  id: string;
  payer: string;
  payee: string;
  home: string;
  /** Rupees. The fee comes on top of the rent. */
  rent: number;
  /**
   * One percent of the rent, rounded to whole rupees, when paid by credit card, and 0 otherwise: a
   * rent of 24,990 gives 250.
   */
  fee: number;
  mode: 'Credit card' | 'UPI' | 'Net banking';
  /**
   * Depends on the age alone: this month's is pending, those 4, 13 and 22 months back failed, and
   * the rest succeeded.
   */
  status: 'success' | 'pending' | 'failed';
  paidAt: number;
}

/**
 * Counts the present month, so the oldest payment lies 25 months back.
 */
const MONTHS = 26;

/** The first of the month, some months earlier. */
const monthsBefore = (now: number, months: number): number => {
  const date = new Date(now);
  // Has to come before the month changes. From 31 March, one month back would be 31 February,
  // which JavaScript rolls over into March again.
  date.setDate(1);
  // A negative month runs into the year before: three months back from February is -2, which is
  // November.
  date.setMonth(date.getMonth() - months);
  return date.getTime();
};

export const createOrders = (homes: readonly Home[], now: number): Order[] =>
  PEOPLE.filter(({ role }) => role === 'tenant').flatMap((tenant) => {
    const flats = homes.filter(({ offer, city }) => offer === 'rent' && city === tenant.city);
    const flat = flats[between(0, flats.length - 1, tenant.id, 'flat')];
    // Without a home to rent in the tenant's city there is nothing to pay for, and `flatMap` drops
    // the empty list.
    if (!flat) return [];
    return Array.from({ length: MONTHS }, (_, months): Order => {
      // Credit card stands in the list twice to take two of the four places, so that fees turn up
      // more often.
      const mode = pick(['Credit card', 'Credit card', 'UPI', 'Net banking'], tenant.id, months, 'mode');
      return {
        id: uuidOf('order', tenant.id, months),
        payer: tenant.id,
        payee: flat.seller,
        home: flat.id,
        rent: flat.price,
        fee: mode === 'Credit card' ? Math.round(flat.price * 0.01) : 0,
        mode,
        status: months === 0 ? 'pending' : months % 9 === 4 ? 'failed' : 'success',
        paidAt: monthsBefore(now, months),
      };
    });
  });
