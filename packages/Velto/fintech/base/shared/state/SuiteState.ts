import type { StateOf } from '@tavreno/common/frame/state/createBundleStore';
import type { veltoRootReducers } from '../../slices';

/** What the suite's store holds. */
export type SuiteState = StateOf<typeof veltoRootReducers>;

/** For readers that others call with a state of their own: any part of it may be missing. */
export type PartialSuiteState =
  { readonly [Name in keyof SuiteState]?: Partial<SuiteState[Name]> } | undefined;
