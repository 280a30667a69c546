/*
 * Decides which coupons a payer holds, what they take off a fee, and what the wallet's past looks
 * like. Fixed kinds and those made for one person are joined in `kindsFor`; `heldBy` then drops
 * the spent ones, and gives nothing to those who haven't paid yet. Both the list of coupons and
 * the discounts start from `heldBy`, so `makeCoupon` and `spendCoupons` change both at once
 * through the drawer kept in the state.
 */
import type { State } from '../state';
import type { Person } from './people';
import { between, pick } from './random';
import { hasPaid } from './rentPayments';

const DAY = 24 * 60 * 60 * 1000;

interface CouponKind {
  code: string;
  title: string;
  /** Rupees off the fee. */
  discount: number;
  /** Rupees of rent from which it counts. */
  least: number;
  /** For the cards of one bank. */
  bank?: string;
  days: number;
}

const KINDS: readonly CouponKind[] = [
  {
    code: 'HDFC75',
    title: '₹75 off the fee with HDFC Bank cards',
    discount: 75,
    least: 0,
    bank: 'HDFC',
    days: 12,
  },
  { code: 'RENT50', title: '₹50 off the fee', discount: 50, least: 0, days: 3 },
  { code: 'BIG200', title: '₹200 off the fee from ₹50,000 of rent', discount: 200, least: 50_000, days: 40 },
];

const createDrawer = () => ({ used: new Set<string>(), made: new Map<string, CouponKind[]>() });

/**
 * One set holds the spent codes of all payers, so the payer has to be part of the key: RENT50
 * spent by one stays open to the others.
 */
const keyOf = (payer: string, code: string): string => `${payer} ${code}`;

/** Those for everybody who has paid, then those that were made of the person's own money. */
const kindsFor = (state: State, { id }: Person): CouponKind[] => [
  ...KINDS,
  ...(state.own(createDrawer).made.get(id) ?? []),
];

const heldBy = (state: State, person: Person): CouponKind[] =>
  hasPaid(state, person)
    ? kindsFor(state, person).filter(({ code }) => !state.own(createDrawer).used.has(keyOf(person.id, code)))
    : [];

/**
 * Spent coupons stay in `made`, so its length only grows and a person's codes don't repeat:
 * WALLET1, then WALLET2.
 */
export const makeCoupon = (state: State, { id }: Person, discount: number): void => {
  const { made } = state.own(createDrawer);
  const own = made.get(id) ?? [];
  const code = `WALLET${own.length + 1}`;
  made.set(id, [...own, { code, title: `₹${discount} off the fee`, discount, least: 0, days: 90 }]);
};

/**
 * Codes aren't checked here, and spending one twice changes nothing.
 */
export const spendCoupons = (state: State, payer: string, codes: readonly string[]): void => {
  for (const code of codes) state.own(createDrawer).used.add(keyOf(payer, code));
};

const recordOf = ({ code, title, discount, days }: CouponKind, index: number) => ({
  id: index + 1,
  couponCode: code,
  title,
  discount,
  rewardStatus: 'CLAIMED',
  createdAt: Date.now() - (index + 1) * DAY,
  expirationDate: Date.now() + days * DAY,
});

export const couponsOf = (state: State, person: Person) => heldBy(state, person).map(recordOf);

interface Priced {
  amount: number;
  fee: number;
  selectedCouponIds?: readonly string[];
  autoApplyCoupons?: boolean;
  iinDetails?: { issuer_code?: string };
}

/** What the coupons take off a fee: those that were chosen, or the best one if that is left to the service. */
export const couponDiscounts = (state: State, person: Person, rent: Priced) => {
  // `chosen` is compared with the coupon codes, not with the numbers that `recordOf` hands out.
  const { amount, selectedCouponIds: chosen = [], autoApplyCoupons = false, iinDetails } = rent;
  // A coupon of a bank needs that bank's code in `iinDetails`; without card details it doesn't
  // fit.
  const fitting = heldBy(state, person).filter(
    ({ least, bank }) => amount >= least && (!bank || bank === iinDetails?.issuer_code),
  );
  const selected = fitting.filter(({ code }) => chosen.includes(code));
  // If none of the chosen coupons fits, the best one still steps in when `autoApplyCoupons` is
  // set. Of equal discounts the earlier in the list wins.
  const applied =
    selected.length || !autoApplyCoupons
      ? selected
      : fitting.toSorted((a, b) => b.discount - a.discount).slice(0, 1);
  // What remains of the fee, which can't fall below zero. With a fee of 100, HDFC75 takes 75 and
  // RENT50 only the 25 that are left; a further coupon would take 0 and is left out.
  let left = rent.fee;
  return applied.flatMap(({ code, discount }) => {
    const off = Math.min(left, discount);
    left -= off;
    // Looked up among all kinds, spent ones included, so the id of a coupon doesn't move when an
    // earlier one is used up.
    const place = kindsFor(state, person).findIndex((kind) => kind.code === code);
    return off > 0 ? [{ code, id: 100 + place, amount: off }] : [];
  });
};

interface Entry {
  type: number;
  sign: 'Credit' | 'Debit';
  tells: object;
}

/** By the numbers of the wallet's kinds of entries: what each tells of itself. */
const ENTRIES: readonly [Entry, ...Entry[]] = [
  { type: 14, sign: 'Credit', tells: { serviceTypeId: 1, orderId: 730_214 } },
  { type: 15, sign: 'Debit', tells: { serviceTypeId: 1, orderId: 730_310 } },
  { type: 10, sign: 'Credit', tells: { name: 'Ravi Teja', phone: 4821 } },
  { type: 12, sign: 'Credit', tells: { offer: 'First rent of the year', orderId: 728_903 } },
  { type: 14, sign: 'Credit', tells: { cashbackName: 'STELVANE_CASHBACK', milestoneId: 3 } },
  { type: 13, sign: 'Credit', tells: { serviceTypeId: 2, orderId: 727_118 } },
];

const PAST = 26;

/** All that came and went, newest first. Who has never paid has none. */
export const cashbackHistoryOf = (state: State, person: Person) =>
  hasPaid(state, person)
    ? Array.from({ length: PAST }, (_, index) => {
        // Seeded with the person and the place, so that the same entry comes back at each call.
        const { type, sign, tells } = pick(ENTRIES, person.id, index, 'entry');
        // One entry every 23 days, the newest of them now and the last 575 days back. Ids run the
        // other way, from 26 down to 1, with CASH1026 as the newest code.
        const createdAt = Date.now() - index * 23 * DAY;
        return {
          id: PAST - index,
          couponCode: `CASH${1000 + PAST - index}`,
          amount: between(1, 15, person.id, index, 'cashback') * 10,
          transactionTypeId: type,
          transactionType: sign,
          description: JSON.stringify(tells),
          createdAt,
          expirationDate: createdAt + 90 * DAY,
        };
      })
    : [];
