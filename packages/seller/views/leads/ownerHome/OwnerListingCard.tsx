/*
 * Shows the owner's listings as pages to swipe through, with sections for the chosen one beneath.
 * Listings and choice come from the store. A swipe sets a timer, the timer calls turnTo, and the
 * new choice comes back as the listing prop, which sets the front page. As long as no listing is
 * chosen, OwnerListingsState stands in.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@tavreno/common/ui/lists/Carousel';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { isCommercial, type ListingToChoose } from '../../listings/chosen/ownerListingChoice';
import { PagerDots } from '../../shared/PagerDots';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { OwnerLeadSelectors } from '../owner/ownerListingLeads';
import { ListingCardBottomSection } from './ListingCardBottomSection';
import { OwnerListingPage } from './OwnerListingPage';
import { OwnerListingsState } from './OwnerListingsState';
import { PreferredLanguageRow } from './PreferredLanguageRow';
import { useHasLanguages } from './useHasLanguages';
import { useTurnToListing } from './useTurnToListing';

/** So long a swipe has to rest on a listing before that one comes to the front. */
const REST = 200;

interface ListingPagerProps {
  listings: readonly ListingToChoose[];
  /**
   * Has to be the very object that stands in listings, since indexOf and the check in swipe
   * compare by identity.
   */
  listing: ListingToChoose;
  isCompact: boolean;
}

/** An owner’s listings side by side. */
const ListingPager = ({ listings, listing, isCompact }: ListingPagerProps) => {
  const turnTo = useTurnToListing();
  // Stays 0 until the first layout, and the carousel waits for it, as its pages need a width.
  const [width, setWidth] = useState(0);
  // A ref keeps the timer from one render to the next without causing another.
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, a swipe shortly before the card goes away would still change the choice
  // afterwards.
  useEffect(() => () => clearTimeout(resting.current), []);
  // The key holds service and kind too, which keeps entries apart that share an id.
  const pages = listings.map((one) => ({
    key: `${one.id}_${one.serviceKey}_${isCommercial(one)}`,
    listing: one,
  }));
  const front = listings.indexOf(listing);
  // The place may lie between two pages: 0.4 counts as 0, and 0.6 as 1. Every move clears the
  // timer, so turnTo runs once the list has rested for 200 ms. Swiping back to the chosen listing
  // clears it and sets no new one, and a place outside the list finds nothing.
  const swipe = (place: number): void => {
    clearTimeout(resting.current);
    const next = listings[Math.round(place)];
    if (next && next !== listing) resting.current = setTimeout(() => turnTo(next), REST);
  };
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} testID="listingPager">
      {width > 0 && (
        <Carousel
          data={pages}
          onProgressChange={(_none, place) => swipe(place)}
          page={front}
          renderItem={({ item }) => <OwnerListingPage isCompact={isCompact} listing={item.listing} />}
          width={width}
        />
      )}
      <PagerDots hideSingle currentIndex={front} pageCount={listings.length} />
    </View>
  );
};

/** An owner’s listing: how long it lasts, and what it has brought. A swipe turns to the next one. */
export const OwnerListingCard = () => {
  const { allData, listing } = useSellerSelector(OwnerLeadSelectors.getSelectListing);
  // Nobody can choose a language before there are some.
  const isCompact = !useHasLanguages();
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!listing) return <OwnerListingsState />;
  return (
    <View style={styles.card} testID={SELLER_TEST_IDS.OWNER_LISTING_CARD}>
      <ListingPager isCompact={isCompact} listing={listing} listings={allData} />
      {!isCompact && <PreferredLanguageRow />}
      <ListingCardBottomSection hasLine={!isCompact} listing={listing} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    rowGap: 8,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: ROLES.light.card,
  },
});
