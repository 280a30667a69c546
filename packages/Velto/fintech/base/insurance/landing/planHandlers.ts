import type { InsurancePlan } from '../insurancePlans';

/** What a list of plans can do with one. */
export interface PlanHandlers {
  openInsuranceDetailsModal: (plan: { type: string; id: number }) => void;
  handleBuyInsurance: (plan: InsurancePlan) => void;
}

export interface PlanItemProps extends PlanHandlers {
  plan: InsurancePlan;
}
