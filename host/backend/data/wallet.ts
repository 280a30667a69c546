/*
 * Works out what is in a person's wallet and turns it into coupons. Income is read from the reward
 * cards and the cashback history; only the sums already turned into coupons are kept here, by
 * person id, in a map held by the state. The balance is computed anew on each call, so a coupon
 * and its turn have to be recorded together.
 */
import type { State } from '../state';
import { cashbackHistoryOf, makeCoupon } from './coupons';
import type { Person } from './people';
import { walletEntriesOf } from './rewardCards';

const DAY = 24 * 60 * 60 * 1000;
/** Of the past so many entries are still there. */
const LEFT = 3;

interface Turn {
  amount: number;
  createdAt: number;
}

const createTurns = () => new Map<string, Turn[]>();

const turnsOf = (state: State, { id }: Person): Turn[] => state.own(createTurns).get(id) ?? [];

const sum = (entries: readonly { amount: number }[]): number =>
  entries.reduce((total, { amount }) => total + amount, 0);

/**
 * Only the first three cashback entries count, though the history lists them all. Wallet entries
 * of 100, cashbacks of 50, 40, 30 and 20 and a turn of 60 leave 160.
 */
export const walletBalanceOf = (state: State, person: Person): number =>
  sum(walletEntriesOf(state, person)) +
  sum(cashbackHistoryOf(state, person).slice(0, LEFT)) -
  sum(turnsOf(state, person));

/** Newest first. */
export const walletHistoryOf = (state: State, person: Person) => [
  ...turnsOf(state, person)
    .map(({ amount, createdAt }, index) => ({
      id: `turn-${index}`,
      amount,
      transactionTypeId: 12,
      transactionType: 'Debit',
      description: JSON.stringify({ offer: 'coupon from your wallet', orderId: `WALLET${index + 1}` }),
      createdAt,
      expirationDate: createdAt + 90 * DAY,
    }))
    .toReversed(),
  ...walletEntriesOf(state, person),
  ...cashbackHistoryOf(state, person),
];

/** Makes a coupon of all that is in the wallet. Tells whether there was anything. */
export const turnWallet = (state: State, person: Person): boolean => {
  const amount = walletBalanceOf(state, person);
  if (amount <= 0) return false;
  makeCoupon(state, person, amount);
  // Stores a new list, since turnsOf hands out an unstored empty one at first. This debit is what
  // keeps the same money from being turned twice.
  state.own(createTurns).set(person.id, [...turnsOf(state, person), { amount, createdAt: Date.now() }]);
  return true;
};
