import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { componentStrings } from '../dashboard/dashboardNames';
import { commonStrings } from '../dashboard/dashboardStrings';
import { scrollToSection } from '../dashboard/layoutConfigHandler';
import { isCuratedLocked } from './isCuratedLocked';
import { PlanHomesPage } from './PlanHomesPage';

/** The homes that were picked for the buyer. Some plans only show that there are any. */
export const ViewAllCuratedProperty = () => {
  const navigation = useSuiteNavigation();
  const { hits = [], service } = useSuiteSelector(({ tenantMonitization }) => tenantMonitization.curatedList);
  const isLocked = useSuiteSelector(isCuratedLocked);
  const homes = hits as readonly ListingHit[];
  return (
    <PlanHomesPage
      emptyText={commonStrings.EMPTY_SMART_SUGGESTION}
      homes={service === SERVICE_TYPE.PG_LC ? homes.map((home) => ({ ...home, type: service })) : homes}
      isLocked={isLocked}
      onUnlock={() => {
        // The upgrades stand on the dashboard, beneath this page.
        navigation.goBack();
        scrollToSection(componentStrings.TP_UPGRADE_PLANS, componentStrings.TP_SMART_RECOMM);
      }}
      source="curated_list_tp"
      title={commonStrings.SMART_RECOMMENDATION}
    />
  );
};
