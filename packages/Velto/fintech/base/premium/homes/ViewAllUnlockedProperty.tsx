import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { commonStrings } from '../dashboard/dashboardStrings';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { PlanHomesPage } from './PlanHomesPage';

/** The homes whose owners the plan has unlocked. */
export const ViewAllUnlockedProperty = () => (
  <PlanHomesPage
    emptyText="Homes that your plan unlocks gather here."
    homes={useSuiteSelector(TpPlanSelectors.getSubscribedProperties) as readonly ListingHit[]}
    source="unlocked_list_tp"
    title={commonStrings.YOUR_UNLOCKED_PROPERTIES}
  />
);
