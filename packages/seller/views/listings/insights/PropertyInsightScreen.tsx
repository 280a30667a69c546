/*
 * Shows a header and a graph of the views for the listing in the route. On mount it sends the
 * requests for the listing and its daily views, tracks the opening and starts a timer. Header and
 * graph read the answers from the store themselves, so the screen hands them only what follows
 * from the route.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { fetchSelectListingData } from '../../leads/leadActions';
import { isPaidListing } from '../../packages/listingPackage';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { setImpressionLoadingState } from '../extras/extraActions';
import { fetchListingImpression } from '../listingActions';
import { InsightHeader } from './InsightHeader';
import type { PropertyInsightRoutes } from './propertyInsightRoutes';
import { ViewsGraph } from './ViewsGraph';

const { OWNER_PAYMENT } = Analytics.EVENT_CATEGORY;
const { PROP_INSIGHTS_SCREEN_SEEN, PROP_INSIGHTS_SCREEN_CLOSED } = Analytics.EVENT_ACTION;

/** So long somebody looks at a spinner. What comes later still shows. */
const PATIENCE = 4000;

/** How many people see a listing, day by day. */
export const PropertyInsightScreen = ({
  route: { params },
}: {
  route: { params: PropertyInsightRoutes['PROPERTY_INSIGHT'] };
}) => {
  const { listing, service } = params;
  const { id } = listing;
  const dispatch = useSellerDispatch();
  // Goes by the listing in the route, so what is fetched later doesn't change it here.
  const isPaid = isPaidListing(listing);
  const open = useEffectEvent(() => {
    dispatch(fetchSelectListingData({ listingId: id }));
    dispatch(fetchListingImpression({ id }));
    trackEvent(OWNER_PAYMENT, PROP_INSIGHTS_SCREEN_SEEN);
    // The graph shows its spinner while this state is true and no views are there. After 4 seconds
    // without an answer it offers to try again instead.
    const timer = setTimeout(() => dispatch(setImpressionLoadingState(false)), PATIENCE);
    return () => {
      // The loading state isn't kept by listing, so a timer left running could end the spinner of
      // a screen opened after this one.
      clearTimeout(timer);
      trackEvent(OWNER_PAYMENT, PROP_INSIGHTS_SCREEN_CLOSED);
    };
  });
  // Passes on the cleanup that open returns, so React runs it when the screen goes.
  useEffect(() => open(), []);

  return (
    <Screen contentStyle={styles.content} dark testID="propertyInsight" title="Views">
      <InsightHeader isPaid={isPaid} listing={listing} service={service} />
      <ViewsGraph isPaid={isPaid} isRent={service === SELLER_CONSTANTS.SERVICE_RENT} listingId={id} />
    </Screen>
  );
};

const styles = StyleSheet.create({ content: { rowGap: 16, paddingTop: 12 } });
