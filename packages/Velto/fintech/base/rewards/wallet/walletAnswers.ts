/*
 * Shapes the raw answers of the wallet requests into the payloads that the reducer stores. Balance
 * and expiring amount spread the raw fields first, so the converted values win over them.
 */
import { numberOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { sumOf } from '../answeredData';
import { rowsOf } from '../rewardsPage';
import type { ExpiringBalance, HistoryPage, WalletBalance } from './WalletActions';

export const readBalance = (data: AnswerFields): WalletBalance => ({
  ...data,
  walletBalance: sumOf(data.walletBalance),
});

export const readExpiring = (data: AnswerFields): ExpiringBalance => {
  // A date of any other type becomes `undefined`, so readers meet only a number or a text.
  const { expirationDate: date } = data;
  return {
    ...data,
    amount: numberOf(data.amount),
    expirationDate: typeof date === 'number' || typeof date === 'string' ? date : undefined,
  };
};

/**
 * `start` comes from the page handed in, not from the data; the reducer needs it to choose between
 * replacing and appending.
 */
export const readHistory = (
  { transactions, totalAmount }: AnswerFields,
  page: Pick<HistoryPage, 'start' | 'rows'>,
  { totalCount }: AnswerFields,
): HistoryPage => ({
  ...page,
  data: rowsOf(transactions),
  totalCount: numberOf(totalCount),
  totalAmount: numberOf(totalAmount),
});
