/*
 * Turns the raw fields of a wallet entry into what a reader sees. A type number leads to a kind,
 * the kind to a model with icon and title, and the model's `getDescription` parses the entry's
 * JSON description into a header and a line below it. Input that can't be read gives empty texts
 * instead of an error, so one bad entry doesn't break the list. The amount helpers put the rupee
 * sign before a value and give nothing when there is none.
 */
import { getDateObj } from '@tavreno/common/shared/dates/buildDates';
import type { OptionalTime } from '@tavreno/common/shared/dates/instant';
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { fieldsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { CASHBACK_IMAGES } from './CASHBACK_IMAGES';

/** What a payment was for, by the numbers of the services. */
export const fendlowTypeMapper: Readonly<Record<number, string>> = {
  1: 'House Rent',
  2: 'Office Rent',
  3: 'Security Deposit',
  4: 'Booking Token',
  5: 'Maintenance',
  6: 'Brokerage',
  8: 'Education Fees',
  9: 'Tuition Fees',
  10: 'College Fees',
  11: 'Painting',
  12: 'Repairs',
};

/** How cashback came or went. */
export const walletTransactionTypes = {
  10: 'REFERRAL',
  11: 'COIN_TO_WALLET',
  12: 'OFFER',
  13: 'REFUND',
  14: 'CASHBACK',
  15: 'PAYMENT',
  17: 'EXPIRED',
} as const;

/**
 * Taken from the values of the table, so a kind added there joins this union by itself.
 */
type TransactionType = (typeof walletTransactionTypes)[keyof typeof walletTransactionTypes];

/** The kinds that are lost when nobody spends them. */
export const expiredWalletTransactionType: readonly TransactionType[] = [
  'REFERRAL',
  'OFFER',
  'REFUND',
  'CASHBACK',
];

/**
 * `WalletHistoryRow` compares an entry's own `transactionType` with these texts, so their spelling
 * and capitals matter.
 */
export const transactionTypes = { debit: 'Debit', credit: 'Credit' } as const;

interface EntryTexts {
  readonly header: string;
  readonly subHeader: string;
  /** Tells of no order. */
  readonly hideId?: boolean;
}

interface EntryModel {
  readonly icon: keyof typeof CASHBACK_IMAGES;
  readonly initialTitle: string;
  /** Takes the entry's description, a JSON text. */
  readonly getDescription: (description: unknown, cashbackPerCoin?: number | string) => EntryTexts;
}

const STELVANE_CASHBACK = 'STELVANE_CASHBACK';
/** Stands in for the end of a number that nobody knows. */
const NO_PHONE = 1234;

/**
 * A missing description becomes the text "undefined", which isn't JSON and ends in the catch. The
 * text `null` is valid JSON and gets past it, so `fieldsOf` has to cope with that one.
 */
const read = (description: unknown): AnswerFields => {
  try {
    return fieldsOf(JSON.parse(String(description)));
  } catch {
    return {};
  }
};

/**
 * Keeps 0 as "0". Objects, booleans and null become an empty text, so nothing like "[object
 * Object]" reaches the row.
 */
const write = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/**
 * Takes 2 as well as "2". A number without an entry, such as 7 or 99, gives an empty text, and so
 * does a missing one.
 */
const serviceOf = (serviceTypeId: unknown): string => fendlowTypeMapper[Number(serviceTypeId)] ?? '';
const orderLine = (orderId: unknown): string => `Order ID: ${write(orderId)}`;

/**
 * Shared by refunds and cashback. An unknown service falls back to the first: 99 gives an empty
 * text, so `serviceOf(1)` makes it "House Rent". For the named cashback the milestone line is
 * still returned, but `hideId` makes the row leave it out.
 */
const describeCashback: EntryModel['getDescription'] = (description) => {
  const { cashbackName, serviceTypeId, milestoneId, orderId } = read(description);
  return cashbackName === STELVANE_CASHBACK
    ? { header: 'Stelvane', subHeader: `Milestone ID: ${write(milestoneId)}`, hideId: true }
    : { header: serviceOf(serviceTypeId) || serviceOf(1), subHeader: orderLine(orderId), hideId: false };
};

const MODELS: Readonly<Partial<Record<TransactionType, EntryModel>>> = {
  REFERRAL: {
    icon: 'walletCoinImageV2',
    initialTitle: 'Invited',
    // `||` is needed because `write` answers with an empty text, not null. A phone of 5678 gives
    // "XXX5678", a missing one "XXX1234".
    getDescription: (description) => {
      const { name, phone } = read(description);
      return { header: write(name), subHeader: `Phone no: XXX${write(phone) || NO_PHONE}` };
    },
  },
  COIN_TO_WALLET: {
    icon: 'walletCoinImageV4',
    initialTitle: 'Coins into',
    // The only kind that ignores its description and uses the conversion value. A value of 0, or
    // none, leaves the second line empty.
    getDescription: (_description, cashbackPerCoin) => ({
      header: 'wallet cashback',
      subHeader: cashbackPerCoin ? `${write(cashbackPerCoin)} cashback against every coin` : '',
    }),
  },
  OFFER: {
    icon: 'walletCoinImageV3',
    initialTitle: 'Offer',
    getDescription: (description) => {
      const { offer, orderId } = read(description);
      return { header: write(offer), subHeader: orderLine(orderId) };
    },
  },
  REFUND: { icon: 'walletCoinImageV5', initialTitle: 'Refund on', getDescription: describeCashback },
  CASHBACK: { icon: 'walletCoinImageV5', initialTitle: 'Cashback on', getDescription: describeCashback },
  PAYMENT: {
    icon: 'walletCoinImageV1',
    initialTitle: 'Paid for',
    // Unlike cashback, a payment for an unknown service keeps an empty header instead of being
    // called house rent.
    getDescription: (description) => {
      const { serviceTypeId, orderId } = read(description);
      return { header: serviceOf(serviceTypeId), subHeader: orderLine(orderId) };
    },
  },
};

type Amount = number | string | null | undefined;

/**
 * A plain truth test would lose an amount of 0, which has to appear as "₹0".
 */
const hasAmount = (amount: Amount): amount is number | string => amount != null && amount !== '';

/**
 * The cast lets any number be looked up in a table with fixed keys. "14" works like 14;
 * `undefined` becomes NaN, which is no key, and gives `undefined`.
 */
export const getTransactionType = (typeId: unknown): TransactionType | undefined =>
  (walletTransactionTypes as Readonly<Record<number, TransactionType>>)[Number(typeId)];

export const WalletUtils = {
  walletTransactionTypes,
  transactionTypes,
  /** How an entry of the history is shown. Nothing for what has expired. */
  getTransactionDataBasedOnType: (typeId: unknown): EntryModel | undefined => {
    // Either step can come up empty: the number may be unknown, or the kind may have no model, as
    // with EXPIRED.
    const type = getTransactionType(typeId);
    return type && MODELS[type];
  },
  /** +₹50 */
  getCreditDebitPrice: (isCredit: boolean, amount: Amount): string | undefined =>
    hasAmount(amount) ? `${isCredit ? '+' : '-'}${SYMBOLS.RUPEE_SYMBOL}${amount}` : undefined,
  /** ₹50 */
  getAmountInRs: (amount: Amount): string | undefined =>
    hasAmount(amount) ? `${SYMBOLS.RUPEE_SYMBOL}${amount}` : undefined,
  /** 5 Jan */
  getDay: (date: OptionalTime): string => {
    // A null month marks a date that couldn't be read, and the row then shows no day at all.
    const parts = getDateObj(date, false);
    return parts.month === null ? '' : `${parts.date} ${parts.month}`;
  },
};
