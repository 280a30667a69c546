import { orderStatus } from '@tavreno/common/shared/constants/orderTypes';
import { getDaysDiff } from '@tavreno/common/shared/dates/dateDifferences';
import { rentProtectExpiringDays } from '../../transactions/policyStatus';
import type { Policy } from '../insuranceTypes';
import { isPolicyExpired } from '../isPolicyExpired';
import { planIdOf } from './usePolicyPlan';

const ENDED_BADLY: readonly string[] = [
  orderStatus.PAYMENT_FAILED,
  orderStatus.REFUND_INITIATED,
  orderStatus.REFUND_SUCCESSFUL,
];

/** The same protection has been bought since: who renewed or bought it once more would pay twice. */
const isFollowed = (policy: Policy, policies: readonly Policy[]): boolean => {
  const { orderId, policyEndDate } = policy.order;
  return policies.some((other) => {
    const { status, policyStartDate } = other.order;
    if (other.order.orderId === orderId || planIdOf(other) !== planIdOf(policy)) return false;
    if (status !== orderStatus.SUCCESS) return status === orderStatus.PAYMENT_SUCCESSFUL;
    return policyEndDate == null || policyStartDate == null
      ? !isPolicyExpired(other)
      : getDaysDiff(policyStartDate, policyEndDate) < rentProtectExpiringDays;
  });
};

/**
 * What there is to do: a policy that ends is renewed, unless it renews itself, one that never began is bought again. Not
 * when another of all the holder's policies has taken its place.
 */
export const nextStepOf = (policy: Policy, policies: readonly Policy[]): 'renew' | 'buy' | undefined => {
  const { status, policyEndDate, autoRenew } = policy.order;
  if (isFollowed(policy, policies)) return undefined;
  if (ENDED_BADLY.includes(status)) return 'buy';
  if (status !== orderStatus.SUCCESS || policyEndDate == null || autoRenew) return undefined;
  return getDaysDiff(Date.now(), policyEndDate) < rentProtectExpiringDays ? 'renew' : undefined;
};
