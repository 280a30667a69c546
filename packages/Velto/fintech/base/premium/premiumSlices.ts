/*
 * Gathers the premium state slices into one object keyed by their import names; the checkout
 * slices are spread last, so theirs win on a shared key.
 */
import { tpCheckoutSlices } from './checkout/tpCheckoutSlices';
import { tpRevampV2 } from './pageV2/state/tpRevampV2';
import { nonNpoState } from './state/nonNpoState';
import { npoListing } from './state/npoListing';
import { tenantMonitization } from './state/tenantMonitization';
import { tpGuidedFlow } from './state/tpGuidedFlow';
import { tpTelesales } from './state/tpTelesales';

export const premiumSlices = {
  tenantMonitization,
  tpGuidedFlow,
  tpTelesales,
  tpRevampV2,
  nonNpoState,
  npoListing,
  ...tpCheckoutSlices,
};
