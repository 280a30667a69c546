import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Hourglass from 'lucide-react-native/icons/hourglass';
import { orderTypes, TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { getDaysDiff } from '@tavreno/common/shared/dates/dateDifferences';
import { parseDateForDtMonYr } from '@tavreno/common/shared/dates/formatDate';
import { instant, type OptionalTime } from '@tavreno/common/shared/dates/instant';
import { TRANSACTION_INFO_STRINGS } from '@tavreno/common/shared/strings/orderStrings';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import type { TitleObject } from './statusTitles';
import { getCardTitle } from './transactionTexts';
import { isProtection, type TransactionRecord } from './transactionRecord';

export const STATUS_ICON = { active: CircleCheck, expiring: Hourglass, expired: CircleX } as const;

/** Fewer days than these are left. */
export const rentProtectExpiringDays = 7;

/** Whether a policy still holds. Nothing without an end. */
export const getPolicyStatus = (endDate: OptionalTime) => {
  const days = endDate == null ? NaN : getDaysDiff(Date.now(), endDate);
  if (days >= 0 && days < rentProtectExpiringDays)
    return {
      icon: STATUS_ICON.expiring,
      text: TRANSACTION_INFO_STRINGS.EXPIRING_SOON,
      color: COLORS.yellow6,
    };
  if (days > 0)
    return { icon: STATUS_ICON.active, text: TRANSACTION_INFO_STRINGS.ACTIVE, color: COLORS.seafoamBlue };
  if (days < 0)
    return { icon: STATUS_ICON.expired, text: TRANSACTION_INFO_STRINGS.EXPIRED, color: COLORS.darkPink2 };
  return undefined;
};

/** The last day on which a policy can be cancelled: the one before it begins. */
export const rentProtectExpiryDate = (policyStartDate: OptionalTime): string =>
  policyStartDate == null ? '' : parseDateForDtMonYr(instant(policyStartDate).valueOf() - 1);

export const getTransactionOrderType = ({ order }: TransactionRecord): string => order.orderType;

/** Rent and other payments to a payee say themselves what they are. */
const UNLABELLED: readonly string[] = [orderTypes.TAVRENO_RENT];

/** What stands over the state of a payment in the older list, if anything. */
export const checkForTransactionOrderType = (
  record: TransactionRecord,
  orderTypeOf = getTransactionOrderType,
): string => {
  const { rentTypeId, insurancePlanId } = record.order;
  const orderType = orderTypeOf(record);
  return UNLABELLED.includes(orderType) ? '' : getCardTitle(orderType, rentTypeId, insurancePlanId);
};

/** There is more to see of a policy once it was paid for. */
export const shouldShowInsuranceDetailBtn = (
  { order }: TransactionRecord,
  { status }: Pick<TitleObject, 'status'>,
): boolean => isProtection(order.orderType) && status !== TMstatus.ERROR;
