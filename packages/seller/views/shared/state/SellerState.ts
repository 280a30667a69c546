import type { StateOf } from '@tavreno/common/frame/state/createBundleStore';
import type { sellerSlices } from '../../slices';

/** What the seller app's store holds. */
export type SellerState = StateOf<typeof sellerSlices>;

/** For readers that others call with a state of their own: any part of it may be missing. */
export type PartialSellerState =
  { readonly [Name in keyof SellerState]?: Partial<SellerState[Name]> } | undefined;
