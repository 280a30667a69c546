/*
 * Shows the chosen listing in full, with cards beneath that tell how much more it could be seen,
 * and the section on its leads. Reach works out the gain from visibilityOf, once for the listing
 * as it is and once as if it had a photo. Both gains are given as multiples of the present
 * visibility.
 */
import Camera from 'lucide-react-native/icons/camera';
import Rocket from 'lucide-react-native/icons/rocket';
import { StyleSheet, View } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useListingActions } from '../../listings/actions/useListingActions';
import type { ListingToChoose } from '../../listings/chosen/ownerListingChoice';
import { targetOf } from '../../listings/chosen/targetOf';
import { visibilityOf } from '../../listings/scores/scoreSuggestions';
import { hasLivePackage, isListActive } from '../../packages/listingPackage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { OwnerLeadSelectors } from '../owner/ownerListingLeads';
import { ListingCardBottomSection } from './ListingCardBottomSection';
import { openPackagesForListing } from './openPackagesForListing';
import { OwnerListingPage } from './OwnerListingPage';
import { VisibilityCard } from './VisibilityCard';

const { ADD_PHOTOS, VISIBILITY_UPGRADE } = SELLER_CONSTANTS;

/** "2.5" of 100 per cent and 40. */
const timesMore = (next: number, now: number): number => Math.round((next / now) * 10) / 10;

/** What would let more people see a live listing that has no package. */
const Reach = ({ listing }: { listing: ListingToChoose }) => {
  const target = targetOf(listing);
  const visibility = visibilityOf(listing);
  // A trial run on a copy, leaving the listing itself untouched. The card for photos appears only
  // if this comes out higher: with 40 now and 60 with a photo it says 1.5.
  const withPhotos = visibilityOf({ ...listing, total_images_count: 1 });
  const [addPhotos] = useListingActions(target, ['addPhotos']);
  // Stands after useListingActions because hooks must run in every draw, including those that show
  // nothing.
  if (!isListActive(listing) || hasLivePackage(listing)) return null;
  // A package is reckoned as full visibility, 100: from 30 now that is 3.33, shown as 3.3.
  return (
    <>
      <VisibilityCard
        image={<Rocket color={ROLES.light.accent} size={16} />}
        onPress={() => openPackagesForListing(target)}
        testID="reachUpgrade"
        title={VISIBILITY_UPGRADE}
        xVisibility={timesMore(100, visibility)}
      />
      {addPhotos && withPhotos > visibility && (
        <VisibilityCard
          image={<Camera color={ROLES.light.accent} size={16} />}
          onPress={addPhotos.run}
          testID="reachPhotos"
          title={ADD_PHOTOS}
          xVisibility={timesMore(withPhotos, visibility)}
        />
      )}
    </>
  );
};

/** The listing that is chosen in the row above: how it stands, and what would bring it more. */
export const ListingCardWithReach = () => {
  const { listing } = useSellerSelector(OwnerLeadSelectors.getSelectListing);
  // The key holds the service besides the id, so choosing another listing mounts a new card, and
  // no local state of the former one is carried over.
  return (
    listing && (
      <View key={`${listing.id}_${listing.serviceKey}`} style={styles.card}>
        <OwnerListingPage listing={listing} />
        <View style={styles.foot}>
          <Reach listing={listing} />
          <View style={styles.next}>
            <ListingCardBottomSection listing={listing} />
          </View>
        </View>
      </View>
    )
  );
};

/**
 * The foot wraps: the section on leads starts from a width of 140 and moves to a row of its own
 * when the reach cards leave less. Without those cards it grows over the whole row.
 */
const styles = StyleSheet.create({
  card: {
    rowGap: 12,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: ROLES.light.card,
  },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  next: { flexGrow: 1, flexShrink: 1, flexBasis: 140 },
});
