import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { tpCheckout } from './tpCheckout';
import type { TpCheckoutState } from './tpCheckoutState';

/** Its type is written out, because the checkout knows the whole store. */
export const tpCheckoutSlices: { customNonPocCheckout: Slice<TpCheckoutState> } = {
  customNonPocCheckout: tpCheckout.slice,
};
