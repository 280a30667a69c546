import { orderStatus } from '@tavreno/common/shared/constants/orderTypes';
import { getDaysDiff } from '@tavreno/common/shared/dates/dateDifferences';
import { rentProtectExpiringDays } from '../../transactions/policyStatus';
import type { Policy } from '../insuranceTypes';

const ENDED_BADLY: readonly string[] = [
  orderStatus.PAYMENT_FAILED,
  orderStatus.REFUND_INITIATED,
  orderStatus.REFUND_SUCCESSFUL,
];

/** What there is to do: a policy that ends is renewed, one that never began is bought again. */
export const nextStepOf = ({ order }: Policy): 'renew' | 'buy' | undefined => {
  const { status, policyEndDate } = order;
  if (ENDED_BADLY.includes(status)) return 'buy';
  if (status !== orderStatus.SUCCESS || policyEndDate == null) return undefined;
  return getDaysDiff(Date.now(), policyEndDate) < rentProtectExpiringDays ? 'renew' : undefined;
};
