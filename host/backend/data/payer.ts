/*
 * Answers what a person has paid, what they can still pay this month and which protections they
 * hold. paidBy joins the payments made since the start with the rents from before it, and adds a
 * maintenance payment to each of those rents. It sorts them newest first, which both the pages of
 * paymentsOf and the cards of payAgainCardsOf depend on. The limits all rest on isUsedUp, while
 * policiesOf and hasPaidToday leave the earlier rents out.
 */
import type { State } from '../state';
import { boughtPoliciesOf } from './insuranceOrders';
import { pastRentOf } from './pastRent';
import type { Person } from './people';
import { between } from './random';
import { RENT_CATEGORIES, type RentCategory } from './rentCategories';
import { accountOf, leftInCategory, rentDesk, type PayeeAccount, type RentPayment } from './rentPayments';

const DAY = 24 * 60 * 60 * 1000;
/** A protection holds for a month. */
const COVERED = 30 * DAY;

/** A payment that reached its payee, before the start or since. */
interface Paid {
  /**
   * Maintenance has a string, made from the id of its rent, so the two never share one.
   */
  id: number | string;
  payeeName: string;
  account: PayeeAccount;
  categoryId: number;
  /**
   * Without the fee, which toOrder adds for the total.
   */
  amount: number;
  fee: number;
  paidAt: number;
}

const MAINTENANCE = 5;

/**
 * Narrows the type too, so that code after the filter can calculate with paidAt.
 */
const isPaid = (payment: RentPayment): payment is RentPayment & { paidAt: number } =>
  payment.paidAt !== undefined;

const paidSinceStart = (state: State, { id }: Person) =>
  rentDesk(state)
    .payments.filter(isPaid)
    .filter(({ payer }) => payer === id);

/** The society of the house is paid a day before the rent. */
export const maintenanceOf = (person: Person, { id, paidAt }: Pick<Paid, 'id' | 'paidAt'>): Paid => {
  // Only the person goes into this choice, not the month. An amount of 3000 has a fee of 45.
  const amount = between(2, 5, person.id, 'maintenance') * 1000;
  return {
    id: `${id}-maintenance`,
    payeeName: 'Green Acres Society',
    account: { accountType: 'UPI', upi: 'greenacres@upi' },
    categoryId: MAINTENANCE,
    amount,
    fee: amount * 0.015,
    paidAt: paidAt - DAY,
  };
};

/** Newest first. Who pays rent here pays the society of the house too. */
const paidBy = (state: State, person: Person): Paid[] => {
  const rents = pastRentOf(state, person).filter(({ status }) => status === 'success');
  // Without a successful rent there is no payee to look for, so landlord is undefined and nothing
  // from before is listed.
  const landlord = state.people.find(({ id }) => id === rents[0]?.payee);
  const before = rents.flatMap(({ id, rent, fee, paidAt }): Paid[] => {
    if (!landlord) return [];
    const { ifscCode, accountNumber } = accountOf(landlord);
    return [
      {
        id,
        payeeName: landlord.name,
        account: { accountType: 'BANK_TRANSFER', ifscCode, accountNumber },
        categoryId: 1,
        amount: rent,
        fee,
        paidAt,
      },
      maintenanceOf(person, { id, paidAt }),
    ];
  });
  // A payment goes by the id of its first part, or by 0 if it has no parts.
  const since = paidSinceStart(state, person).map(
    ({ parts, payeeName, payeeAccount, categoryId, amount, fee, paidAt }): Paid => ({
      id: parts[0]?.entityId ?? 0,
      payeeName,
      account: payeeAccount,
      categoryId,
      amount,
      fee,
      paidAt,
    }),
  );
  // Joining the lists isn't enough: each maintenance is dated a day before its rent, and payments
  // since the start come in the order of the desk.
  return [...since, ...before].sort((a, b) => b.paidAt - a.paidAt);
};

/**
 * The status can be fixed because a Paid has reached its payee by definition.
 */
const toOrder = (person: Person, { id, payeeName, account, categoryId, amount, fee, paidAt }: Paid) => ({
  id,
  orderId: id,
  orderType: 'TAVRENO_RENT',
  status: 'PAYOUT_SUCCESSFUL',
  landlordName: payeeName,
  landLordbankAccounts: account,
  rentTypeId: categoryId,
  amount,
  conveniencefees: fee,
  totalAmount: amount + fee,
  tenantName: person.name,
  tenantEmail: person.email,
  createdAt: paidAt,
  paymentResponse: { successfulAt: paidAt },
});

/** A page of what a payer has paid. */
export const paymentsOf = (state: State, person: Person, start: number, rows: number) =>
  paidBy(state, person)
    .slice(start, start + rows)
    .map((paid) => ({ order: toOrder(person, paid) }));

/** One card for each payee and purpose, with what was last paid. */
export const payAgainCardsOf = (state: State, person: Person) => {
  // A Map keeps the order of insertion, so the cards come out newest first as well.
  const latest = new Map<string, Paid>();
  for (const paid of paidBy(state, person)) {
    // With the category in the key, one payee who gets money for two purposes has two cards. Three
    // months of rent and maintenance to the same landlord and society make two cards, not six.
    const key = `${paid.categoryId} ${paid.payeeName}`;
    if (!latest.has(key)) latest.set(key, paid);
  }
  return [...latest.values()].map((paid) => toOrder(person, paid));
};

/**
 * Used up means that less than the smallest payment is left, not that nothing is: with 400 left
 * and a least of 500 it is true, with exactly 500 it is false.
 */
const isUsedUp = (state: State, person: Person, category: RentCategory): boolean =>
  leftInCategory(state, person, category) < category.least;

/**
 * For the same reason remainingAmount can be above zero while isLimitExhausted is true.
 */
export const orderLimitsOf = (state: State, person: Person) =>
  RENT_CATEGORIES.map((category) => ({
    rentTypeId: category.id,
    rentType: category.name,
    remainingAmount: leftInCategory(state, person, category),
    isLimitExhausted: isUsedUp(state, person, category),
  }));

/** Where the payer can go on when a category is used up for this month. */
export const nextCategoryOf = (state: State, person: Person, usedId: number): RentCategory | undefined => {
  const used = RENT_CATEGORIES.find(({ id }) => id === usedId);
  // Takes the first category with room, in the order of the list. Undefined has three causes: an
  // unknown id, a category that still has room, or no room anywhere. isMonthUsedUp tells the last
  // one apart.
  return used && isUsedUp(state, person, used)
    ? RENT_CATEGORIES.find((category) => !isUsedUp(state, person, category))
    : undefined;
};

export const isMonthUsedUp = (state: State, person: Person): boolean =>
  RENT_CATEGORIES.every((category) => isUsedUp(state, person, category));

/** The protections of one kind that were bought since the start, with a payment or by themselves. */
export const policiesOf = (state: State, person: Person, kind: 'RENT_PROTECT' | 'CYBER_INSURANCE') => [
  ...paidSinceStart(state, person)
    .filter(({ parts }) => parts.some(({ entityType }) => entityType === kind))
    .map(({ paidAt }) => ({ policyStartDate: paidAt, policyEndDate: paidAt + COVERED })),
  ...boughtPoliciesOf(state, person)
    .filter(({ orderType }) => orderType === kind)
    .map(({ policyStartDate, policyEndDate }) => ({ policyStartDate, policyEndDate })),
];

/**
 * Looks back 24 hours and not to midnight: a payment at 23:00 still counts at 22:00 the next day.
 */
export const hasPaidToday = (state: State, person: Person): boolean =>
  paidSinceStart(state, person).some(({ paidAt }) => Date.now() - paidAt < DAY);
