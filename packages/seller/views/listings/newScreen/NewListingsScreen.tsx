/*
 * Draws a seller's listings as one paged list under a top bar, with the package hook, the quick
 * filters and the count line passed in as the list's header. The list and the callbacks for more
 * rows and for another try come from useNewListings; the filter, the counts and the connection are
 * read from the store. What stands in for an empty list is chosen by NothingHere, which takes no
 * props and reads the same store, so both follow a change of filter together.
 */
import { StyleSheet, View } from 'react-native';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { PackageHook } from '../../packages/renewal/PackageHook';
import { NetInfoSelectors } from '../../shared/NetInfoSelectors';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { isSectorCommercial } from '../card/listingFacts';
import { defaultListingRevamp } from '../filters/defaultFilters';
import { QUICK_FILTERS_LISTINGS } from '../filters/listingFilterVocabulary';
import { rowOfListing } from '../lists/listingLists';
import { ListingSelectors } from '../lists/ListingSelectors';
import { NoListingsView } from '../tab/NoListingsView';
import { useTabOpening } from '../tab/useTabOpening';
import { LqsIntroView } from './LqsIntroView';
import { NewListingCard } from './NewListingCard';
import { isNarrowed, narrowListings } from './newListingsFilter';
import { NoPromptsView } from './NoPromptsView';
import { PropertiesCountWithSort } from './PropertiesCountWithSort';
import { QuickFilters } from './QuickFilters';
import { TopBar } from './TopBar';
import { useNewListings } from './useNewListings';

const { INTERNET_ERROR_MESSAGE, LISTINGS_MISSING, NO_LISTINGS, NO_LISTINGS_FIT, SERVICE_BUY } =
  SELLER_CONSTANTS;
const { ALL, LOW_LQS } = QUICK_FILTERS_LISTINGS;

/** Either nothing fits, or there is nothing in this sector yet. */
const NothingHere = () => {
  const dispatch = useSellerDispatch();
  const isCommercial = isSectorCommercial(useSellerSelector(ListingSelectors.getSectorSelected));
  const isLow = useSellerSelector((state) => ListingSelectors.getQuickFilter(state) === LOW_LQS);
  // A missing count is taken as 0, so a total that is not known yet leads the same way as a total
  // of nothing.
  const total = useSellerSelector((state) => ListingSelectors.getQuickFilters(state)[ALL] ?? 0);
  const isFiltered = useSellerSelector(({ filters }) => isNarrowed(filters.listingRevamp));
  // Asked first, because isNarrowed counts this quick filter as narrowing too: further down, the
  // general notice would be shown in place of the good news.
  if (isLow) return <NoPromptsView />;
  // Both parts are needed, since the counts may cover only what fits. A total of 0 with a property
  // ID set must lead to the notice, which can undo the filter; a total of 0 with nothing set means
  // the sector is empty.
  if (!total && !isFiltered)
    return (
      <NoListingsView
        isCommercial={isCommercial}
        onlyZireruziFilterApplied={false}
        service={SERVICE_BUY}
        totalListingsCount={0}
      />
    );
  // The button puts back the default filters but stays in the sector: sector stands after the
  // spread, or the default one would overwrite it.
  return (
    <Notice
      buttonTitle={SELLER_CONSTANTS.SHOW_ALL_LISTINGS}
      onPress={() => dispatch(narrowListings(({ sector }) => ({ ...defaultListingRevamp, sector })))}
      testID="nothingFits"
      text={NO_LISTINGS_FIT}
      title={NO_LISTINGS}
    />
  );
};

/** All that a broker offers, in one list. */
export const NewListingsScreen = () => {
  useTabOpening();
  const { list, more, tryAgain } = useNewListings();
  const isOnline = useSellerSelector(NetInfoSelectors.isNetConnected);
  // The intro also needs a row to introduce. With no items it stays away, and NothingHere speaks
  // for the low scores instead.
  const isLow = useSellerSelector((state) => ListingSelectors.getQuickFilter(state) === LOW_LQS);
  return (
    <Screen contentStyle={styles.page} header={null} scroll={false} testID="listingsTab">
      <TopBar />
      <PagedListView
        contentContainerStyle={styles.content}
        empty={<NothingHere />}
        failureText={isOnline ? LISTINGS_MISSING : INTERNET_ERROR_MESSAGE}
        header={
          <View style={styles.head}>
            <PackageHook screenName="LISTINGS" style={styles.intro} />
            <QuickFilters visible />
            <PropertiesCountWithSort />
            {isLow && list.items.length > 0 && (
              <View style={styles.intro}>
                <LqsIntroView />
              </View>
            )}
          </View>
        }
        idOf={rowOfListing}
        list={list}
        onMore={more}
        onTryAgain={tryAgain}
        renderItem={(listing) => <NewListingCard listing={listing} />}
        testID="newListings"
      />
    </Screen>
  );
};

/**
 * The head's margin of -16 cancels the 16 of the content around it, so chips can run to the
 * screen's edge. What should stay in line with the cards takes its 16 back through intro.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  content: { rowGap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  head: { rowGap: 12, marginHorizontal: -16, paddingTop: 12 },
  intro: { paddingHorizontal: 16 },
});
