/*
 * Lists the buyers whose numbers the owner has, with the row of those still to be bought above or
 * below them. Three queries about one listing meet here: plain enquiries for their total, 'viewed'
 * for the list, and 'matching_buyers', which the row reads from the store by itself.
 */
import { StyleSheet, View } from 'react-native';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { enquiriesKey, readPropertyLeads, type AskedEnquiries } from '../leadActions';
import { leadIdOf, listingEnquiriesActions } from '../ofListing/listingEnquiries';
import { MatchingBuyersRequest } from './MatchingBuyersRequest';
import { OwnerLeadCard } from './OwnerLeadCard';
import { fetchCreditAction } from './ownerLeadActions';
import { PotentialLeadsRow } from './PotentialLeadsRow';
import { RentUntilSell } from './RentUntilSell';
import { useOwnerLeads, type OwnerListing } from './useOwnerListing';

const { LISTING_TYPE_ACTIVE, SERVICE_BUY, SERVICE_RENT } = SELLER_CONSTANTS;

/** With more enquiries than this, an owner looks for the numbers they have bought. */
const FEW = 5;

/** Buyers whom a home would suit: those whose numbers the owner has, and the way to the others. */
export const PotentialLeadsList = ({ selected }: { selected: OwnerListing }) => {
  const dispatch = useSellerDispatch();
  const { allData, asked, listing, slotId, isTrialPckgLive } = selected;
  // A home can be in allData more than once under the same id, with different services. Only an
  // active entry for rent counts.
  const isForRentToo = allData.some(
    ({ id, serviceKey, status }) =>
      id === listing.id && serviceKey === SERVICE_RENT && status === LISTING_TYPE_ACTIVE,
  );
  const viewed: AskedEnquiries = { ...asked, filter: 'viewed' };
  const key = enquiriesKey(viewed);
  const list = useOwnerLeads(viewed);
  // An unknown total counts as 0, so it doesn’t move the row to the top.
  const { total = 0 } = useOwnerLeads(asked);
  const hasBuyers = list.items.length > 0;

  // Also rereads the buyers of the row, which has no refresh of its own. Without a slot there are
  // no credits to ask for.
  const refresh = (): void => {
    dispatch(readPropertyLeads(viewed));
    dispatch(readPropertyLeads({ ...asked, filter: 'matching_buyers' }));
    if (slotId !== undefined) dispatch(fetchCreditAction({ slotId, isTrialPckgLive }));
  };

  const others = <PotentialLeadsRow selected={selected} />;
  // With 6 enquiries the row is on top; with 5 it goes below, unless there are no bought numbers
  // to put above it.
  const isOnTop = total > FEW || !hasBuyers;
  // Serves as the footer and as the empty view, so its offers don’t depend on there being buyers.
  const end = (
    <View style={styles.end}>
      {!isOnTop && others}
      {slotId !== undefined && <MatchingBuyersRequest asked={asked} listing={listing} slotId={slotId} />}
      {asked.type === SERVICE_BUY && !isForRentToo && <RentUntilSell hasBuyers={hasBuyers} />}
    </View>
  );
  return (
    <PagedListView
      contentContainerStyle={styles.list}
      empty={end}
      failureText="The numbers that you have bought didn’t load"
      footer={end}
      header={
        <View style={styles.head}>
          {isOnTop && others}
          {hasBuyers && <RoleText kind="heading">You have their numbers</RoleText>}
        </View>
      }
      idOf={leadIdOf}
      list={list}
      onMore={() => dispatch(listingEnquiriesActions.more(key))}
      onRefresh={refresh}
      onTryAgain={() => dispatch(listingEnquiriesActions.tryAgain(key))}
      renderItem={(lead) => <OwnerLeadCard lead={lead} listing={asked} />}
      testID="viewedBuyers"
    />
  );
};

/**
 * The space at the bottom lets the last card scroll clear of the credits badge, which reaches 24 +
 * 54 = 78 up.
 */
const styles = StyleSheet.create({
  list: { rowGap: 16, padding: 16, paddingBottom: 96 },
  head: { rowGap: 16 },
  end: { rowGap: 16 },
});
