import { getDaysDiff } from '@tavreno/common/shared/dates/dateDifferences';
import { trackEvent } from '../shared/analytics';
import { EA, EC, EL } from './insuranceEvents';
import type { PolicyDates } from './insuranceTypes';

/** A new policy is offered when the old one has no more than this many days left … */
const DAYS_LEFT = 9;
/** … or, of one without an end, when it began longer ago. */
const DAYS_HELD = 20;

const allowsAnother = ({ policyStartDate, policyEndDate }: PolicyDates): boolean => {
  if (policyEndDate) return getDaysDiff(Date.now(), policyEndDate) <= DAYS_LEFT;
  return !policyStartDate || getDaysDiff(policyStartDate) > DAYS_HELD;
};

/** Nothing when nobody has told which policies the payer has. */
const isEligible = (policies: readonly PolicyDates[] | null | undefined): boolean | undefined =>
  policies?.every(allowsAnother);

export const RentProtectUtils = {
  getDaysDiff,
  checkRentProtectEligibility: isEligible,
  /** Which protection the payer has added to the payment. */
  triggerInsuranceEvents: (rentProtect?: boolean, cyberInsurance?: boolean): void => {
    if (rentProtect || cyberInsurance)
      trackEvent(EC.INSURANCE_CTA, EA.CLICK, {
        insurance_type: rentProtect ? EL.RENT_PROTECT : EL.CYBER_SAFE,
      });
  },
};

export const CyberInsuranceUtils = { checkCyberInsuranceEligibility: isEligible };
