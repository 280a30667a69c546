import { numberOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { answeredData } from '../answeredData';
import { rewardsPage, rowsOf } from '../rewardsPage';
import { expiringBalanceUrl, walletBalanceUrl, walletHistoryUrl } from '../rewardsUrls';
import { WalletActions, type ExpiringBalance, type WalletBalance } from './WalletActions';

const PAUSE = 200;

const readBalance = (data: AnswerFields): WalletBalance => ({
  ...data,
  walletBalance: numberOf(data.walletBalance),
});

const fetchWalletBalance = suiteRequest({
  on: WalletActions.fetchWalletBalance,
  debounce: PAUSE,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(walletBalanceUrl(), headersWithAuthToken(state)).pipe(answeredData),
  answer: readBalance,
  done: (data) => WalletActions.fetchWalletBalanceSuccess(readBalance(data)),
  failed: () => WalletActions.fetchWalletBalanceFailure(null),
});

const readExpiring = (data: AnswerFields): ExpiringBalance => {
  const { expirationDate: date } = data;
  return {
    ...data,
    amount: numberOf(data.amount),
    expirationDate: typeof date === 'number' || typeof date === 'string' ? date : undefined,
  };
};

const fetchExpiringWalletBalance = suiteRequest({
  on: WalletActions.fetchExpiredWallerBalance,
  debounce: PAUSE,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(expiringBalanceUrl(), headersWithAuthToken(state)).pipe(answeredData),
  done: (data) => WalletActions.fetchExpiredWalletSuccess(readExpiring(data)),
  failed: () => WalletActions.fetchExpiredWalletFailure(null),
});

const fetchWalletHistory = suiteRequest(
  rewardsPage({
    on: WalletActions.fetchWalletHistory,
    url: walletHistoryUrl,
    came: ({ transactions, totalAmount }, page, { totalCount }) =>
      WalletActions.fetchWalletHistorySuccess({
        ...page,
        data: rowsOf(transactions),
        totalCount: numberOf(totalCount),
        totalAmount: numberOf(totalAmount),
      }),
    failed: WalletActions.fetchWalletHistoryFail,
  }),
);

/** The payer's cashback. */
export const walletEpics = [fetchWalletBalance, fetchExpiringWalletBalance, fetchWalletHistory];
