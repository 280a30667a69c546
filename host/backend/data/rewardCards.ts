/*
 * Builds a payer's cashback cards anew at each call, from the rent payments since the start and a
 * fixed table of older cards. The only thing remembered is which coupons were claimed and when,
 * and cardsOf lays that over the built cards. The total and the wallet entries both read from
 * cardsOf, so a claim shows in them at the next call.
 */
import type { State } from '../state';
import type { Person } from './people';
import { hasPaid, rentDesk, type RentPayment } from './rentPayments';

const DAY = 24 * 60 * 60 * 1000;

/** A closed or opened card with cashback, as the list of rewards tells of it. */
interface Card {
  couponId: number;
  /** The card's own order … */
  entityId: number;
  /** … and the payment's. */
  orderId: number;
  /**
   * Of the card itself. singleCard hands it out as status, and the field status below as
   * paymentStatus.
   */
  rewardStatus: string;
  /** Rupees. */
  discount: number;
  status: string;
  createdAt: number;
  /**
   * Milliseconds, or null for a card without an expiry.
   */
  expirationDate: number | null;
  jackpotCard: boolean;
  rentType: string;
  /**
   * Only the cards of the table have one.
   */
  rewardCode?: string;
}

const createCabinet = () => ({ /** By the cards' coupons: when. */ claimed: new Map<number, number>() });

/**
 * Days count from now: 3 is three days ahead, -4 is four days ago, 0 is this very moment and null
 * is no expiry.
 */
type Past = readonly [status: string, days: number | null, discount: number, more?: 'jackpot'];

/** Every status with every way to expire, over three pages. Seven held nothing, and aren't shown. */
const PAST: readonly Past[] = [
  ['UNCLAIMED', 0, 40],
  ['UNCLAIMED', 3, 75],
  ['UNCLAIMED', 30, 1],
  ['UNCLAIMED', 31, 9999, 'jackpot'],
  ['UNCLAIMED', null, 60],
  ['CLAIMED', 1, 120],
  ['CLAIMED', 12, 1],
  ['CLAIMED', 20, 9999, 'jackpot'],
  ['REDEEMED', 9, 80],
  ['CLAIMED', 6, 0],
  ['ACQUIRED', 28, 35],
  ['APPLIED', 2, 55],
  ['EXPIRED', -4, 90],
  ['CLAIMED', 40, 1],
  ['REDEEMED', -30, 65],
  ['CLAIMED', 45, 25],
  ['EXPIRED', -60, 30],
  ['CLAIMED', -2, 1],
  ['REDEEMED', -80, 100],
  ['CLAIMED', null, 15],
  ['CLAIMED', -9, 0],
  ['REDEEMED', -100, 45],
  ['EXPIRED', -120, 20],
  ['CLAIMED', -20, 1],
  ['APPLIED', -130, 70],
  ['REDEEMED', -140, 85],
  ['CLAIMED', -31, 1],
  ['REDEEMED', -160, 50],
  ['EXPIRED', -200, 10],
  ['REDEEMED', -210, 95],
];

/**
 * The index sets ids and age, so the table has to stay newest first: entry 0 is coupon 5000 from
 * 12 days ago, entry 29 is coupon 5029 from 360 days ago. Moving an entry gives it another coupon
 * id, under which claims are kept.
 */
const pastCard = ([rewardStatus, days, discount, more]: Past, index: number): Card => ({
  couponId: 5000 + index,
  entityId: 720_000 - index,
  orderId: 710_000 - index,
  rewardStatus,
  discount,
  status: 'PAYOUT_SUCCESSFUL',
  createdAt: Date.now() - (index + 1) * 12 * DAY,
  expirationDate: days === null ? null : Date.now() + days * DAY,
  jackpotCard: more === 'jackpot',
  rentType: index % 4 ? 'House Rent' : 'Maintenance',
  rewardCode: `CARD${5000 + index}`,
});

const MOST = 100;
/**
 * Also the mark of a jackpot: cardOfPayment sets jackpotCard by comparing with it. MOST keeps an
 * ordinary card far below.
 */
const JACKPOT = 9999;

/** What a new card holds, as a person at the host's page decides. */
const heldBy = (state: State, { amount }: RentPayment): number => {
  const choice = state.choice('giftCard');
  if (choice === 'miss') return 1;
  // One rupee for every 400 of rent, from 2 to 100: 10,000 gives 25, 60,000 would give 150 and is
  // cut to 100, and 500 is raised to 2. The lower end matters, because 1 stands for a miss and is
  // left out of totals and wallet.
  return choice === 'jackpot' ? JACKPOT : Math.min(MOST, Math.max(2, Math.round(amount / 400)));
};

const PAYOUT_TIME = 12_000;

const cardOfPayment = (state: State, payment: RentPayment, orderId: number): Card => {
  const discount = heldBy(state, payment);
  const paidAt = payment.paidAt ?? Date.now();
  // Order 730,001 gets coupon 830,001, far from the 5000s of the table, so a claim of one can't
  // open the other.
  return {
    couponId: 800_000 + (orderId % 100_000),
    entityId: orderId,
    orderId,
    rewardStatus: 'UNCLAIMED',
    discount,
    status: Date.now() - paidAt > PAYOUT_TIME ? 'PAYOUT_SUCCESSFUL' : 'PAYOUT_INITIATED',
    createdAt: paidAt,
    expirationDate: paidAt + 60 * DAY,
    jackpotCard: discount === JACKPOT,
    rentType: 'House Rent',
  };
};

const RENT = 'TAVRENO_RENT';

/** All cards of a payer, newest first. */
export const cardsOf = (state: State, person: Person): Card[] => {
  const { claimed } = state.own(createCabinet);
  // Add-ons bring no card, only the rent part does. The reversal gives newest first as long as the
  // desk keeps its payments oldest first.
  const fresh = rentDesk(state)
    .payments.filter(({ payer, paidAt }) => payer === person.id && paidAt !== undefined)
    .flatMap((payment) =>
      payment.parts
        .filter(({ entityType }) => entityType === RENT)
        .map(({ entityId }) => cardOfPayment(state, payment, entityId)),
    )
    .reverse();
  // The choice "none" hides the older cards only once there is a fresh one. Without it, a first
  // payment brings the older cards too, since hasPaid then becomes true.
  const hasPast = hasPaid(state, person) && !(fresh.length && state.choice('past') === 'none');
  // The claim is laid over a copy, and wins over whatever status the card was built with.
  return [...fresh, ...(hasPast ? PAST.map(pastCard) : [])].map((card) =>
    claimed.has(card.couponId) ? { ...card, rewardStatus: 'CLAIMED' } : card,
  );
};

/** However often it is claimed, it holds the same. */
export const claimCard = (state: State, { couponId, rewardStatus }: Card): void => {
  const { claimed } = state.own(createCabinet);
  // Keeps the time of the first claim, from which the wallet entry is dated. It relies on a card
  // fresh from cardsOf, which already says CLAIMED after the first time.
  if (rewardStatus === 'UNCLAIMED') claimed.set(couponId, Date.now());
};

/** As the answer about a single card. */
export const singleCard = ({
  rewardStatus,
  discount,
  couponId,
  entityId,
  orderId,
  status,
  ...card
}: Card) => ({
  ...card,
  id: couponId,
  couponId,
  orderId: entityId,
  mainOrderId: orderId,
  status: rewardStatus,
  paymentStatus: status,
  amount: discount,
});

/**
 * Unopened and expired cards don't count towards the total.
 */
const HELD = new Set(['CLAIMED', 'ACQUIRED', 'APPLIED', 'REDEEMED']);

/** Rupees of all opened cards. */
export const totalCashbackOf = (state: State, person: Person): number =>
  cardsOf(state, person)
    .filter(({ rewardStatus, discount }) => HELD.has(rewardStatus) && discount >= 2)
    .reduce((sum, { discount }) => sum + discount, 0);

/** What cards that were opened since the start have put into the wallet, newest first. */
export const walletEntriesOf = (state: State, person: Person) => {
  const { claimed } = state.own(createCabinet);
  // Cards that the table lists as CLAIMED have no time in the map and so make no entry here.
  // Misses of 1 rupee are dropped as well.
  return cardsOf(state, person)
    .filter(({ couponId, discount }) => claimed.has(couponId) && discount >= 2)
    .map(({ couponId, discount, entityId }) => {
      // The filter has made sure of a time, so the fallback only satisfies the type.
      const createdAt = claimed.get(couponId) ?? Date.now();
      return {
        id: couponId,
        amount: discount,
        transactionTypeId: 14,
        transactionType: 'Credit',
        description: JSON.stringify({ serviceTypeId: 1, orderId: entityId }),
        createdAt,
        expirationDate: createdAt + 90 * DAY,
      };
    })
    .sort((one, other) => other.createdAt - one.createdAt);
};
