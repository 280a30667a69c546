/*
 * Draws the leads of one service as a paged list, for the sector chosen in the store. Above the
 * rows come the suggestions, the count and the email button; a chat button floats over the page,
 * or a banner for chat ends the list. useServiceLeads supplies the list, its filters and the
 * handlers for more pages, refreshing and trying again. The first known total ends the trace that
 * LeadsTabScreen began and sends the view event.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBroker, isBuilder } from '@tavreno/common/domain/accounts/profileFacts';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { stopTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { FloatingChatButton } from '../../chat/buttons/FloatingChatButton';
import { showFloatingChatButton } from '../../chat/buttons/showFloatingChatButton';
import { ChatSelectors } from '../../chat/chat';
import { getLeadsFilterParams } from '../../listings/filters/leadQueryBuilders';
import { LeadListItem } from '../../listings/leadRow/LeadListItem';
import { NoLeadsView } from '../../listings/leadRow/NoLeadsView';
import type { ListingService } from '../../listings/listingKeys';
import { NetInfoSelectors } from '../../shared/NetInfoSelectors';
import { getEnhanceReverseMarketplace } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useFirstLoad } from '../../shared/useFirstLoad';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { UserSelectors } from '../../shared/UserSelectors';
import { EmailLeadsButton } from '../all/export/EmailLeadsButton';
import { sendViewLeadsGaEvent } from '../leadActions';
import { getLeads, LeadsSelector } from '../lists/LeadSelectors';
import { SuggestedLeadsSection } from '../suggested/SuggestedLeadsSection';
import { ChatPromotionBanner } from './ChatPromotionBanner';
import { openLead } from '../../listings/leadRow/openLead';
import { leadTabOf } from './leadTabs';
import { useServiceLeads } from './useServiceLeads';

const { INTERNET_ERROR_MESSAGE, SERVICE_PG } = SELLER_CONSTANTS;

const countText = (count: number): string => (count === 1 ? '1 lead' : `${count} leads`);

/** Bonus leads are for homes alone. */
const Suggestions = ({ service }: { service: ListingService }) => {
  const navigation = useSellerNavigation();
  const chatLeads = useSellerSelector((state) => getLeads(state)[service].chatLeads);
  // With this switch on LeadsTabScreen doesn't show its chat leads cover, so the section is told
  // of 0 chat leads.
  const hidesChatLeads = useSellerSelector(getEnhanceReverseMarketplace);
  // The cover belongs to LeadsTabScreen, so it is asked for through the params of this service's
  // tab and not opened from here.
  return (
    <SuggestedLeadsSection
      chatLeadsCount={hidesChatLeads ? 0 : chatLeads.length}
      onOpenChatLeads={() =>
        navigation.navigate('sellerHome', {
          screen: 'leadsTab',
          params: { screen: leadTabOf(service), params: { shouldShowChatLeads: true } },
        })
      }
      service={service}
    />
  );
};

/** Who asks about a seller’s homes of one service, or about the commercial listings. */
export const ServiceLeads = ({ service }: { service: ListingService }) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const isCommercial = useSellerSelector(LeadsSelector.getIsCommercialLeads);
  const userType = useSellerSelector(UserSelectors.getUserType);
  const isOnline = useSellerSelector(NetInfoSelectors.isNetConnected);
  const isUserLoggedInOnChat = useSellerSelector(ChatSelectors.getUserLoggedInOnChat);
  const { key, list, filters, more, refresh, tryAgain } = useServiceLeads(service, isCommercial);

  // A total of 0 is an answer too, so an empty list also ends the trace.
  const hasCome = list.total !== undefined;
  useEffect(() => {
    // The effect depends on there being a total, not on its value: going from 20 to 25 leads sends
    // no second event. A total that becomes undefined and then comes back does.
    if (!hasCome) return;
    stopTrace(TraceKeys.SELLER_LEADS_TAB, { action: 'load' });
    dispatch(sendViewLeadsGaEvent({ service }));
  }, [hasCome, dispatch, service]);

  // Login is a parameter so that the same rules can be asked twice, with the real state and with
  // true. If the real state gives false and true gives true, login is all that is lacking and the
  // banner shows. A builder gets false both times, so neither button nor banner.
  const canChat = (isLoggedIn: boolean): boolean =>
    !isBuilder(userType) &&
    showFloatingChatButton({ isUserLoggedInOnChat: isLoggedIn, isCommercial, service });
  const hasChat = canChat(isUserLoggedInOnChat);
  // A new key mounts the list afresh, so nothing it holds carries over to another list. A 'closed'
  // list is passed on as a copy in the 'loading' state, which leaves the one in the store as it
  // is. The empty view is told whether filters narrow the list, which is so when they yield any
  // query text. useFirstLoad is a hook although it stands among the props, so no early return may
  // come before this point.
  return (
    <View style={styles.page}>
      <PagedListView
        key={key}
        contentContainerStyle={[styles.content, (hasChat || isBroker(userType)) && styles.overButton]}
        empty={<NoLeadsView isNarrowed={getLeadsFilterParams(filters, isCommercial) !== ''} />}
        failureText={isOnline ? 'Your leads didn’t load' : INTERNET_ERROR_MESSAGE}
        firstLoad={useFirstLoad()}
        footer={!hasChat && canChat(true) && <ChatPromotionBanner />}
        header={
          <View style={styles.header}>
            {!isCommercial && service !== SERVICE_PG && <Suggestions service={service} />}
            {list.total !== undefined && list.total > 0 && (
              <View style={styles.count}>
                <RoleText kind="note" testID="leadCount" tone="quiet">
                  {countText(list.total)}
                </RoleText>
                <EmailLeadsButton />
              </View>
            )}
          </View>
        }
        idOf={({ id }) => id}
        list={list.state === 'closed' ? { ...list, state: 'loading' } : list}
        onMore={more}
        onRefresh={refresh}
        onTryAgain={tryAgain}
        renderItem={(lead) => (
          <LeadListItem
            enableTpDiamondIcon
            isCommercial={isCommercial}
            lead={lead}
            onItemClick={openLead}
            showMoreButton
          />
        )}
        testID={`leads_${service}`}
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
 * overButton comes after content in the style array, so its bottom padding of 84 replaces the 16
 * and the last row can be scrolled clear of the floating button.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ROLES.light.page },
  content: { rowGap: 12, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16 },
  header: { rowGap: 12 },
  count: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  overButton: { paddingBottom: 84 },
});
