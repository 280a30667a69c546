import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { TRANSACTION_MSG } from '@tavreno/common/shared/strings/orderStrings';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getStatus, titleText } from '../../transactions/statusTitles';
import type { TransactionRecord } from '../../transactions/transactionRecord';

/** Bright enough for a dark card. */
const TONES: Readonly<Record<string, string | undefined>> = {
  [TMstatus.SUCCESS]: COLORS.green,
  [TMstatus.REFUND_SUCCESSFUL]: COLORS.green,
  [TMstatus.ERROR]: COLORS.red9,
};

/** How a payment stands, in words and colour. The words are empty while nothing has happened to it. */
export const statusLineOf = (record: TransactionRecord): { text: string; color: string } => {
  const { status, id } = getStatus(record);
  // A step that ended in a way that this app doesn't know yet has not worked.
  const isUnknown = !status && Boolean(record.orderStatus.at(-1)?.statusId);
  if (isUnknown) return { text: TRANSACTION_MSG.PAYMENT_FAILED, color: COLORS.red9 };
  return { text: titleText(status, id, record), color: TONES[status ?? ''] ?? COLORS.yellow7 };
};
