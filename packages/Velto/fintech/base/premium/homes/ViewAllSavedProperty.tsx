/*
 * Hands the saved homes, their loading state and the way to reload them from one hook to the
 * shared page of homes.
 */
import { useSavedHomes } from '../../search/saved/useSavedHomes';
import { componentStrings } from '../dashboard/dashboardNames';
import { PlanHomesPage } from './PlanHomesPage';

/** The homes that the buyer has saved. */
export const ViewAllSavedProperty = () => {
  const { homes, state, reload } = useSavedHomes();
  // Without isLocked, the cards keep their foot.
  return (
    <PlanHomesPage
      emptyText="Press the heart on a home, and you find it here."
      homes={homes}
      onTryAgain={reload}
      source="saved_list_tp"
      state={state}
      title={componentStrings.SAVED_PROPERTIES}
    />
  );
};
