import type { TransactionRecord } from '../transactions/transactionRecord';

export interface SupportRoutes {
  /** The payments that somebody may ask about. */
  HELP_TRANSACTION_LIST_SCREEN: { userName?: string } | undefined;
  /** The chat about one of them. */
  HS_CHAT_SCREEN: { data: TransactionRecord };
  /** A letter to our support about an order. */
  supportForm: { orderId: number | string; serviceName?: string };
  /** In place of paying, while it isn't possible. Support and profile stay at hand in the other tabs. */
  PAYMENTS_MAINTENANCE_SCREEN: { tabName?: string } | undefined;
}
