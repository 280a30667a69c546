/*
 * Opens the enquiries of one listing and asks the store to choose it. The choice, and the reads
 * that follow it, come back through the store, so the page draws whatever the selectors give.
 * Until something is chosen it counts as loading, or offers another try if the request for the
 * listings failed.
 */
import { useCallback, useEffect } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isAndroid } from '@tavreno/common/platform/platform';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { NoLeadsView } from '../../listings/leadRow/NoLeadsView';
import { getOwnerListingsRequest } from '../../shared/ownerListings';
import { trackEvent } from '../../shared/analytics';
import { resetInAppContext, setInAppAndShow } from '../../shared/inAppMessages';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC } from '../../shared/sellerEvents';
import { TRIGGER_POINTS } from '../../shared/shouldShowRatingModal';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNps } from '../../shared/survey/useSellerNps';
import { enquiriesKey, fetchSelectListingData } from '../leadActions';
import { EnquiriesListingHeader } from './EnquiriesListingHeader';
import { OwnerLeadsList } from './OwnerLeadsList';
import { useOwnerListing } from './useOwnerListing';

/**
 * Milliseconds. Leaving the page sooner clears the timer, and no event is sent.
 */
const SEEN_AFTER = 800;

const useOpening = (): void => {
  const dispatch = useSellerDispatch();
  useEffect(() => {
    dispatch(fetchSelectListingData());
    setInAppAndShow('ENQUIRIES_PAGE');
    const timer = setTimeout(
      () => trackEvent(EC.OWNER_LEADS, EA.SEEN, { screen: SELLER_CONSTANTS.OWNER_LEADS_REWAMP }),
      SEEN_AFTER,
    );
    return () => {
      clearTimeout(timer);
      resetInAppContext();
    };
  }, [dispatch]);
  // Runs at each focus, while the effect above runs once per mount. Without useCallback a new
  // function at each render would run it again and again.
  useFocusEffect(
    useCallback(() => {
      if (isAndroid()) NewBridgeModule.processInAppReview?.(TRIGGER_POINTS.TRIGGER_13);
    }, []),
  );
};

/** Who wants an owner’s home: one listing at a time. */
export const OwnerEnquiriesPage = () => {
  useOpening();
  useSellerNps(SELLER_CONSTANTS.ENQUIRIES);
  const dispatch = useSellerDispatch();
  // Without a listing the empty view is drawn. The list is keyed by what is asked, so another
  // listing starts with fresh tabs.
  const selected = useOwnerListing();
  // Once something is chosen, a later failure of the listings no longer replaces the page.
  const isChosen = useSellerSelector(({ chosenListing }) => chosenListing.chosen !== undefined);
  const hasFailed = useSellerSelector((state) => getOwnerListingsRequest(state).status === 'error');
  return (
    <Screen
      failed={!isChosen && hasFailed && (() => void dispatch(fetchSelectListingData()))}
      header={<EnquiriesListingHeader />}
      loading={!isChosen}
      scroll={false}
      testID="leadsTab"
    >
      {selected ? <OwnerLeadsList key={enquiriesKey(selected.asked)} selected={selected} /> : <NoLeadsView />}
    </Screen>
  );
};
