/*
 * Puts the insurance landing page into a tab of the home, with the parameters that the home holds
 * for it under `insurance`.
 */
import { isInsuranceEnabled } from '@tavreno/common/platform/buildConfig';
import type { PocTabRow } from '../../payrent/home/PocTabRow';
import { useHomeParams } from '../../payrent/home/useHomeParams';
import { POCSelectors } from '../../payrent/state/POCSelectors';
import { InsuranceLanding } from './InsuranceLanding';

const InsuranceTab = () => <InsuranceLanding {...useHomeParams().insurance} isTab />;

/** For the home of who has paid rent before. */
export const insuranceTab: PocTabRow = {
  route: 'insuranceTab',
  getComponent: () => InsuranceTab,
  // Both must hold; the state isn't looked at when the build has no insurance.
  isShown: (state) => isInsuranceEnabled() && POCSelectors.getIsReturningUser(state),
};
