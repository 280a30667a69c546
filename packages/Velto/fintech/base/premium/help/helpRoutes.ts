import type { TransactionRecord } from '../../transactions/transactionRecord';

export interface HelpRoutes {
  /** The plan orders that somebody may ask about. */
  TP_HELP_SUPPORT_BOT: { userName?: string } | undefined;
  /** The chat about one of them. */
  TP_CHAT_SCREENS: { data: TransactionRecord };
}
