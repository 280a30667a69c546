import type { State } from '../state';
import { pastRentOf } from './pastRent';
import type { Person } from './people';
import { between, pick } from './random';
import { RENT_CATEGORIES, type RentCategory } from './rentCategories';

export type PayeeAccount =
  | { accountType: 'UPI'; upi: string }
  | { accountType: 'BANK_TRANSFER'; ifscCode: string; accountNumber: string };

export interface Part {
  entityId: number;
  /** TAVRENO_RENT, or an add-on. */
  entityType: string;
  /** Rupees. */
  amount: number;
}

/** One payment by card: the rent with its fee, and the add-ons that were bought with it. */
export interface RentPayment {
  payer: string;
  payeeName: string;
  payeeAccount: PayeeAccount;
  payerName: string;
  categoryId: number;
  /** What the payee gets, in rupees. */
  amount: number;
  fee: number;
  /** Codes of those that its fee has counted in. */
  coupons: readonly string[];
  parts: Part[];
  gateway: string;
  gatewayOrderId: string;
  /** In milliseconds. Absent until a card was charged. */
  paidAt?: number;
}

/** What a gateway took from a card. */
export interface Charge {
  gateway: string;
  gatewayOrderId: string;
  paymentId: string;
  payer: string;
  card: string;
  /** Rupees. */
  amount: number;
  at: number;
}

interface Quote {
  payer: string;
  categoryId: number;
  amount: number;
  fee: number;
  coupons: readonly string[];
}

const createDesk = () => ({
  payments: [] as RentPayment[],
  /** Every charge of every card, oldest first. */
  charges: [] as Charge[],
  quotes: new Map<number, Quote>(),
  lastId: 730_000,
});

/** What has been paid since the start. */
export const rentDesk = (state: State) => state.own(createDesk);

export const nextId = (state: State): number => {
  const desk = rentDesk(state);
  desk.lastId += 1;
  return desk.lastId;
};

const BANKS: Readonly<Record<string, string>> = {
  SBIN: 'State Bank of India',
  HDFC: 'HDFC Bank',
  ICIC: 'ICICI Bank',
  UTIB: 'Axis Bank',
  KKBK: 'Kotak Mahindra Bank',
  PUNB: 'Punjab National Bank',
  CNRB: 'Canara Bank',
  BARB: 'Bank of Baroda',
  UBIN: 'Union Bank of India',
  FDRL: 'Federal Bank',
};

const BRANCHES = ['Indiranagar', 'Koramangala', 'Andheri West', 'Baner', 'Gachibowli', 'Adyar'] as const;

/** The branch of a code, if there is one. */
export const branchOf = (ifsc: string) => {
  const bankName = /^[A-Z]{4}0[A-Z\d]{6}$/.test(ifsc) ? BANKS[ifsc.slice(0, 4)] : undefined;
  return bankName && { ifsc, bankName, branchName: pick(BRANCHES, ifsc) };
};

/** Where a person gets their own money. */
export const accountOf = ({ id }: Person) => ({
  ifscCode: `${pick(['SBIN', 'HDFC', 'ICIC', 'UTIB'], id, 'bank')}0000${between(100, 999, id, 'branch')}`,
  accountNumber: String(between(10_000_000_000, 99_999_999_999, id, 'account')),
  upi: `${id.replace('-', '.')}@upi`,
});

export const isOwnAccount = (person: Person, account: PayeeAccount): boolean => {
  const own = accountOf(person);
  return account.accountType === 'UPI'
    ? account.upi.toLowerCase() === own.upi
    : account.accountNumber === own.accountNumber;
};

export const categoryOf = (id: number): RentCategory | undefined =>
  RENT_CATEGORIES.find((category) => category.id === id);

/** A payer with a past: months of rent before the start, or a payment since. */
export const hasPaid = (state: State, person: Person): boolean =>
  pastRentOf(state, person).some(({ status }) => status === 'success') ||
  rentDesk(state).payments.some(({ payer, paidAt }) => payer === person.id && paidAt !== undefined);

const sum = (numbers: readonly number[]): number => numbers.reduce((total, number) => total + number, 0);

const paidThisMonth = (state: State, { id }: Person): RentPayment[] => {
  const start = new Date();
  start.setHours(0, 0, 0, 0);
  start.setDate(1);
  return rentDesk(state).payments.filter(
    ({ payer, paidAt }) => payer === id && paidAt !== undefined && paidAt >= start.getTime(),
  );
};

/** Rupees that a payer may still pay in a category this month. */
export const leftInCategory = (state: State, person: Person, { id, monthly }: RentCategory): number =>
  monthly -
  sum(
    paidThisMonth(state, person)
      .filter(({ categoryId }) => categoryId === id)
      .map(({ amount }) => amount),
  );

const MOST_FOR_ONE_PAYEE = 700_000;

const keyOf = (account: PayeeAccount): string =>
  account.accountType === 'UPI' ? account.upi : `${account.ifscCode} ${account.accountNumber}`;

/** Rupees that a payee may still get from a payer this month. */
export const leftForPayee = (state: State, person: Person, account: PayeeAccount): number =>
  MOST_FOR_ONE_PAYEE -
  sum(
    paidThisMonth(state, person)
      .filter(({ payeeAccount }) => keyOf(payeeAccount) === keyOf(account))
      .map(({ amount }) => amount),
  );

export interface Card {
  cardNetwork?: string;
  cardType?: string;
  international?: boolean;
  isByWallet?: boolean;
}

const cardPercent = ({ cardNetwork = '', cardType, international, isByWallet }: Card): number =>
  (isByWallet ? 0.5 : 0) +
  (international ? 2 : 0) +
  (/amex|diners/i.test(cardNetwork) ? 0.5 : 0) -
  (cardType === 'debit' ? 0.4 : 0);

/** Rupees and paise, before any discount. */
export const feeOf = (category: RentCategory, amount: number, card: Card): number =>
  Math.round(amount * (category.feePercent + cardPercent(card))) / 100;

/** What an add-on costs beside the rent. */
export const ADD_ON_PRICES = { RENT_PROTECT: 499, CYBER_INSURANCE: 199 } as const;
