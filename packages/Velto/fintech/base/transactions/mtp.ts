/*
 * Keeps the transactions of each tab together with the chosen filters, the addresses of papers,
 * two modal flags and two remembered transactions. A fetch marks its tab as loading, and its
 * success or error ends that, so each handler touches one tab and leaves the others as they were.
 * The handlers return new objects rather than change the old state.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { filtersData, type FiltersData } from './filtersData';
import { MTPActions } from './MTPActions';
import type { TransactionSection } from './parseTransactionsData';
import type { TransactionRecord } from './transactionRecord';

/**
 * The data is grouped by day, so its length isn't the number of orders: three orders on each of
 * two days make two sections.
 */
export interface TabTransactions {
  readonly data: readonly TransactionSection<TransactionRecord>[];
  readonly loading: boolean;
  readonly totalCount: number;
  /** Also where the next page begins. */
  readonly fetchedDataCount: number;
}

export interface MtpState {
  /** By the tab's type: what others show of it. */
  readonly transactionData: Readonly<Record<string, TabTransactions | undefined>>;
  readonly filtersData: FiltersData;
  /** Addresses of papers, by the order and the path of their kind. */
  readonly receipts: Readonly<Record<string, Readonly<Record<string, string>> | undefined>>;
  /** The payer tells us that the payee still waits. */
  readonly displayDelayInPaymentError: boolean;
  /** The payer tells the address for a rent receipt. */
  readonly displayAddressDetailModal: boolean;
  readonly lastTransaction: TransactionRecord | null;
  readonly draftCardTransaction: TransactionRecord | null;
}

const START: MtpState = {
  transactionData: {},
  filtersData,
  receipts: {},
  displayDelayInPaymentError: false,
  displayAddressDetailModal: false,
  lastTransaction: null,
  draftCardTransaction: null,
};

/**
 * Stands in for a tab that has no entry yet, and is what a cleared tab goes back to.
 */
const NOTHING: TabTransactions = { data: [], loading: false, totalCount: 0, fetchedDataCount: 0 };

/**
 * Lays the given fields over the tab and keeps its other ones. For a tab not seen before, {
 * loading: true } gives no data, counts of 0 and loading true.
 */
const withTab = (state: MtpState, type: string, tab: Partial<TabTransactions>): MtpState => ({
  ...state,
  transactionData: {
    ...state.transactionData,
    [type]: { ...(state.transactionData[type] ?? NOTHING), ...tab },
  },
});

/** What is known of the payer's history beside its lists. */
export const mtp: Slice<MtpState> = {
  reducer: createImmutableReducer<MtpState>(START, (on) => {
    // A fetch that isn't to be stored gets the very same state back, so its tab doesn't turn to
    // loading.
    on(MTPActions.fetchTransactions, (state, { orderType, disableStoringToStore }) =>
      disableStoringToStore ? state : withTab(state, orderType, { loading: true }),
    );
    // What came replaces the tab's fields and isn't joined to them here, so data that is to keep
    // earlier pages has to arrive already joined.
    on(MTPActions.fetchTransactionsSuccess, (state, { orderType, ...came }) =>
      withTab(state, orderType, { ...came, loading: false }),
    );
    // Rows and counts stay, so a failed later page doesn't take away the earlier ones.
    on(MTPActions.fetchTransactionsError, (state, { orderType }) =>
      withTab(state, orderType, { loading: false }),
    );
    // Leaves an empty entry under the type, while clearing all removes the entries themselves.
    on(MTPActions.clearTransactionsData, (state, type) => withTab(state, type, NOTHING));
    on(MTPActions.clearAllTransactionsData, (state) => ({ ...state, transactionData: {} }));

    on(MTPActions.updateFilters, (state, filters) => ({ ...state, filtersData: filters }));
    on(MTPActions.resetFilters, (state) => ({ ...state, filtersData }));
    // Merged on both levels, so a second paper of an order is added beside the first. An order
    // without papers begins from undefined, which spreads to nothing.
    on(MTPActions.setMtpReceipt, (state, { orderId, docUrl, url }) => ({
      ...state,
      receipts: { ...state.receipts, [orderId]: { ...state.receipts[orderId], [docUrl]: url } },
    }));
    on(MTPActions.toggleDelayPaymentModal, (state, displayDelayInPaymentError) => ({
      ...state,
      displayDelayInPaymentError,
    }));
    on(MTPActions.toggleAddressDetailsModal, (state, displayAddressDetailModal) => ({
      ...state,
      displayAddressDetailModal,
    }));
    on(MTPActions.saveLastTransaction, (state, lastTransaction) => ({ ...state, lastTransaction }));
    on(MTPActions.saveDraftCardTransaction, (state, draftCardTransaction) => ({
      ...state,
      draftCardTransaction,
    }));
    on(MTPActions.resetDraftCardTransaction, (state) => ({ ...state, draftCardTransaction: null }));
  }),
  onSignOut: 'clear',
};
