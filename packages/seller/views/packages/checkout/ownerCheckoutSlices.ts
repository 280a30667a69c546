import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { ownerCheckout } from './ownerCheckout';
import type { OwnerCheckoutState } from './ownerCheckoutState';

/** Its type is written out, because the checkout knows the whole store. */
export const ownerCheckoutSlices: { customNonPocCheckout: Slice<OwnerCheckoutState> } = {
  customNonPocCheckout: ownerCheckout.slice,
};
