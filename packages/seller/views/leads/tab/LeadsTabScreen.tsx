/*
 * Draws the leads tab: a page for each service the seller may use, a header with the category
 * pills, and the chat leads on top when asked for. Service and sector live in the store; pressing
 * a tab or a pill dispatches the change, and the selectors bring it back to the counts, the header
 * and the pages. Filter options are fetched for the offered services at the start and when the
 * sector changes.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { isBuilder } from '@tavreno/common/domain/accounts/profileFacts';
import { startTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import type { ListingService } from '../../listings/listingKeys';
import { getEnhanceReverseMarketplace } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { CATEGORY_PILLS, PillTabs } from '../../shared/tabs/PillTabs';
import { serviceTitle, ServiceTabs } from '../../shared/tabs/ServiceTabs';
import { UserSelectors } from '../../shared/UserSelectors';
import { useTeam } from '../../shared/useTeam';
import { LeadCountSelectors } from '../counts/leadCounts';
import { fetchLeadsFilters, setLeadsService } from '../leadActions';
import { getLeads, LeadsSelector } from '../lists/LeadSelectors';
import { ChatLeads } from './ChatLeads';
import { LeadsHeader } from './LeadsHeader';
import { leadTabOf, serviceOfTab } from './leadTabs';
import { ServiceLeads } from './ServiceLeads';
import { switchLeadsCategory } from './switchLeadsCategory';
import { useLeadsTabParams } from './useLeadsTabParams';
import { useUnreadMessagesModal } from './useUnreadMessagesModal';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG } = SELLER_CONSTANTS;
const { COMMERCIAL } = PROPERTY_CATEGORY_TYPES;

/**
 * Made once, outside the component, so that each page stays the same component type. Functions
 * created while rendering would be new types to React, which would mount the lists anew.
 */
const pages = {
  [SERVICE_BUY]: () => <ServiceLeads service={SERVICE_BUY} />,
  [SERVICE_RENT]: () => <ServiceLeads service={SERVICE_RENT} />,
  [SERVICE_PG]: () => <ServiceLeads service={SERVICE_PG} />,
};

/** Builders only sell, and commercial listings have no PGs. */
const servicesOf = (userType: string | undefined, isCommercial: boolean): readonly ListingService[] => {
  // Asked before the sector, so a builder gets the one tab for commercial listings too.
  if (isBuilder(userType)) return [SERVICE_BUY];
  return isCommercial ? [SERVICE_BUY, SERVICE_RENT] : [SERVICE_BUY, SERVICE_RENT, SERVICE_PG];
};

/** Who asks about a seller’s listings, by sector and service. */
export const LeadsTabScreen = () => {
  const { dispatch: send } = useStore<SellerState>();
  const dispatch = send as Dispatch<SellerState>;
  const userType = useSellerSelector(UserSelectors.getUserType);
  const isCommercial = useSellerSelector(LeadsSelector.getIsCommercialLeads);
  const service = useSellerSelector(LeadsSelector.getLeadsService);
  const { showsChatLeads, isForFreeLead, leaveChatLeads } = useLeadsTabParams(service);
  const counts = useSellerSelector(
    isCommercial ? LeadCountSelectors.getCommercialLeadsCount : LeadCountSelectors.getResidentialLeadsCount,
  );
  // The hook stands first on purpose: behind !isCommercial it would be skipped for the commercial
  // sector, and the order of hooks would change between renders.
  const hasChatLeads = !useSellerSelector(getEnhanceReverseMarketplace) && !isCommercial;
  const chatLeads = useSellerSelector((state) => getLeads(state)[service].chatLeads);
  const services = servicesOf(userType, isCommercial);
  // The rows show whose lead it is.
  useTeam();
  // The initializer runs during the first render, before any effect. An effect here would run
  // after those of the children, and ServiceLeads stops this trace in one of its own.
  useState(() => startTrace(TraceKeys.SELLER_LEADS_TAB));
  useUnreadMessagesModal(!isForFreeLead);

  // Reads the current services without depending on them. servicesOf builds a new array on each
  // render, so as a dependency it would fetch again every time.
  const fetchOptions = useEffectEvent((isOfCommercial: boolean) => {
    for (const name of services) dispatch(fetchLeadsFilters({ service: name, isCommercial: isOfCommercial }));
  });
  useEffect(() => fetchOptions(isCommercial), [isCommercial]);

  // Passes the new service on to leaveChatLeads, whereas closing the cover calls it without one.
  const openService = (tab: string): void => {
    dispatch(setLeadsService(serviceOfTab(tab)));
    leaveChatLeads(serviceOfTab(tab));
  };
  // Takes the service from the tab it is drawn for, not from the store. The first pill on the same
  // side as the sector is chosen; one without a category type compares undefined with the
  // commercial id and so counts as not commercial.
  const renderHeader = (tab: string) => (
    <>
      <LeadsHeader isCommercial={isCommercial} service={serviceOfTab(tab)} />
      <PillTabs
        initialIndex={CATEGORY_PILLS.findIndex(
          ({ propertyCategoryType }) => (propertyCategoryType?.id === COMMERCIAL.id) === isCommercial,
        )}
        onTabPress={(index) => dispatch(switchLeadsCategory(CATEGORY_PILLS[index]?.propertyCategoryType?.id))}
      />
    </>
  );
  // The cover needs the request for it, a sector and switch that allow it, and at least one chat
  // lead. It goes away by itself when the last chat lead does.
  return (
    <View style={styles.tab} testID="leadsTab">
      <ServiceTabs
        getTitle={(tab) => {
          // The pg entry comes before the spread: counts that lack it leave undefined, and counts
          // that have it win.
          const name = serviceOfTab(tab);
          return serviceTitle(name, { pg: undefined, ...counts }[name], isCommercial);
        }}
        header={renderHeader}
        initialRoute={leadTabOf(service)}
        onTabClick={openService}
        rows={services.map((name) => ({ route: leadTabOf(name), getComponent: () => pages[name] }))}
      />
      {showsChatLeads && hasChatLeads && chatLeads.length > 0 && (
        <ChatLeads leads={chatLeads} onClose={() => leaveChatLeads()} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ tab: { flex: 1 } });
