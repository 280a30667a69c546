import type { OpenPaymentsRoot } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import type { StateOf } from '@tavreno/common/frame/state/createBundleStore';
import type { PayrentState } from '../payrent/state/PayrentState';
import type { VeltoCommonState } from '../shell/restrictedUser/veltoCommonReducer';
import type { SuiteConfig } from '../shared/suiteConfig';
import type { insuranceSlices } from './insuranceSlices';

/** What the selectors of the protections read of the suite's state. */
export type InsuranceState = StateOf<typeof insuranceSlices> &
  PayrentState &
  OpenPaymentsRoot & { abTesting: SuiteConfig; veltoCommonReducer: VeltoCommonState };
