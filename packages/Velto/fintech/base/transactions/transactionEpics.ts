/*
 * Turns actions about payments, receipts, payment modes and policies into requests, and their
 * outcomes into store actions, callbacks and toasts. Every answer with payments goes through
 * readTransactions, which drops records without an order but still counts them. Callers that want
 * the data directly pass a callback, which gets null first on success and the error alone on
 * failure.
 */
import { API_ERROR_MSG } from '@tavreno/common/shared/strings/outcomeStrings';
import { fieldsOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewAdvancedToast, showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { InsuranceActions } from '../insurance/InsuranceActions';
import { togglePOCFullScreenLoader } from '../payrent/state/POCActions';
import { cancelRentProtect } from '../premium/premiumPlanActions';
import { headersWithAuthToken } from '../shared/headersWithAuthToken';
import { suiteRequest } from '../shared/state/suiteRequest';
import { MTPActions } from './MTPActions';
import { MTPSelectors } from './MTPSelectors';
import { parseTransactionsData } from './parseTransactionsData';
import { TransactionActions } from './TransactionActions';
import { transactionLists } from './transactionLists';
import { readTransactions } from './transactionRecord';
import { transactionStrings } from './transactionStrings';
import { cancelPolicyUrl, documentUrl, paymentModesUrl, transactionsUrl } from './transactionsUrls';

const { COMMON_ERROR } = API_ERROR_MSG;

const fetchPage = suiteRequest({
  on: MTPActions.fetchTransactions,
  overlap: 'latest',
  // Overlap is judged for each order type, so loading one tab does not displace the request of
  // another.
  key: ({ payload }) => payload.orderType,
  request: ({ payload: { start, isConsumeFilterData, ...query } }, state, { ajax }) => {
    // The filters come either from the store or from the action itself, never from both.
    const filtersData = isConsumeFilterData ? MTPSelectors.getFiltersData(state) : query.filtersData;
    return ajax.get<unknown>(transactionsUrl({ ...query, filtersData }, start), headersWithAuthToken(state));
  },
  done: (answer, { payload }, state) => {
    const { start, orderType, callback, disableStoringToStore } = payload;
    // Without a total from the back end, what has come so far counts as all: a start of 20 and 10
    // received give 30. The total then equals the next start.
    const { data, received, totalCount = start + received } = readTransactions(answer);
    // A start of 0 begins with nothing, so a reload replaces the old sections. Later pages are
    // joined to those already stored for the order type.
    const known = start ? MTPSelectors.getMtpTransactionsData(state)[orderType]?.data : [];
    const sections = parseTransactionsData(data, known);
    callback?.(null, { data, totalCount }, sections);
    // The next start counts what was sent, not what was kept. If one of 10 records has no order,
    // the start still moves by 10; otherwise the next page would repeat a record.
    return disableStoringToStore
      ? undefined
      : MTPActions.fetchTransactionsSuccess(orderType, sections, start + received, totalCount);
  },
  failed: (error, { payload: { orderType, callback, disableStoringToStore } }) => {
    callback?.(error);
    return disableStoringToStore ? undefined : MTPActions.fetchTransactionsError({ orderType });
  },
});

const fetchLatest = suiteRequest({
  on: MTPActions.fetchLatestTransaction,
  overlap: 'latest',
  // The single row is set after the payload is spread, so it overrides any number of rows asked
  // for.
  request: ({ payload }, state, { ajax }) =>
    ajax.get<unknown>(transactionsUrl({ ...payload, rows: 1 }, 0), headersWithAuthToken(state)),
  // With no payments the first item is undefined, and that is what gets saved.
  done: (answer) => MTPActions.saveLastTransaction(readTransactions(answer).data[0]),
});

/** A page for whoever asks. */
const fetchPayments = suiteRequest({
  on: TransactionActions.fetchTransactions,
  request: ({ payload: { start, rows, filter } }, state, { ajax }) =>
    ajax.get<unknown>(transactionsUrl({ rows, orderType: filter }, start), headersWithAuthToken(state)),
  // Returns no action: the page reaches only the callback and is not stored here.
  done: (answer, { payload: { start, callback } }) => {
    const { data, received, totalCount = start + received } = readTransactions(answer);
    callback?.(null, { data, totalCount });
  },
  failed: (error, { payload }) => payload.callback?.(error),
});

const fetchPaymentModes = suiteRequest({
  on: TransactionActions.fetchPaymentModesReq,
  overlap: 'latest',
  public: true,
  request: (_action, _state, { ajax }) => ajax.get<unknown>(paymentModesUrl()),
  done: (answer) => {
    const mapping = recordsOf(fieldsOf(answer).data);
    const paymentModeIds = mapping.map(({ paymentModeId }) => paymentModeId);
    return TransactionActions.savePaymentModes({ mapping, paymentModeIds });
  },
  // The payments show without the names of their modes.
  failed: () => TransactionActions.savePaymentModes({}),
});

/** A paper is made once; after that its address is known. */
const fetchReceipt = suiteRequest({
  on: MTPActions.fetchMtpReceipt,
  overlap: 'first',
  // One order can have several papers, so the key needs both the kind of paper and the order.
  key: ({ payload: { orderId, docUrl } }) => `${docUrl}/${orderId}`,
  begin: () => togglePOCFullScreenLoader(true),
  // Returning undefined sends no request when the address is already in the store; skipped then
  // hands that address to the callback.
  request: ({ payload: { orderId, docUrl, docTypeEnum } }, state, { ajax }) =>
    MTPSelectors.getMtpReceipts(state)[orderId]?.[docUrl]
      ? undefined
      : ajax.get<unknown>(documentUrl(docUrl, orderId, docTypeEnum), headersWithAuthToken(state)),
  skipped: ({ payload: { orderId, docUrl, callback } }, state) =>
    callback?.(MTPSelectors.getMtpReceipts(state)[orderId]?.[docUrl] ?? ''),
  // Without an address the callback is not called and nothing is stored, so a later try asks the
  // back end again.
  done: (answer, { payload: { orderId, docUrl, callback } }) => {
    const url = textOf(fieldsOf(fieldsOf(answer).data).absoluteUrl);
    if (!url) return showNewToast(transactionStrings.noPaper);
    callback?.(url);
    return MTPActions.setMtpReceipt(orderId, docUrl, url);
  },
  failed: () => showNewToast(COMMON_ERROR),
  ended: () => togglePOCFullScreenLoader(false),
});

const cancelPolicy = suiteRequest({
  on: cancelRentProtect,
  overlap: 'first',
  key: ({ payload }) => payload.orderId,
  once: true,
  request: ({ payload: { orderId, amount, comments } }, state, { ajax }) =>
    ajax.post<unknown>(cancelPolicyUrl(orderId), { amount, comments }, headersWithAuthToken(state)),
  done: (_answer, { payload }) => {
    payload.renderAgain?.();
    return showNewAdvancedToast({ message: transactionStrings.policyCancelled, longTimeToast: true });
  },
  // A status of 0 means that no HTTP answer arrived, so the outcome is unknown. Only then is the
  // page drawn again.
  failed: ({ status, response }, { payload }) => {
    const isUnknown = status === 0;
    // It may have gone through: the page shows how the policy stands now.
    if (isUnknown) payload.renderAgain?.();
    // The back end's own message comes first. Our text is used only without one, and it differs
    // between a refusal and an unknown outcome.
    return showNewAdvancedToast({
      message:
        textOf(fieldsOf(response).message) ||
        (isUnknown ? transactionStrings.policyMaybeCancelled : transactionStrings.policyNotCancelled),
      longTimeToast: true,
    });
  },
  // The tab of the protections may stand open beneath.
  ended: () => InsuranceActions.fetchInsurancePolicies(),
});

/** Finds the payer's payments and their papers. */
export const transactionEpics = [
  transactionLists.epic,
  fetchPage,
  fetchLatest,
  fetchPayments,
  fetchPaymentModes,
  fetchReceipt,
  cancelPolicy,
];
