/*
 * Shows the chart of one listing's campaign in a card, for the home as well as for the listing's
 * own page. `useListingCampaign` is given the listing, while the days are read from the store
 * under the campaign's key. Until there is at least one day under that key, the card draws
 * nothing.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { HomeSelectors } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getShownListing } from '../chosen/shownListing';
import type { ListingRecord } from '../ListingRecord';
import { AM_CONSTANTS } from './AM_CONSTANTS';
import { AMChart } from './AMChart';
import { campaignKeyOf, useListingCampaign } from './useListingCampaign';

const { LISTING_STATISTICS, PROPERTY_PROMOTED_ON_META_GOOGLE } = AM_CONSTANTS;
const { OWNER_DASHBOARD, OWNER_LISTING } = SELLER_CONSTANTS;

interface AudienceMaximizerCardProps {
  selectedListing: ListingRecord;
  /** A listing’s own page asks for the figures itself. */
  source?: typeof OWNER_DASHBOARD | typeof OWNER_LISTING;
}

/** How the advertisements for a listing fare outside Tavreno. Nothing, where there are none. */
export const AudienceMaximizerCard = ({
  selectedListing,
  source = OWNER_DASHBOARD,
}: AudienceMaximizerCardProps) => {
  // The card's `source` settles two things: who asks for the figures, and whether the card gets
  // its fixed height.
  const isOnPage = source === OWNER_LISTING;
  const key = campaignKeyOf(selectedListing);
  const days = useSellerSelector(HomeSelectors.getChartsListingData)[key];
  // Hooks must run in the same order at each render, so this one is called in both cases. On the
  // page it gets undefined, because `ListingCampaign` has already called it with the listing.
  useListingCampaign(isOnPage ? undefined : selectedListing);
  // Stands below the hooks, as an early return above them would change their number between
  // renders. The chart's `key` makes another campaign start with a fresh chart.
  if (!days?.length) return null;
  return (
    <Card style={isOnPage && styles.onPage} testID="audienceMaximizerCard">
      <View style={styles.content}>
        <View>
          <RoleText kind="heading">{LISTING_STATISTICS}</RoleText>
          <RoleText kind="note" tone="quiet">
            {PROPERTY_PROMOTED_ON_META_GOOGLE}
          </RoleText>
        </View>
        <AMChart key={key} data={days} />
      </View>
    </Card>
  );
};

/** On the home: that of the listing in front. */
export const ShownListingCampaign = () => {
  const listing = useSellerSelector(getShownListing);
  return (
    listing && (
      <View style={styles.onHome}>
        <AudienceMaximizerCard selectedListing={listing} />
      </View>
    )
  );
};

/** On its own page. */
export const ListingCampaign = ({ listing }: { listing: ListingRecord }) => {
  useListingCampaign(listing);
  return <AudienceMaximizerCard selectedListing={listing} source={OWNER_LISTING} />;
};

const styles = StyleSheet.create({
  onHome: { marginHorizontal: 16 },
  onPage: { height: 500 },
  content: { rowGap: 16 },
});
