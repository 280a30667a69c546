import { numberOfDaysBetweenTwoDateTimeStamps } from '@tavreno/common/shared/dates/dateDifferences';
import { fieldsOf, numberIn, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { Refused } from '../shared/Refused';
import {
  isClaimed,
  isExpired,
  isValidAmountToClaim,
  type CardEntries,
  type CardEntry,
  type CouponCardRecord,
  type RewardCardRecord,
  type RewardItem,
} from './rewardCards';

type Id = number | string;

const daysLeft = (status: string | undefined, end: RewardItem['expirationDate']): number | null => {
  if (isExpired(status) || end == null) return null;
  const days = numberOfDaysBetweenTwoDateTimeStamps(Date.now(), end);
  return Number.isNaN(days) ? null : days;
};

const shared = (item: RewardItem) => ({
  orderId: item.entityId,
  mainOrderId: item.orderId,
  status: item.rewardStatus,
  createdAt: item.createdAt,
  updatedAt: item.updatedAt,
  jackpotCard: item.jackpotCard,
  amount: item.discount,
  expiredAt: item.expiredAt,
  paymentStatus: item.status,
  expirationDate: item.expirationDate,
  claimedAfterExpiration: item.claimedAfterExpiration,
  rentType: item.rentType,
});

export const lateCardOf = (item: RewardItem): RewardCardRecord => shared(item);

export const scratchCardOf = (item: RewardItem): RewardCardRecord => ({
  ...shared(item),
  noOfDaysLeftForExpiry: daysLeft(item.rewardStatus, item.expirationDate),
  walletAmountExpirationDate: item.walletAmountExpirationDate,
});

export const couponCardOf = (item: RewardItem): CouponCardRecord => ({
  ...shared(item),
  jackpotCard: item.jackpotCard ?? false,
  noOfDaysLeftForExpiry: daysLeft(item.rewardStatus, item.expirationDate),
  isExpiredAfterClaimed: item.isExpiredAfterClaimed,
  couponId: item.couponId,
  rewardCode: item.rewardCode ?? 'null',
});

/** A claimed card that held next to nothing isn't worth a place in a list. */
export const isMiss = ({ rewardStatus, discount }: RewardItem): boolean =>
  isClaimed(rewardStatus) && !isValidAmountToClaim(discount ?? 0);

export const entriesOf = <Card>(
  items: readonly RewardItem[],
  idOf: (item: RewardItem) => Id | undefined,
  cardOf: (item: RewardItem) => Card,
): CardEntries<Card> =>
  Object.fromEntries(items.map((item) => [String(idOf(item)), { data: cardOf(item), error: {} }]));

/** Pages may come in any order, and tell of a card that is there: the newer word counts. The first page leads. */
export const joinPage = <Item>(
  list: readonly Item[],
  page: readonly Item[],
  start: number,
  idOf: (item: Item) => unknown,
): readonly Item[] => {
  const joined = new Map((start === 0 ? [] : list).map((item) => [idOf(item), item]));
  for (const item of page) joined.set(idOf(item), item);
  for (const item of list) if (!joined.has(idOf(item))) joined.set(idOf(item), item);
  return [...joined.values()];
};

/** How far a list has come. A page without cards is its end, whatever the total says. */
export const countWith = (before: number, start: number, fetched: number, total: number): number =>
  Math.max(before, fetched ? start + fetched : total);

/** What is newly known of a card joins what was; a failure takes nothing away. */
export const joinEntry = <Card extends RewardCardRecord>(
  before: CardEntry<Card> | undefined,
  { data, error }: CardEntry<Card>,
): CardEntry<Card> => ({ data: data ? { ...before?.data, ...data } : before?.data, error });

/** The card in an answer about a single one. Whoever waits for one that isn't there hears so. */
export const readCard = (answer: unknown): AnswerFields => {
  const card: RewardCardRecord = fieldsOf(fieldsOf(answer).data);
  if (!textOf(card.status)) throw new Refused('no card');
  return card.noOfDaysLeftForExpiry === undefined && card.expirationDate != null
    ? { ...card, noOfDaysLeftForExpiry: daysLeft(card.status, card.expirationDate) }
    : card;
};

/** A claim that came too late is marked so. Only a card that tells its amount was opened: it may hold a win. */
export const readClaimedCard = (answer: unknown): AnswerFields => {
  const card: RewardCardRecord = readCard(answer);
  if (numberIn(card.amount) === undefined) throw new Refused('no amount');
  return isExpired(card.status) ? { ...card, claimedAfterExpiration: true } : card;
};

/** Rupees above which a claim changes what the payer has. */
const NOTHING = 1;
export const hasWon = ({ status, amount = 0 }: RewardCardRecord): boolean =>
  !isExpired(status) && amount > NOTHING;
