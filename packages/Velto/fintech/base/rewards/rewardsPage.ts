/*
 * Builds the options of a paged request with auth headers, which differ by action, URL and answer
 * handler, and reads lists out of answers. An answer with data goes to came; empty data and errors
 * both end in failed, though only an error shows a toast.
 */
import type { ActionCreatorWithOptionalPayload, ActionCreatorWithoutPayload } from '@reduxjs/toolkit';
import type { RequestEpicOptions } from '@tavreno/common/frame/network/requestEpic';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { ACTION_FAILURE } from '@tavreno/common/shared/strings/outcomeStrings';
import { fieldsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { headersWithAuthToken } from '../shared/headersWithAuthToken';
import type { SuiteState } from '../shared/state/SuiteState';
import type { HistoryRequest } from './wallet/WalletActions';

const PAUSE = 500;
const ROWS = 10;

type PageAction = ActionCreatorWithOptionalPayload<HistoryRequest | undefined>;

interface Options {
  on: PageAction;
  url: (start: number, rows: number) => string;
  /**
   * The page carries start and rows with the defaults filled in; answer is the whole reply, for
   * fields beside data.
   */
  came: (data: AnswerFields, page: { start: number; rows: number }, answer: AnswerFields) => FluxAction;
  failed: ActionCreatorWithoutPayload;
}

/** The request for a page of what the payer holds, or has held. A page that was asked for twice comes once. */
export const rewardsPage = ({
  on,
  url,
  came,
  failed,
}: Options): RequestEpicOptions<PageAction, unknown, SuiteState> => ({
  on,
  overlap: 'latest',
  debounce: PAUSE,
  // A bare action asks for start 0 and 10 rows. The same defaults stand in done and must agree, or
  // came is told of a page that wasn't fetched.
  request: ({ payload: { start = 0, rows = ROWS } = {} }, state, { ajax }) =>
    ajax.get<unknown>(url(start, rows), headersWithAuthToken(state)),
  done: (received, { payload: { start = 0, rows = ROWS, cb } = {} }) => {
    const answer = fieldsOf(received);
    // Called without an error even when data is empty and failed follows.
    cb?.();
    return isEmpty(answer.data) ? failed() : came(fieldsOf(answer.data), { start, rows }, answer);
  },
  failed: (error, { payload }) => {
    payload?.cb?.(error);
    return [showNewToast(ACTION_FAILURE.SOMETHING_WENT_WRONG.MESSAGE), failed()];
  },
});

export const rowsOf = (list: unknown): AnswerFields[] => (Array.isArray(list) ? list.map(fieldsOf) : []);
