/*
 * Shows which listing an order's package is for. With a listing it renders the shared listing
 * card, followed by one line of text for each room offering. With none it says that the package is
 * for later and offers a link that calls onUploadListing, so an order without a listing is a valid
 * case here and not an error.
 */
import { StyleSheet, View } from 'react-native';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { ListingRecord } from '../../listings/ListingRecord';
import { formatOfferings, type PgOffering } from '../../shared/pgListing';
import { SelectableListingCard, type ListedHome } from '../../shared/widgets/SelectableListingCard';
import { listingServiceOf } from './listingServiceOf';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';
import { ReviewCard } from './ReviewCard';

interface OrderReviewListingCardProps {
  /**
   * May be undefined or an empty object, and both lead to the card with the link.
   */
  item?: Partial<ListingRecord>;
  service: string;
  /** For who has nothing yet that a package could be for. */
  onUploadListing: () => void;
}

/** The listing that the package is for. */
export const OrderReviewListingCard = ({ item, service, onUploadListing }: OrderReviewListingCardProps) => {
  if (isEmpty(item))
    return (
      <ReviewCard
        extra={
          <PressArea hitSlop={12} onPress={onUploadListing} testID="postFirst">
            <RoleText tone="accent">{REVIEW_TEXTS.POST_FIRST}</RoleText>
          </PressArea>
        }
        title={REVIEW_TEXTS.FOR_LISTING}
      >
        <RoleText tone="quiet">{REVIEW_TEXTS.FOR_LATER}</RoleText>
      </ReviewCard>
    );
  // Listings without offerings are expected to give an empty list, and then the block of lines is
  // left out. Each line of text is also its own React key.
  const rooms = formatOfferings(item?.flat_offerings as PgOffering[] | undefined);
  // The listing card gets neither selectable nor onSelectPress, as it does on the selection
  // screen, because the listing is settled by now.
  return (
    <ReviewCard testID="reviewedListing" title={REVIEW_TEXTS.FOR_LISTING}>
      <SelectableListingCard
        borderRadius={8}
        containerStyles={styles.listing}
        item={item as ListedHome}
        service={listingServiceOf(service)}
      />
      {rooms.length > 0 && (
        <View>
          {rooms.map((room) => (
            <RoleText key={room} kind="note" tone="quiet">
              {room}
            </RoleText>
          ))}
        </View>
      )}
    </ReviewCard>
  );
};

/**
 * ReviewCard already frames the content, so the inner card gives up its own margins, padding and
 * shadow.
 */
const styles = StyleSheet.create({
  listing: { marginHorizontal: 0, marginBottom: 0, boxShadow: 'none', padding: 0 },
});
