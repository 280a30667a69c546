/*
 * Reads the insurance pages' state. Plain fields are picked through `pages`, while the selectors
 * of the policies search or filter the list that `gePoliciesData` returns. The order is memoised:
 * it lays the user's name over any name in the order and keeps the same object until one of the
 * two changes.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getUserName } from '@tavreno/common/domain/accounts/UserSelectors';
import type { Asked } from '@tavreno/common/frame/network/requestStatus';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { InsurancePagesState } from './insurance';
import { getInsuranceRenewalEnabled } from './insuranceExperiments';
import type { InsuranceState as State } from './InsuranceState';
import type { OrderId, Policy } from './insuranceTypes';
import { isPolicyExpired } from './isPolicyExpired';

/**
 * Typed by the field's name, so `pages('faqs')` makes a selector with that field's own type.
 */
const pages =
  <Name extends keyof InsurancePagesState>(name: Name) =>
  ({ insurance }: State): InsurancePagesState[Name] =>
    insurance[name];

const gePoliciesData = pages('policies');

/**
 * Policies of these plans stay out of the active and the expired list alike, but `getPolicy` and
 * `getInsurancePolicies` still give them.
 */
const WITHDRAWN_PLANS: readonly unknown[] = [4, 5];
const isListed = ({ order }: Policy): boolean => !WITHDRAWN_PLANS.includes(order.insurancePlanId);

export const InsuranceSelectors = {
  gePoliciesData,
  /** An empty record, not a list, when there are none. */
  getInsurancePolicies: (state: State): readonly Policy[] | Readonly<Record<string, never>> =>
    gePoliciesData(state).length ? gePoliciesData(state) : EMPTY_STATE.OBJECT,
  /** Whether the policies were asked for, have come or have failed. */
  getPoliciesRequest: ({ insurance }: State): Asked => insurance.requests.policies,
  // Both ids are compared as text, so 12 finds an order stored as '12'. Without a match the result
  // is undefined.
  getPolicy:
    (orderId: OrderId) =>
    (state: State): Policy | undefined =>
      gePoliciesData(state).find(({ order }) => String(order.orderId) === String(orderId)),
  // Not memoised by their list alone: a policy ends while the app runs.
  geActivePoliciesData: (state: State): readonly Policy[] =>
    gePoliciesData(state).filter((policy) => isListed(policy) && !isPolicyExpired(policy)),
  // The counterpart of the active list, parted from it by `isPolicyExpired` alone. Each call
  // builds a new array.
  geExpiredPoliciesData: (state: State): readonly Policy[] =>
    gePoliciesData(state).filter((policy) => isListed(policy) && isPolicyExpired(policy)),
  getInsuranceTestimonialsData: pages('testimonials'),
  getInsuranceMediaCoverageData: pages('mediaCoverage'),
  getInsurancefaqsData: pages('faqs'),
  getInsuranceSuccessState: pages('successState'),
  /** The order being bought, in the payer's name. */
  getInsuranceOrder: createSelector([pages('insuranceData'), getUserName], (order, name) => ({
    ...order,
    name,
  })),
  getInsuranceRenewalEnabled,
  getInsuranceCheckBox: ({ pocReducer }: State): boolean => pocReducer.isInsuranceCheckobox,
};
