/*
 * Shows the buyers still to be bought in a row that moves sideways, or a package offer in its
 * place when the credits are used up. Buyers already viewed are taken out here, not by the query,
 * so the loaded list and the shown one can differ in length. A press on a card dispatches the
 * purchase.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { PagedListView, type ScrollingListProps } from '@tavreno/common/ui/lists/PagedListView';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { enquiriesKey, type AskedEnquiries } from '../leadActions';
import { leadIdOf, listingEnquiriesActions } from '../ofListing/listingEnquiries';
import { buyContact } from './buyContact';
import { MatchingPremiumOfferCard } from './MatchingPremiumOfferCard';
import { OwnerLeadSelectors } from './ownerListingLeads';
import { PotentialLeadCard } from './PotentialLeadCard';
import { useOwnerLeads, type OwnerListing } from './useOwnerListing';

/**
 * Kept outside the component: made anew at each render, it would be a new type to React, and the
 * row would lose its scroll position. The comma tells TSX that Item is a type parameter and not a
 * tag.
 */
const Row = <Item,>(props: ScrollingListProps<Item>) => (
  <FlatList {...props} horizontal showsHorizontalScrollIndicator={false} />
);

/** Buyers whom the listing would suit, and whose numbers the owner hasn’t seen. */
export const PotentialLeadsRow = ({ selected }: { selected: OwnerListing }) => {
  const dispatch = useSellerDispatch();
  const { asked, listing, isListingPaid = false } = selected;
  const matching: AskedEnquiries = { ...asked, filter: 'matching_buyers' };
  const key = enquiriesKey(matching);
  const list = useOwnerLeads(matching);
  const credits = useSellerSelector(OwnerLeadSelectors.getCredits);
  const total = list.total ?? list.items.length;
  const isThere = total > 0;
  // A lead without the field counts as not viewed.
  const left = list.items.filter(({ viewed }) => viewed !== true);

  // Exactly 0: while the credits are unknown the row stays. If the loaded buyers have all been
  // viewed, the offer still shows as long as the list is idle and the total isn’t 0.
  if (credits === 0 && isThere && (left.length > 0 || list.state === 'idle')) {
    // Viewed buyers can be told only among the loaded ones. With a total of 40, and 10 loaded of
    // whom 7 are left, it is 40 - (10 - 7) = 37.
    const count = total - (list.items.length - left.length);
    return <MatchingPremiumOfferCard count={count} isPaid={isListingPaid} listing={listing} />;
  }
  return (
    <View style={styles.section} testID="potentialLeads">
      {isThere && (
        <View>
          <RoleText kind="heading">Your home would suit them</RoleText>
          <RoleText kind="note" tone="quiet">
            They haven’t asked yet. A credit brings you their number.
          </RoleText>
        </View>
      )}
      <PagedListView
        List={Row}
        contentContainerStyle={styles.row}
        empty={
          <RoleText style={styles.nobody} tone="quiet">
            {isThere ? 'You have the numbers of all who fit.' : 'Nobody fits right now. We keep looking.'}
          </RoleText>
        }
        failureText="Those who fit didn’t load"
        idOf={leadIdOf}
        list={{ ...list, items: left }}
        onMore={() => dispatch(listingEnquiriesActions.more(key))}
        onTryAgain={() => dispatch(listingEnquiriesActions.tryAgain(key))}
        renderItem={(lead) => (
          <PotentialLeadCard item={lead} onBuy={() => dispatch(buyContact(lead, selected))} />
        )}
        testID="potentialLeadsRow"
      />
    </View>
  );
};

/**
 * The 32 is the padding of 16 on both sides of the list that this row stands in.
 */
const styles = StyleSheet.create({
  section: { rowGap: 10 },
  row: { columnGap: 12 },
  // A row that moves sideways would draw it in one line.
  nobody: { width: WINDOW_WIDTH - 32 },
});
