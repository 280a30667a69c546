import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { componentStrings } from '../dashboard/dashboardNames';
import { PlanHomesPage } from './PlanHomesPage';

/** The homes that the buyer has saved. */
export const ViewAllSavedProperty = () => {
  const homes = useSuiteSelector(({ favouritesDetails }) => favouritesDetails.data);
  return (
    <PlanHomesPage
      emptyText="Press the heart on a home, and you find it here."
      homes={homes as unknown as readonly ListingHit[]}
      source="saved_list_tp"
      title={componentStrings.SAVED_PROPERTIES}
    />
  );
};
