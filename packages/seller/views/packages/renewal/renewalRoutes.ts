/*
 * Types the params of the renewal screens; `createOpportunity` is a live function, so these params
 * can't be serialized.
 */
import type { CreateOpportunity, Opportunity } from './opportunity';
import type { MonetizationPackage } from './readMonetization';

export interface RenewalRoutes {
  CAPTURE_SELLER_DETAILS_SCREEN: {
    createOpportunity: CreateOpportunity;
    oppPayload: Opportunity;
    language?: string;
  };
  /** What a package does for a seller. */
  RENEWAL_FEATURES: { item: MonetizationPackage };
}
