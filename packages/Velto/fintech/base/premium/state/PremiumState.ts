import type { StateOf } from '@tavreno/common/frame/state/createBundleStore';
import type { SuiteState } from '../../shared/state/SuiteState';
import type { premiumSlices } from '../premiumSlices';

/** What the plan's selectors read of the suite's state. */
export type PremiumState = SuiteState & StateOf<typeof premiumSlices>;
