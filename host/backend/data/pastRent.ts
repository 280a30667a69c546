import type { State } from '../state';
import type { Order } from './orders';
import type { Person } from './people';

/** The rent of the months before the start, newest first. At the host's page anybody can get a past, or lose it. */
export const pastRentOf = (state: State, { id }: Person): readonly Order[] => {
  const past = state.choice('past');
  if (past === 'none') return [];
  const own = state.orders.filter(({ payer }) => payer === id);
  if (own.length || past !== 'some') return own;
  const lender = state.orders.find(({ payee }) => payee !== id)?.payer;
  return state.orders.filter(({ payer }) => payer === lender).map((order) => ({ ...order, payer: id }));
};
