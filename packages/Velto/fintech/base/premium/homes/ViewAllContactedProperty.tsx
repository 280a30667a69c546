import { useContactedHomes } from '../../search/saved/useContactedHomes';
import { componentStrings } from '../dashboard/dashboardNames';
import { PlanHomesPage } from './PlanHomesPage';

/** The homes whose sellers the buyer has contacted, also those that are gone. */
export const ViewAllContactedProperty = () => {
  const { homes, state, reload } = useContactedHomes();
  return (
    <PlanHomesPage
      emptyText="Homes whose sellers you contact gather here."
      homes={homes}
      onTryAgain={reload}
      source="contacted_list_tp"
      state={state}
      title={componentStrings.CONTACTED_PROPERTIES}
    />
  );
};
