import type { CyberInsuranceState } from './cyberInsurance';
import { getCyberInsuranceShare } from './insuranceExperiments';
import { insuranceStartBucket } from './insuranceStartBucket';
import type { InsuranceState as State } from './InsuranceState';

interface Eligibilities {
  /** The two have just been worked out, and aren't in the state yet. */
  fromEpic?: boolean;
  isCyberInsuranceEligible?: boolean;
  isRentProtectEligibile?: boolean;
}

const cyber =
  <Name extends keyof CyberInsuranceState>(name: Name) =>
  ({ cyberInsurance }: State): CyberInsuranceState[Name] =>
    cyberInsurance[name];

export const CyberInsuranceSelectors = {
  getCyberInsuranceOrderId: cyber('cyberInsuranceOrderId'),
  getCyberInsuranceCheckBoxStatus: (state: State): boolean =>
    state.cyberInsurance.isCyberInsuranceSelected === true,
  getCyberInsuranceClaimSteps: cyber('claimSteps'),
  getCyberInsurancePrice: cyber('monthlyPrice'),
  /** Which of the two protections a payment offers: the cyber insurance, else that of the rent. Never both. */
  checkCyberInsuranceActiveToBeShown: (state: State, given: Eligibilities = {}): boolean => {
    const [isCyberEligible, isRentProtectEligible] = given.fromEpic
      ? [given.isCyberInsuranceEligible, given.isRentProtectEligibile]
      : [state.cyberInsurance.isCyberInsuranceEligible, state.rentProtect.isRentProtectEligible];
    if (!isCyberEligible) return false;
    return !isRentProtectEligible || insuranceStartBucket < getCyberInsuranceShare(state);
  },
};
