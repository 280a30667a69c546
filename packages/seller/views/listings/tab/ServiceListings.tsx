/*
 * Shows the listings of one service as a paged list with status tags, an action card, an empty
 * view and sometimes a chat button. useServiceList supplies the list and its filters for the
 * service and the current sector, along with the calls that narrow, continue and retry it.
 * Choosing a tag goes through narrow, and the tags shown as chosen are derived from the filters
 * that come back, so no copy of the choice is kept here. Opening the tab with the reported param
 * takes the same path as pressing that tag.
 */
import { useEffect, useEffectEvent } from 'react';
import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { ChatSelectors } from '../../chat/chat';
import { FloatingChatButton } from '../../chat/buttons/FloatingChatButton';
import { showFloatingChatButton } from '../../chat/buttons/showFloatingChatButton';
import { PackageHook } from '../../packages/renewal/PackageHook';
import { NetInfoSelectors } from '../../shared/NetInfoSelectors';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { ActionCards } from '../../shared/homeCards/ActionCards';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNps } from '../../shared/survey/useSellerNps';
import { useFirstLoad } from '../../shared/useFirstLoad';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { UserSelectors } from '../../shared/UserSelectors';
import { reportsOf } from '../card/listingFacts';
import { ListingCard } from '../cards/ListingCard';
import { FilterSelectors } from '../filters/filters';
import { getFiltersArray } from '../filters/getFiltersArray';
import type { ListingService } from '../listingKeys';
import type { ListingRecord } from '../ListingRecord';
import { rowOfListing } from '../lists/listingLists';
import { ActionCard } from './ActionCard';
import { AdditionalListingsBanner } from './AdditionalListingsBanner';
import { isCommercialShown } from './category';
import { chosenTags, TAG_FIELDS } from './listingTags';
import { NoListingsView } from './NoListingsView';
import { openListingPage } from './openListingPage';
import { ReportHint } from './ReportHint';
import { StatusTags } from './StatusTags';
import { countOfTag, getCommercialListingsCount, getResidentialListingsCount } from './tabCounts';
import { useListTold } from './useListTold';
import { useServiceList } from './useServiceList';

const {
  INTERNET_ERROR_MESSAGE,
  LISTING_FILTER_REPORTED,
  LISTINGS_MISSING,
  SERVICE_BUY,
  SERVICE_PG,
  TITLE_LISTINGS,
} = SELLER_CONSTANTS;

/** What else stands among the cards comes before this one. */
const ACTION_PLACE = 3;

/** Who comes for the reports finds them chosen. */
const useReportedChoice = (choose: () => void): void => {
  const { setParams } = useNavigation();
  const { reported } = (useRoute().params ?? {}) as { reported?: boolean };
  // An effect event sees the latest choose without being a dependency. As choose is a new function
  // on each render, listing it would run the effect far more often than the param changes.
  const show = useEffectEvent(() => {
    choose();
    setParams({ reported: undefined } as never);
  });
  useEffect(() => {
    // The param is cleared after the choice, so that a second visit with reported set is a change
    // again and chooses the tag anew.
    if (reported) show();
  }, [reported]);
};

/** What a seller offers of one service, by status. */
export const ServiceListings = ({ service }: { service: ListingService }) => {
  const { dispatch } = useStore<SellerState>();
  const navigation = useSellerNavigation();
  const isCommercial = useSellerSelector(isCommercialShown);
  const userType = useSellerSelector(UserSelectors.getUserType);
  const isOnline = useSellerSelector(NetInfoSelectors.isNetConnected);
  const firstLoad = useFirstLoad();
  const isUserLoggedInOnChat = useSellerSelector(ChatSelectors.getUserLoggedInOnChat);
  const counts = useSellerSelector(isCommercial ? getCommercialListingsCount : getResidentialListingsCount);
  const bounds = useSellerSelector(FilterSelectors.getDefaultValuesListings);
  const { key, list, filters, narrow, more, tryAgain } = useServiceList(service, isCommercial);
  // Never empty: without tags in the filters this is the “all” tag alone, which is why tags[0] can
  // be read below.
  const tags = chosenTags(filters, service);
  // The field depends on the service: for rent this narrows by rentTags and leaves buyTags and
  // pgTags out of the change.
  const chooseTags = (chosen: readonly string[]): void => narrow({ [TAG_FIELDS[service]]: chosen });
  const chooseReported = (): void => chooseTags([LISTING_FILTER_REPORTED]);
  useReportedChoice(chooseReported);
  useListTold(service, list, counts[service]);
  useSellerNps(TITLE_LISTINGS, service === SERVICE_BUY);

  // The reports may all be about another service.
  const hasReported = useSellerSelector(
    (state) =>
      service !== SERVICE_PG && countOfTag(state, LISTING_FILTER_REPORTED, service, isCommercial) > 0,
  );
  // Also decides the space below the list: with the button the bottom padding grows from 16 to 84,
  // so the last card can be scrolled clear of it. Brokers get that space even without the button.
  const hasChat =
    userType !== USER_TYPE.BUILDER_PC &&
    showFloatingChatButton({ isUserLoggedInOnChat, isCommercial, service });
  // Looks through the items loaded so far, in list order, and is undefined when none has reports.
  const firstReported = list.items.find((listing) => reportsOf(listing) > 0);

  // Used in two places that exclude each other. With 3 items or fewer it is the footer; with 4 or
  // more it stands above the item at index 3, the fourth card. Both conditions use ACTION_PLACE
  // and have to change together.
  const renderActionCard = () =>
    isCommercial ? (
      <ActionCards isFromListing />
    ) : (
      <ActionCard
        canShowReported={hasReported && tags[0] !== LISTING_FILTER_REPORTED}
        onShowReported={chooseReported}
      />
    );
  const renderCard = (item: ListingRecord) => {
    const target = { listing: item, service, isCommercial };
    const card = (
      <ListingCard
        isCommercial={isCommercial}
        item={item}
        onPress={() => openListingPage(target, { dispatch: dispatch as Dispatch<SellerState> })}
        service={service}
      />
    );
    // Compared by identity, which works because both come from the same list.items. A single card
    // is wrapped, so there is one hint however many cards have reports.
    return item === firstReported ? <ReportHint>{card}</ReportHint> : card;
  };

  // The key makes React mount a new list view when the list changes to another one, so scroll
  // position and the like don’t carry over. A closed list is passed on as loading. The special
  // empty message needs “zireruzi” to be the sole active filter: with a second one the joined
  // string contains a comma and no longer matches.
  return (
    <View style={styles.page}>
      <PagedListView
        key={key}
        contentContainerStyle={[styles.content, (hasChat || isBroker(userType)) && styles.overButton]}
        empty={
          <NoListingsView
            isCommercial={isCommercial}
            onlyZireruziFilterApplied={getFiltersArray({ ...filters, service }, bounds).join() === 'zireruzi'}
            service={service}
            totalListingsCount={counts[service]}
          />
        }
        failureText={isOnline ? LISTINGS_MISSING : INTERNET_ERROR_MESSAGE}
        firstLoad={firstLoad}
        footer={list.items.length <= ACTION_PLACE && renderActionCard()}
        header={
          <>
            <PackageHook screenName="LISTINGS" style={styles.hook} />
            <StatusTags
              chosen={tags}
              isCommercial={isCommercial}
              onChange={chooseTags}
              service={service}
              total={list.total}
            />
          </>
        }
        idOf={(item) => `${rowOfListing(item)}_${service}_${item.status}`}
        list={list.state === 'closed' ? { ...list, state: 'loading' } : list}
        onMore={more}
        onTryAgain={tryAgain}
        renderItem={(item, index) => (
          <View style={styles.row}>
            {index === 0 && <AdditionalListingsBanner />}
            {index === ACTION_PLACE && renderActionCard()}
            {renderCard(item)}
          </View>
        )}
        testID={`listings_${service}`}
      />
      {hasChat && (
        <FloatingChatButton
          navigation={navigation}
          roleType="seller"
          source={SOURCES.FLOATING_CHAT_BTN}
          userType={userType}
        />
      )}
    </View>
  );
};

/**
 * overButton has to follow content in the style array, since the later paddingBottom wins.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ROLES.light.page },
  content: { rowGap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  overButton: { paddingBottom: 84 },
  row: { rowGap: 12 },
  hook: { marginTop: 12 },
});
