import { tpCheckoutSlices } from './checkout/tpCheckoutSlices';
import { nonNpoState } from './state/nonNpoState';
import { npoListing } from './state/npoListing';
import { tenantMonitization } from './state/tenantMonitization';
import { tpGuidedFlow } from './state/tpGuidedFlow';
import { tpTelesales } from './state/tpTelesales';

export const premiumSlices = {
  tenantMonitization,
  tpGuidedFlow,
  tpTelesales,
  nonNpoState,
  npoListing,
  ...tpCheckoutSlices,
};
