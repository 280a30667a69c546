import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import type { SuiteState } from './SuiteState';

/** Describes a request of the suite. */
export const suiteRequest = requestEpic.withTypes<SuiteState>();
