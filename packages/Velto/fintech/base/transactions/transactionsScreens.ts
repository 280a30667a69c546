/*
 * Ties each route of the history to its screen; the row type demands an entry for every route in
 * `TransactionsRoutes`.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { MyTransactionsScreen } from './history/MyTransactionsScreen';
import { TransactionHistoryScreen } from './older/TransactionHistoryScreen';
import type { TransactionsRoutes } from './transactionsRoutes';

export const transactionsScreens: ScreenRows<TransactionsRoutes> = {
  MTP_SCREEN: { getComponent: () => MyTransactionsScreen },
  MY_TRANSACTIONS: { getComponent: () => TransactionHistoryScreen },
};
