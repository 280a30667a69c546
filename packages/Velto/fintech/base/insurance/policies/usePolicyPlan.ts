import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getSpecificInsurancePlan, type InsurancePlan } from '../insurancePlans';
import { insurancePlanIdMapper, type Policy } from '../insuranceTypes';

/** Older orders name no plan: their type tells it. */
export const planIdOf = ({ order }: Policy): number =>
  order.insurancePlanId ??
  (insurancePlanIdMapper as Readonly<Record<string, number | undefined>>)[order.orderType] ??
  0;

/** The plan of a policy, if it is still sold. */
export const usePolicyPlan = (policy: Policy): InsurancePlan | undefined =>
  useSuiteSelector(getSpecificInsurancePlan(planIdOf(policy)));
