/*
 * Answers what a payer's cards are: who issued them, which ones are saved and what instalments a
 * bank offers. Issuers and older cards are worked out from digits and ids instead of being stored;
 * only newly saved cards and the ids of deleted ones live in the state. `savedCardsOf` joins both
 * kinds and drops the deleted, so `saveCard` and `deleteCard` show at its next call.
 */
import type { State } from '../state';
import { pastRentOf } from './pastRent';
import type { Person } from './people';
import { chance, pick, uuidOf } from './random';

/**
 * The first entry is the one that cards starting with 411111 belong to, so the order matters.
 */
const BANKS = [
  { code: 'HDFC', name: 'HDFC Bank', badge: 'hdfc', hasEmi: true },
  { code: 'ICIC', name: 'ICICI Bank', badge: 'icici', hasEmi: true },
  { code: 'SBIN', name: 'State Bank of India', badge: 'sbi', hasEmi: true },
  { code: 'UTIB', name: 'Axis Bank', badge: 'axis', hasEmi: true },
  { code: 'KKBK', name: 'Kotak Mahindra Bank', badge: 'kotak', hasEmi: false },
  { code: 'CNRB', name: 'Canara Bank', badge: 'canara', hasEmi: false },
] as const;

type Bank = (typeof BANKS)[number];

const NETWORKS: Readonly<Record<string, string>> = { 3: 'amex', 4: 'visa', 5: 'mastercard', 6: 'rupay' };

/** Six digits don't tell whose these cards are; nine do. */
const SHARED_DIGITS = '400000';

export interface IssuedBy {
  bank: Bank;
  network: string;
  type: 'credit' | 'debit';
  isForeign: boolean;
}

/** Whose card it is, by the first digits of its number. */
export const issuerOf = (digits: string): IssuedBy | undefined => {
  const network = NETWORKS[digits.charAt(0)];
  // Undefined until enough is typed: 411111 will do, but 400000 has to wait for its ninth digit. A
  // first digit outside 3 to 6 has no network and never gets an answer.
  if (!network || digits.length < 6 || (digits.startsWith(SHARED_DIGITS) && digits.length < 9))
    return undefined;
  // Only six digits feed the choices below, so the answer stays the same while the rest of the
  // number is typed.
  const first = digits.slice(0, 6);
  return {
    bank: first === '411111' ? BANKS[0] : pick<Bank>(BANKS, first, 'bank'),
    network,
    type: first !== '411111' && chance(first, 'type') < 0.25 ? 'debit' : 'credit',
    isForeign: network === 'amex',
  };
};

interface SavedCard {
  id: string;
  payer: string;
  last4: string;
  /** The first six. */
  digits: string;
}

/**
 * The three methods that use it pass this same function to `state.own` and count on getting the
 * same object back.
 */
const createWallets = () => ({ deleted: new Set<string>(), saved: [] as SavedCard[] });

/**
 * Made afresh at each call, so its id must come out the same each time for a deletion to hold. A
 * chance of 0.5 gives the last digits 5500.
 */
const oldCard = (payer: string, digits: string): SavedCard => ({
  id: `token_${uuidOf('card', payer, digits)}`,
  payer,
  last4: String(1000 + Math.floor(chance(payer, digits) * 9000)),
  digits,
});

/** Three cards of everybody who had paid before the start, and those saved since, until they are deleted. */
export const savedCardsOf = (state: State, person: Person): SavedCard[] => {
  const { deleted, saved } = state.own(createWallets);
  const hasPast = pastRentOf(state, person).some(({ status }) => status === 'success');
  const old = hasPast ? ['411111', '555555', '608122'] : [];
  return [
    ...saved.filter(({ payer }) => payer === person.id),
    ...old.map((digits) => oldCard(person.id, digits)),
  ].filter(({ id }) => !deleted.has(id));
};

/** The payer has ticked the box. The same card is saved once. */
export const saveCard = (state: State, payer: string, number: string): void => {
  const { saved, deleted } = state.own(createWallets);
  const id = `token_${uuidOf('card', payer, number)}`;
  // A deleted card stays in `saved`, so taking its id off this set is enough to bring it back.
  deleted.delete(id);
  if (!saved.some((card) => card.id === id))
    saved.push({ id, payer, last4: number.slice(-4), digits: number.slice(0, 6) });
};

/**
 * Only the id is noted, because the older cards are in no list that they could be removed from.
 */
export const deleteCard = (state: State, id: string): void => {
  state.own(createWallets).deleted.add(id);
};

/** Rupees from which a bank lets a payer pay in instalments. */
const LEAST_FOR_EMI = 5000;
const YEARLY_PERCENT = 14;

const inRupees = (amount: number): string => `₹${amount.toLocaleString('en-IN')}`;

/**
 * The usual annuity formula with a monthly rate. 12,000 rupees over 12 months: the rate is 14 /
 * 1200, the first month's interest is 140, and 140 / 0.12994 rounds to 1077 a month. The months
 * must be above zero.
 */
const instalment = (amount: number, months: number): number => {
  const rate = YEARLY_PERCENT / 1200;
  return Math.round((amount * rate) / (1 - (1 + rate) ** -months));
};

/**
 * HDFC gets plans from 5000 rupees on, but not for 4999; KKBK gets none for any amount. An unknown
 * code gives an empty name and no plans.
 */
export const emiPlansOf = (bankCode: string, amount: number) => {
  const bank = BANKS.find(({ code }) => code === bankCode);
  const enabled = bank?.hasEmi === true && amount >= LEAST_FOR_EMI;
  const plans = [3, 6, 9, 12].map((duration) => {
    const monthly = instalment(amount, duration);
    return {
      duration,
      interestRate: YEARLY_PERCENT,
      title: `${inRupees(monthly)} a month`,
      subTitle: `${duration} months at ${YEARLY_PERCENT}% a year`,
      description: [
        `You pay ${inRupees(monthly * duration)} in all`,
        'Your bank turns the payment into instalments within 7 days',
      ],
    };
  });
  return { plansData: enabled ? { [bankCode]: plans } : {}, bankName: bank?.name ?? '', enabled };
};
