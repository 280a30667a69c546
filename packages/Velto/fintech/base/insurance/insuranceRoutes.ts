import type { InsuranceType, OrderId } from './insuranceTypes';

export interface InsurancePageParams {
  /** The protection that is opened at once. */
  type?: InsuranceType | '';
  /** The same, as the host tells it. */
  insuranceType?: InsuranceType | '';
  /** The policy that is opened at once, by its order. */
  orderId?: string;
  /** From where, for analytics. */
  from?: string;
  fromPage?: string;
}

export interface InsuranceRoutes {
  /** The protections, and the policies that somebody has. */
  InsuranceLandingPage: InsurancePageParams | undefined;
  /** What there is to know and to do about each policy. */
  INSURANCE_QUICK_LINKS: undefined;
  /** Who is insured by the policy of this order. */
  EDIT_PERSONAL_DETAILS: { orderId: OrderId };
  /** A protection that has just been paid. */
  INSURANCE_SCUCCESS_SCREEN: { orderId: OrderId };
}
