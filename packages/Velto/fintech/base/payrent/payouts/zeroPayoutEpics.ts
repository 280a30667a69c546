/*
 * Turns failed-payout actions into back-end requests and their answers into state changes.
 * Fetching the list stores its ids and, if there are some, starts a lookup of each one's trial
 * transfer; the ids still pending then become the new verifying flags. Those flags feed back into
 * both steps, because a request that fails falls back on them. Sending a new account sets such a
 * flag, while the branch lookup runs apart from all this.
 */
import { catchError, forkJoin, map, of } from 'rxjs';
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import { fieldsOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { verifyIfsc } from '../payment/paymentUrls';
import { pennyDropStatusTypes, ZeroPayoutActions, type TransactionId } from './ZeroPayoutActions';

type Answer = { data?: unknown } | null;

const fetchFailedTransactions = (): string => rentPayUrl('v1/failed-payouts');
const checkPennyDropStatus = (id: TransactionId): string =>
  rentPayUrl(`v1/failed-payouts/${encodeURIComponent(id)}/penny-drop`);

/**
 * The id is encoded because it can be a string: "a/b" becomes "a%2Fb" and stays one path segment.
 */
const newAccountUrl = (id: TransactionId): string =>
  rentPayUrl(`v1/failed-payouts/${encodeURIComponent(id)}/account`);

const isId = (value: unknown): value is TransactionId =>
  typeof value === 'number' || typeof value === 'string';

/**
 * Entries whose transactionUuid is neither a number nor a string are dropped, so they count
 * neither for the callback nor for the lookups.
 */
const parseFailedTransactionData = (data: unknown): TransactionId[] =>
  recordsOf(data)
    .map(({ transactionUuid }) => transactionUuid)
    .filter(isId);

const failedNumberOfTransactions = suiteRequest({
  on: ZeroPayoutActions.fetchTotalFailedTransaction,
  request: (_action, state, { ajax }) =>
    ajax.get<Answer>(fetchFailedTransactions(), headersWithAuthToken(state)),
  // The callback runs before the returned actions are dispatched, so whoever is called must use
  // the number given; the state still holds the previous set.
  done: (answer, { payload }) => {
    const ids = parseFailedTransactionData(answer?.data);
    payload?.callback?.(ids.length);
    return [
      ZeroPayoutActions.setTotalFailedTransaction({ data: new Set(ids) }),
      ...(ids.length ? [ZeroPayoutActions.getTransactionsStatus(ids)] : []),
    ];
  },
  // Looks for a true value and not just for a key, since a flag can also be stored as false: { a:
  // false } lets the set be emptied, { a: true } keeps it. The callback gets 0 either way.
  failed: (_error, { payload }, { zeroPayoutFailure: { verifyingData } }) => {
    payload?.callback?.(0);
    // While an account is being tried, silence doesn't say that it was accepted.
    return Object.values(verifyingData).includes(true)
      ? undefined
      : ZeroPayoutActions.setTotalFailedTransaction({ data: new Set() });
  },
});

/** One that can't be looked up holds nobody else up, and stays as it was. */
const checkPennyDrops = suiteRequest({
  on: ZeroPayoutActions.getTransactionsStatus,
  overlap: 'latest',
  request: ({ payload: ids }, state, { ajax }) => {
    // forkJoin over an empty list completes without a value, so there would be no result to
    // handle.
    if (!ids.length) return undefined;
    // Reads the flag from before this lookup. That works because storing a new list of failed
    // payments leaves verifyingData as it is.
    const wasPending = (id: TransactionId): boolean => state.zeroPayoutFailure.verifyingData[id] === true;
    const isPending = (id: TransactionId) =>
      ajax.get<Answer>(checkPennyDropStatus(id), headersWithAuthToken(state)).pipe(
        map(({ response }) => textOf(fieldsOf(response?.data).status).toLowerCase()),
        // Silence doesn't say that the account was refused.
        map((status) => (status ? status === pennyDropStatusTypes.PENDING : wasPending(id))),
        catchError(() => of(wasPending(id))),
      );
    // forkJoin gives one result once all lookups have completed, and a single error would end it
    // for all, hence the catchError inside each. With a pending, b failing unflagged and c
    // completed, the response is [["a", true]].
    return forkJoin(ids.map((id) => isPending(id).pipe(map((isIt) => ({ id, isIt }))))).pipe(
      map((checked) => ({ response: checked.filter(({ isIt }) => isIt).map(({ id }) => [id, true]) })),
    );
  },
  // Ids that are no longer pending are left out instead of being set to false; the reducer
  // replaces the whole map, which removes their flags.
  done: (pending) => ZeroPayoutActions.setTransactionsStatus(Object.fromEntries(pending)),
});

const verifyNewIfsc = suiteRequest({
  on: ZeroPayoutActions.ifscCodeNew,
  overlap: 'latest',
  request: ({ payload }, _state, { ajax }) => ajax.get<Answer>(verifyIfsc(payload.ifscCode), defaultHeaders),
  // The code stored comes from the action that asked, since the answer is read for the bank and
  // branch names alone.
  done: (answer, { payload }) => {
    if (isEmpty(answer?.data)) return ZeroPayoutActions.ifscCodeErr();
    const { bankName, branchName } = fieldsOf(answer?.data);
    const address = `${textOf(bankName)}, ${textOf(branchName)}`;
    return ZeroPayoutActions.setNewAcIfsc({ ifsc: { code: payload.ifscCode, address } });
  },
  failed: () => ZeroPayoutActions.ifscCodeErr(),
});

/** Whoever waits tells a refusal. */
const tryNewAccount = suiteRequest({
  on: ZeroPayoutActions.validateAccountDetails,
  overlap: 'first',
  once: true,
  request: ({ payload: { transactionUuid, accountNumber, ifscCode } }, state, { ajax }) =>
    ajax.post<Answer>(
      newAccountUrl(transactionUuid),
      { accountNumber, ifscCode },
      headersWithAuthToken(state),
    ),
  // The account is stored after the back end has answered the post. The flag set with it keeps the
  // payment listed if a later fetch of the list fails.
  done: (_answer, { payload: { transactionUuid, accountNumber, ifscCode } }) => [
    ZeroPayoutActions.setNewBankAccountDetails({ transactionUuid, accountNumber, ifscCode }),
    ZeroPayoutActions.setIsVerifyingBankAccount({ transactionUuid, state: true }),
  ],
});

/** Payments whose money came back from the payee's bank. */
export const zeroPayoutEpics = [failedNumberOfTransactions, checkPennyDrops, verifyNewIfsc, tryNewAccount];
