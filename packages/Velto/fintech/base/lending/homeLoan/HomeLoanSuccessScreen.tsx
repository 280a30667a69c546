/*
 * Shows the thanks after a home loan request and leaves the drawing to HomeLoanSuccessTemplate.
 * Its own work is the tracking and the two ways out, back and home. Both dispatch resetHomeLoans
 * before they navigate, so the old answers are dropped first.
 */
import { useEffect, useEffectEvent } from 'react';
import type { RouteProp } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isIos } from '@tavreno/common/platform/platform';
import { otherServicesStrings as texts } from '@tavreno/common/shared/strings/otherServicesStrings';
import { resetActionOnHomePressed } from '../../payrent/navigator/openInstead';
import { trackEvent } from '../../shared/analytics';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { SERVICE_IMAGES } from '../services/SERVICE_IMAGES';
import { HomeLoanActions } from './HomeLoanActions';
import { EA, EC } from './homeLoanEvents';
import { HomeLoans } from './HomeLoans';
import { HomeLoanSuccessTemplate } from './HomeLoanSuccessTemplate';

interface HomeLoanSuccessScreenProps {
  route: RouteProp<SuiteRoutes, 'HOME_LOANS_SUCCESS_SCREEN'>;
}

export const HomeLoanSuccessScreen = ({ route }: HomeLoanSuccessScreenProps) => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  // The params may be missing, and so may the function in them. The label is then undefined and
  // the events are still tracked.
  const label = () => route.params?.trackingLabels?.();

  // An effect event sees the latest label without being a dependency. The effect below can
  // therefore keep its empty list and note both events once per mount, not again when the route
  // changes.
  const noteSeen = useEffectEvent(() => {
    trackEvent(EC.HOME_LOANS_FLOW, EA.LEAD_PAGE_THANKS_SEEN, label());
    trackEvent(EC.POST_VELTO_CRF_HOOK, EA.HOOK_SEEN, label());
  });
  useEffect(() => noteSeen(), []);

  const goHome = (): void => {
    trackEvent(EC.HOME_LOANS_FLOW, EA.GO_TO_HOME_CTA_CLICKED, label());
    dispatch(HomeLoanActions.resetHomeLoans());
    resetActionOnHomePressed();
    // Only iOS goes on to the native side, where the status is set before the event that
    // navigates.
    if (!isIos()) return;
    NewBridgeModule.setVeltoStatus();
    NewBridgeModule.sendNavigationEvent({ action: 'navigateToHomeSearch' });
  };

  return (
    <HomeLoanSuccessTemplate
      bgImage={SERVICE_IMAGES.homeLoanThankYou}
      header={texts.requestForHomeLoanSent}
      hooksData={HomeLoans.propertyRelatedServices}
      onBack={() => {
        dispatch(HomeLoanActions.resetHomeLoans());
        backPress(navigation);
      }}
      onGoToHomePressed={goHome}
      showNewPlHook
      subHeader={texts.detailsSharedSuccessfully}
      successMessage={texts.yourRequestSubmittedSuccesfully}
      trackingSource="home_loan"
    />
  );
};
