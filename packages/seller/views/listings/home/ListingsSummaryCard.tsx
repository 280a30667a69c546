/*
 * Shows one service's listings by status, in a row of cards that scrolls sideways. What it draws
 * depends on counts: while they are missing, NotCounted shows a placeholder or a way to try again;
 * if none is above 0, a single card invites to post a listing; otherwise each status that has
 * listings gets a card. Presses are dispatched through openHomeListings or postFromHome, with the
 * service and the kind of listing passed along.
 */
import Ban from 'lucide-react-native/icons/ban';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Clock from 'lucide-react-native/icons/clock';
import Hourglass from 'lucide-react-native/icons/hourglass';
import Trash from 'lucide-react-native/icons/trash-2';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getColorOfStatus } from '../card/statusTexts';
import { hasCountingFailed } from '../counts/listingCounts';
import { fetchCommercialListingsCounts, fetchListingsCounts } from '../listingActions';
import type { ListingService } from '../listingKeys';
import { ListingCountCard } from './ListingCountCard';
import type { SummaryCounts } from './listingSummaries';
import { openHomeListings, postFromHome } from './openHomeListings';

/**
 * Each status goes by two names below. The LISTING_TYPE one is the card's key, its cardType and
 * what its colour is looked up by; the LISTING_FILTER one is both the text on the card and the
 * listingType that the tab is asked for. Mixing them up would open the wrong list or none.
 */
const {
  ADD_LISTINGS,
  LISTINGS_TYPE_ADD_LISTINGS,
  LISTING_FILTER_ACTIVE,
  LISTING_FILTER_DELETED,
  LISTING_FILTER_EXPIRED,
  LISTING_FILTER_REJECTED,
  LISTING_FILTER_UNDERREVIEW,
  LISTING_TYPE_ACTIVE,
  LISTING_TYPE_DELETED,
  LISTING_TYPE_INACTIVE,
  LISTING_TYPE_PENDING,
  LISTING_TYPE_REJECTED,
} = SELLER_CONSTANTS;

/** The tab calls them by these words, too. */
const STATUSES = [
  {
    field: 'listingsActiveCount',
    status: LISTING_TYPE_ACTIVE,
    tag: LISTING_FILTER_ACTIVE,
    Icon: CircleCheck,
  },
  {
    field: 'listingsUnderReviewCount',
    status: LISTING_TYPE_PENDING,
    tag: LISTING_FILTER_UNDERREVIEW,
    Icon: Hourglass,
  },
  { field: 'listingsInactiveCount', status: LISTING_TYPE_INACTIVE, tag: LISTING_FILTER_EXPIRED, Icon: Clock },
  { field: 'listingsRejectedCount', status: LISTING_TYPE_REJECTED, tag: LISTING_FILTER_REJECTED, Icon: Ban },
  { field: 'listingsDeletedCount', status: LISTING_TYPE_DELETED, tag: LISTING_FILTER_DELETED, Icon: Trash },
] as const;

interface ListingsSummaryCardProps {
  title: string;
  service: ListingService;
  isCommercial?: boolean;
  /** Missing until they have been counted. */
  counts: SummaryCounts | undefined;
  /** Something lies over its lower edge. */
  isOverlapped?: boolean;
}

/**
 * Shown only as long as there are no counts. Until counting has failed it is a stub of 232 by 76,
 * the width and least height of a count card, so little moves when the cards arrive.
 */
const NotCounted = ({ isCommercial }: { isCommercial: boolean }) => {
  const dispatch = useSellerDispatch();
  // Residential and commercial listings are counted by separate requests, so the failure is looked
  // up, and the retry sent, for the kind that this card shows.
  const hasFailed = useSellerSelector((state) => hasCountingFailed(state, isCommercial));
  const countAgain = (): void =>
    void dispatch(
      isCommercial ? fetchCommercialListingsCounts() : fetchListingsCounts({ isLoaderVisible: false }),
    );
  return hasFailed ? (
    <TryAgain onPress={countAgain} style={styles.notCounted} text="We couldn’t count these listings" />
  ) : (
    <Stub style={styles.notCounted}>
      <StubBlock height={76} radius={10} style={styles.stub} width={232} />
    </Stub>
  );
};

/** How many listings of a service stand where. A press leads to them. */
export const ListingsSummaryCard = ({
  title,
  service,
  isCommercial = false,
  counts,
  isOverlapped = false,
}: ListingsSummaryCardProps) => {
  const dispatch = useSellerDispatch();
  // A missing field counts as 0 and gets no card. With 3 active, 0 under review and 1 deleted, two
  // cards are left, in the order of STATUSES.
  const shown = STATUSES.filter(({ field }) => (counts?.[field] ?? 0) > 0);
  const renderCounts = () => {
    // Has to come before the check for an empty row: without counts, shown is empty as well, and a
    // seller whose listings aren't counted yet would be invited to add the first.
    if (!counts) return <NotCounted isCommercial={isCommercial} />;
    if (!shown.length)
      return (
        <View style={styles.alone}>
          <ListingCountCard
            cardType={LISTINGS_TYPE_ADD_LISTINGS}
            fullWidth
            onClick={() => dispatch(postFromHome(service, isCommercial))}
            text={ADD_LISTINGS}
          />
        </View>
      );
    // The index is that of the filtered list, so the first card on show gets the wider margin even
    // if it isn't the first status.
    return (
      <ScrollView horizontal contentContainerStyle={styles.row} showsHorizontalScrollIndicator={false}>
        {shown.map(({ field, status, tag, Icon }, index) => (
          <ListingCountCard
            key={status}
            cardType={status}
            count={counts[field]}
            isFirstCard={index === 0}
            onClick={() => dispatch(openHomeListings({ service, listingType: tag, isCommercial }))}
            source={<Icon color={getColorOfStatus(status)} size={24} />}
            text={tag}
          />
        ))}
      </ScrollView>
    );
  };
  return (
    <View style={[styles.band, isOverlapped && styles.overlapped]}>
      <RoleText kind="heading" style={styles.title}>
        {title}
      </RoleText>
      {renderCounts()}
    </View>
  );
};

/**
 * The 25 in overlapped is the same as the negative marginTop of the hook in RentAgreementHook. If
 * one changes, the other has to follow, or the picture covers the cards.
 */
const styles = StyleSheet.create({
  band: { rowGap: 12, backgroundColor: COLORS.paleGrey },
  // As much as the picture below comes up, and some room.
  overlapped: { paddingBottom: 25 + 8 },
  title: { marginHorizontal: 16 },
  notCounted: { marginHorizontal: 16 },
  stub: { backgroundColor: ROLES.light.card },
  alone: { marginHorizontal: 16 },
  row: { paddingRight: 16 },
});
