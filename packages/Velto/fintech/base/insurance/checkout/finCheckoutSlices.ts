import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { finCheckout, type FinCheckoutState } from './finCheckout';

/** Its type is written out, because the checkout knows the whole store. */
export const finCheckoutSlices: { finCustomCheckoutReducer: Slice<FinCheckoutState> } = {
  finCustomCheckoutReducer: finCheckout.slice,
};
