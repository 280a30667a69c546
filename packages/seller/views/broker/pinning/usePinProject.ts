/*
 * Gives screens a function that starts the pinning of a project. The project goes into the store,
 * then the package is asked for its balance, and only with some left does the pinning screen open.
 */
import { trackEvent } from '../../shared/analytics';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { setSelectedProjectDetails } from './pinningActions';
import type { PinningProject } from './PinningProject';
import { usePinningPackage } from './usePinningPackage';

const { EVENT_ACTION, EVENT_CATEGORY } = Analytics;

/** Leads from a project to its pinning, while there are any left. */
export const usePinProject = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const { opportunityId, ifAnyLeft } = usePinningPackage();
  return (project: PinningProject): void => {
    // The route takes no parameters, so the project has to be stored before navigating. It is
    // stored even if none are left.
    dispatch(setSelectedProjectDetails(project));
    ifAnyLeft(() => {
      if (project.isFromRecommendedSection)
        trackEvent(EVENT_CATEGORY.NP_PINNING_DIY, EVENT_ACTION.SEE_ALL_RECOMMENDED_PROPERTIES_CLICKED, {
          opportunityId,
        });
      navigation.navigate('ADD_NEW_PROJECT_PINNING');
    });
  };
};
