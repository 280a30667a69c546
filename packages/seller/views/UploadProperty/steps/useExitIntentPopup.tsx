/*
 * Returns a callback that tracks an owner’s try to leave, then shows the help popup with the label
 * it was given. Closing the popup is tracked in either case, but the screen is left only if the
 * user closed it.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { trackEvent } from '../../shared/analytics';
import { ExitIntentPopup } from '../../shared/ExitIntentPopup';
import { showModal } from '../../shared/modalBox';
import { getOwnerSupplyCallbackLeadScore } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import { getGaLabelsForOwnerSelfUpload } from '../state/uploadPropertySelectors';

interface ScreenProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
}

/** Offers help to an owner who leaves before the end. Once they have closed it, they are gone. */
export const useExitIntentPopup = ({ navigation }: ScreenProps) => {
  const { getState } = useStore<SellerState>();
  return (_ignored: unknown, label: Label): void => {
    // Read when the owner leaves, not when the page is drawn, so the event carries the latest
    // answers and the hook causes no redraws.
    const state = getState();
    // A commercial property sends a plain event without labels or lead score; the popup follows
    // for both kinds.
    if (BasicDetailsSelectors.getPropertyCategoryBD(state) === SELLER_CONSTANTS.COMMERCIAL_LC)
      trackEvent(EC.PYP, EA.PROPERTY_BACK_CLICKED);
    else {
      const lead_score = getOwnerSupplyCallbackLeadScore(state);
      trackEvent(EC.PYP, EA.CALL_BACK_REQ, {
        labels: { ...getGaLabelsForOwnerSelfUpload(state), lead_score },
      });
    }
    showModal({
      renderedComponent: () => <ExitIntentPopup label={label} />,
      onModalClose: (byUser) => {
        trackEvent(EC.OWNER_LISTING_EXIT_POPUP, EA.CLOSE, label);
        // A close by code keeps the owner on the form.
        if (byUser) leaveScreen(navigation);
      },
    });
  };
};
