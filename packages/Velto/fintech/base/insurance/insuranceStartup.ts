import type { StartupRequests } from '@tavreno/common/domain/shell/StartupRequests';
import { CyberInsuranceAction } from './CyberInsuranceAction';
import { RentProtectActions } from './RentProtectActions';

/** A payment offers a protection only with its price. */
export const protectionsAtStart: StartupRequests = [
  RentProtectActions.fetchRentProtectDetails,
  () => CyberInsuranceAction.fetchCyberInsurance(),
];
