/*
 * Connects the wallet actions to their requests. Balance and expiring amount are fetched with the
 * auth headers, unwrapped by `answeredData`, shaped by the readers and sent on as success actions.
 * The history goes through `rewardsPage`, which is given the action, the address and what to do
 * with a page.
 */
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { answeredData } from '../answeredData';
import { rewardsPage } from '../rewardsPage';
import { expiringBalanceUrl, walletBalanceUrl, walletHistoryUrl } from '../rewardsUrls';
import { WalletActions } from './WalletActions';
import { readBalance, readExpiring, readHistory } from './walletAnswers';

/**
 * A quick run of the same action ends in one request, as several places may ask at once.
 */
const PAUSE = 200;

const fetchWalletBalance = suiteRequest({
  on: WalletActions.fetchWalletBalance,
  debounce: PAUSE,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(walletBalanceUrl(), headersWithAuthToken(state)).pipe(answeredData),
  answer: readBalance,
  done: (data) => WalletActions.fetchWalletBalanceSuccess(readBalance(data)),
  // The reducer's cases don't touch the balance on this action, so the last one loaded stays; only
  // the loader ends.
  failed: () => WalletActions.fetchWalletBalanceFailure(null),
});

const fetchExpiringWalletBalance = suiteRequest({
  on: WalletActions.fetchExpiredWallerBalance,
  debounce: PAUSE,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(expiringBalanceUrl(), headersWithAuthToken(state)).pipe(answeredData),
  done: (data) => WalletActions.fetchExpiredWalletSuccess(readExpiring(data)),
  // Here the failure does change the data: the expiring amount goes back to null.
  failed: () => WalletActions.fetchExpiredWalletFailure(null),
});

const fetchWalletHistory = suiteRequest(
  rewardsPage({
    on: WalletActions.fetchWalletHistory,
    url: walletHistoryUrl,
    // Three arguments are needed because the entries and the total amount are in `data`, while the
    // total count is in the surrounding `answer`.
    came: (data, page, answer) => WalletActions.fetchWalletHistorySuccess(readHistory(data, page, answer)),
    failed: WalletActions.fetchWalletHistoryFail,
  }),
);

/** The payer's cashback. */
export const walletEpics = [fetchWalletBalance, fetchExpiringWalletBalance, fetchWalletHistory];
