/*
 * Shows the owner's listings as a row of tabs that behave like radio buttons. A press chooses a
 * listing through useTurnToListing, and the store hands back the new choice, which marks its tab
 * and scrolls the row to it. Tabs are matched by identity, so the chosen listing has to be one of
 * allData.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { isCommercial } from '../../listings/chosen/ownerListingChoice';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { OwnerLeadSelectors } from '../owner/ownerListingLeads';
import { ListingAddressCard } from './ListingAddressCard';
import { OwnerListingsState } from './OwnerListingsState';
import { useTurnToListing } from './useTurnToListing';

/**
 * Both the style and the scroll position use it. If they differed, the error would grow with every
 * tab.
 */
const GAP = 8;

/** An owner’s listings in a row. The one that is chosen stands beneath. */
export const OwnerListingTabCarousel = () => {
  const { allData, listing } = useSellerSelector(OwnerLeadSelectors.getSelectListing);
  const turnTo = useTurnToListing();
  const scroller = useRef<ScrollView>(null);
  // The enquiries may have brought one to the front that stands far behind.
  const x = (listing ? allData.indexOf(listing) : 0) * (scale(219) + GAP);
  // Glides to a new choice. The first jump is left to onContentSizeChange, as a row without its
  // content can't scroll that far yet.
  useEffect(() => scroller.current?.scrollTo({ x }), [x]);
  if (!listing) return <OwnerListingsState />;
  return (
    <ScrollView
      ref={scroller}
      horizontal
      accessibilityRole="radiogroup"
      contentContainerStyle={styles.row}
      onContentSizeChange={() => scroller.current?.scrollTo({ x, animated: false })}
      showsHorizontalScrollIndicator={false}
      testID={SELLER_TEST_IDS.OWNER_LISTING_TAB_CAROUSEL}
    >
      {allData.map((one) => (
        <PressArea
          key={`${one.id}_${one.serviceKey}_${isCommercial(one)}`}
          accessibilityRole="radio"
          accessibilityState={{ checked: one === listing }}
          onPress={() => turnTo(one)}
          testID={`listingTab_${one.id}_${one.serviceKey}`}
        >
          <ListingAddressCard listing={one} selectedCard={one === listing} />
        </PressArea>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ row: { columnGap: GAP, paddingHorizontal: 16 } });
