import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { componentStrings } from '../dashboard/dashboardNames';
import { commonStrings } from '../dashboard/dashboardStrings';
import { scrollToSection } from '../dashboard/layoutConfigHandler';
import { isCuratedLocked } from './isCuratedLocked';
import { PlanHomesPage } from './PlanHomesPage';

/** Until the page beneath is there again and can scroll, in milliseconds. */
const WAY_BACK = 400;

/** The homes that were picked for the buyer. Some plans only show that there are any. */
export const ViewAllCuratedProperty = () => {
  const navigation = useSuiteNavigation();
  const { hits = [] } = useSuiteSelector(({ tenantMonitization }) => tenantMonitization.curatedList);
  const isLocked = useSuiteSelector(isCuratedLocked);
  return (
    <PlanHomesPage
      emptyText={commonStrings.EMPTY_SMART_SUGGESTION}
      homes={hits as readonly ListingHit[]}
      isLocked={isLocked}
      onUnlock={() => {
        // The upgrades stand on the dashboard, beneath this page.
        navigation.goBack();
        setTimeout(
          () => scrollToSection(componentStrings.TP_UPGRADE_PLANS, componentStrings.TP_SMART_RECOMM),
          WAY_BACK,
        );
      }}
      source="curated_list_tp"
      title={commonStrings.SMART_RECOMMENDATION}
    />
  );
};
