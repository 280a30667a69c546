import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Clock from 'lucide-react-native/icons/clock';
import type { ComponentType } from 'react';
import { orderTypes, TMstatus, TMstatusMap } from '@tavreno/common/shared/constants/orderTypes';
import { TRANSACTION_MSG as M } from '@tavreno/common/shared/strings/orderStrings';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { isProtection, type TransactionRecord } from './transactionRecord';

/** Under the back end's numbers for how a step of the money stands. */
export const statusMap: Readonly<Record<number, string | undefined>> = {
  1: TMstatus.PENDING,
  2: TMstatus.SUCCESS,
  3: TMstatus.ERROR,
};

export const REFUND_DONE = 11;

const BY_ORDER: readonly string[] = [
  orderTypes.TENANT_MONETIZATION,
  orderTypes.RENT_PROTECT,
  orderTypes.CYBER_INSURANCE,
];

export interface DisplayStatus {
  readonly status?: string;
  /** The step at which the money is. */
  readonly id?: number;
}

/** How a payment stands: plans and policies by their order, all others by the last step of their money. */
export const getStatus = ({ order, orderStatus }: TransactionRecord): DisplayStatus => {
  if (BY_ORDER.includes(order.orderType)) return { status: TMstatusMap[order.status] };
  const step = orderStatus.at(-1);
  return step?.statusId ? { status: statusMap[step.statusId], id: step.stateId } : {};
};

type Titles = readonly [older: string, tabs: string];
const NONE: Titles = ['', ''];
const both = (text: string): Titles => [text, text];

/** What each state is called, in the older list and in the tabs. The chat about a payment speaks as the older list. */
const titlesOf = (
  status: string | undefined,
  stateId: number | undefined,
  { order, orderStatus }: TransactionRecord,
): Titles => {
  const isPlan = order.orderType === orderTypes.TENANT_MONETIZATION;
  const isPolicy = isProtection(order.orderType);
  const isRefund = stateId === REFUND_DONE;
  switch (status) {
    case TMstatus.SUCCESS:
      if (isPlan) return both(M.WOW_PAID_SUCCESS);
      if (isPolicy)
        return [M.PURCHASE_SUCCESSFUL, order.policyNumber ? M.PURCHASE_SUCCESSFUL : M.POLICY_PENDING];
      if (isRefund) return [M.REFUND_PROCESSED, M.REFUND_SUCCESSFUL];
      return [
        M.PAYMENT_PROCESSED_TO_LANDLORD,
        order.orderType === orderTypes.CREDIT_PLUS_SUBSCRIPTION
          ? otherServicesStrings.active
          : M.PAYMENT_SUCCESSFUL,
      ];
    case TMstatus.REFUND_INITIATED:
      return isPlan || isPolicy ? both(M.REFUND_IN_PROCESS) : NONE;
    case TMstatus.REFUND_SUCCESSFUL:
      return isPlan || isPolicy ? both(M.REFUND_PROCESSED) : NONE;
    case TMstatus.PENDING:
      if (isPolicy) return both(M.INSURANCE_IN_PROGRESS);
      if (isRefund) return [M.REFUND_IN_PROCESS, M.REFUND_INITIATED];
      return [M.PAYMENT_IN_PROCESS, orderStatus.length < 3 ? M.PAYMENT_INITIATED : M.PAYMENT_PROCESSING];
    case TMstatus.ERROR:
      return [M.PAYMENT_FAILED, M.PAYMENT_FAILED_D];
    default:
      return NONE;
  }
};

type TitleOf = (status: string | undefined, stateId: number | undefined, record: TransactionRecord) => string;

export const titleText: TitleOf = (...state) => titlesOf(...state)[0];
export const getStatusTitle: TitleOf = (...state) => titlesOf(...state)[1];

interface StatusLook {
  readonly color: string;
  /** Where the page is dark. */
  readonly onDark?: string;
  readonly image: ComponentType<{ color: string; size: number }>;
}

const DONE: StatusLook = { color: COLORS.green5, onDark: COLORS.green_36, image: CircleCheck };
const UNDER_WAY: StatusLook = { color: COLORS.yellow7, image: Clock };
const FAILED: StatusLook = { color: COLORS.red4, image: CircleAlert };

const LOOKS: Readonly<Record<string, StatusLook | undefined>> = {
  [TMstatus.SUCCESS]: DONE,
  [TMstatus.REFUND_SUCCESSFUL]: DONE,
  [TMstatus.PENDING]: UNDER_WAY,
  [TMstatus.REFUND_INITIATED]: UNDER_WAY,
  [TMstatus.ERROR]: FAILED,
};

export interface TitleObject extends Omit<StatusLook, 'onDark'> {
  readonly title: string;
  readonly status: string;
}

/** How a payment stands, in words and colour: those of the dark tabs, or of the older list. */
export const getTitleObj = (record: TransactionRecord, isOlder = false): TitleObject => {
  const { status = '', id } = getStatus(record);
  const { color, onDark = color, image } = LOOKS[status] ?? UNDER_WAY;
  const title = (isOlder ? titleText : getStatusTitle)(status, id, record);
  return { title, color: isOlder ? color : onDark, image, status };
};
