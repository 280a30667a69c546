/*
 * Reads the `mtp` slice without assuming that it, or any field of it, is there. Each selector
 * falls back to a value of the kind it promises, and the object fallbacks are one shared constant,
 * not a fresh `{}`, so a subscribed component sees no change while the data is missing.
 */
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { MtpState, TabTransactions } from './mtp';
import { filtersData } from './filtersData';
import type { TransactionRecord } from './transactionRecord';

/** The slice may be missing: others read it too. */
type State = { readonly mtp?: Partial<MtpState> } | undefined;

const getMtpTransactionsData = (state: State): MtpState['transactionData'] =>
  state?.mtp?.transactionData ?? EMPTY_STATE.OBJECT;

export const MTPSelectors = {
  getMtpTransactionsData,
  getDelayErrorModalDisplay: (state: State): boolean => state?.mtp?.displayDelayInPaymentError ?? false,
  getAddressDetailsModalDisplay: (state: State): boolean => state?.mtp?.displayAddressDetailModal ?? false,
  getMtpReceipts: (state: State): MtpState['receipts'] => state?.mtp?.receipts ?? EMPTY_STATE.OBJECT,
  // Falls back to the imported default filters, since readers expect the full shape and not an
  // empty object.
  getFiltersData: (state: State): MtpState['filtersData'] => state?.mtp?.filtersData ?? filtersData,
  getRentTransactionOnly: (state: State): Partial<TabTransactions> =>
    getMtpTransactionsData(state).TAVRENO_RENT ?? EMPTY_STATE.OBJECT,
  // A null, which `saveLastTransaction` carries when there is no payment, also becomes the empty
  // object. Test a field of the result, not the result itself.
  getLastTransaction: (state: State): Partial<TransactionRecord> =>
    state?.mtp?.lastTransaction ?? EMPTY_STATE.OBJECT,
  getDraftCardTransaction: (state: State): Partial<TransactionRecord> =>
    state?.mtp?.draftCardTransaction ?? EMPTY_STATE.OBJECT,
};
