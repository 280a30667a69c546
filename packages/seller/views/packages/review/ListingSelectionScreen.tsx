/*
 * Lets an owner pick one of the listings that came with the route and then opens the order review
 * for it. A press on a card stores the listing's id, from which the item is looked up on each
 * render, and the footer button passes that item on together with the rest of the order. Without
 * listings there is a notice in place of the cards, and no footer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../../shared/sellerEvents';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { SelectableListingCard, type ListedHome } from '../../shared/widgets/SelectableListingCard';
import { listingServiceOf } from './listingServiceOf';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';
import type { ReviewRoutes } from './reviewRoutes';

interface ListingSelectionScreenProps {
  route: { params: ReviewRoutes['PROPERTY_SELECTION'] };
}

/** An owner with several listings says for which one they buy a package. */
export const ListingSelectionScreen = ({ route: { params } }: ListingSelectionScreenProps) => {
  // listings and gaLabel are used up here. What remains in order goes to the review screen
  // unchanged, with the chosen item added.
  const { listings = [], gaLabel, ...order } = params;
  const navigation = useSellerNavigation();
  // Only the id is kept. If the listings change and no longer contain it, item becomes undefined
  // and the button is disabled again.
  const [chosenId, setChosenId] = useState<ListedHome['id']>();
  const item = listings.find(({ id }) => id === chosenId);
  const goOn = (): void => {
    // The button is already disabled in this case. The check also tells TypeScript that item is
    // set below.
    if (!item) return;
    // The selection is tracked only if the route brought a label, and before the screen changes.
    if (gaLabel) trackEvent(EC.LISTINGS_SELECTION, EA.SELECTED, gaLabel);
    navigation.navigate('ORDER_REVIEW_SCREEN', { ...order, item });
  };
  return (
    <Screen
      footer={
        listings.length > 0 && (
          <View style={styles.footer}>
            <PrimaryButton
              disabled={!item}
              onPress={goOn}
              testID="orderForListing"
              title={REVIEW_TEXTS.CONTINUE}
            />
          </View>
        )
      }
      style={styles.ground}
      testID="propertySelection"
      title={REVIEW_TEXTS.CHOOSE_LISTING}
    >
      {listings.length === 0 && (
        <Notice text={REVIEW_TEXTS.POST_FIRST} title={REVIEW_TEXTS.NO_LISTING_TO_CHOOSE} />
      )}
      {listings.map((listing) => (
        <SelectableListingCard
          key={listing.id}
          borderRadius={0}
          containerStyles={styles.listing}
          item={listing as ListedHome}
          onSelectPress={({ id }) => setChosenId(id)}
          selectable
          selectedProperties={item && [item.id]}
          service={listingServiceOf(order.service ?? '')}
        />
      ))}
    </Screen>
  );
};

/**
 * The listing style takes away the card's margins and shadow, so that the listings lie edge to
 * edge as rows with a line between them.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: ROLES.light.page },
  listing: {
    marginHorizontal: 0,
    marginBottom: 0,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: COLORS.grey12,
    boxShadow: 'none',
  },
  footer: { padding: 16, backgroundColor: ROLES.light.card },
});
