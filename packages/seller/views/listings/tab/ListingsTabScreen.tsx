/*
 * Puts the listings tab together: service tabs with their counts, a header with filter and sector
 * pills, and the boost hint on top. The sector lives in the store, and it decides which counts are
 * read and which services get a tab. A press on a pill dispatches switchCategory, and the changed
 * state then brings the other rows. Route params can name the service to open, and they can hold
 * the hint back.
 */
import { useEffect } from 'react';
import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { CATEGORY_PILLS, PillTabs } from '../../shared/tabs/PillTabs';
import { serviceTitle, ServiceTabs } from '../../shared/tabs/ServiceTabs';
import { isListingService } from '../filters/defaultFilters';
import type { ListingService } from '../listingKeys';
import { BoostHint, shouldShowBoostHint } from './BoostHint';
import { isCommercialShown, switchCategory } from './category';
import { ListingsHeader } from './ListingsHeader';
import { ServiceListings } from './ServiceListings';
import { getCommercialListingsCount, getResidentialListingsCount } from './tabCounts';
import { useTabOpening } from './useTabOpening';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG, DEEPLINK } = SELLER_CONSTANTS;
const { COMMERCIAL } = PROPERTY_CATEGORY_TYPES;

/**
 * These components are made once, at module level. Made during a render they would be new types
 * each time, and React would mount the lists afresh.
 */
const pages = {
  [SERVICE_BUY]: () => <ServiceListings service={SERVICE_BUY} />,
  [SERVICE_RENT]: () => <ServiceListings service={SERVICE_RENT} />,
  [SERVICE_PG]: () => <ServiceListings service={SERVICE_PG} />,
};
const ROWS = [SERVICE_BUY, SERVICE_RENT, SERVICE_PG].map((route) => ({
  route,
  getComponent: () => pages[route],
}));
/**
 * Takes buy and rent and leaves out PG, which relies on PG being last in ROWS.
 */
const COMMERCIAL_ROWS = ROWS.slice(0, 2);

interface TabParams {
  /** Who names a service finds it open. */
  service?: string;
  source?: string;
}

const useTabParams = (): TabParams => {
  const params = (useRoute().params ?? {}) as TabParams;
  const { setParams } = useNavigation();
  const { service } = params;
  useEffect(() => {
    // The service is taken out of the params once it is read, so that a later visit naming the
    // same service counts as a change again. Names that are not a listing service are left alone.
    if (isListingService(service)) setParams({ service: undefined, screen: service } as never);
  }, [service, setParams]);
  return params;
};

/** What a seller offers, by sector and service. */
export const ListingsTabScreen = () => {
  const { dispatch: send } = useStore<SellerState>();
  const dispatch = send as Dispatch<SellerState>;
  const { service: asked, source } = useTabParams();
  const isCommercial = useSellerSelector(isCommercialShown);
  const counts = useSellerSelector(isCommercial ? getCommercialListingsCount : getResidentialListingsCount);
  // The selector hook stands first on purpose: after the && it would be skipped for some sources,
  // and the order of hooks would change.
  const isHintOpen = useSellerSelector(shouldShowBoostHint) && source !== DEEPLINK;
  useTabOpening();

  // The header is drawn for the route it is given, so the filter button and the pills act on that
  // tab’s service. The first pill shown is the one whose sector matches the store; a pill without
  // a category type counts as not commercial.
  const renderHeader = (route: string) => {
    const service = route as ListingService;
    return (
      <>
        <ListingsHeader isCommercial={isCommercial} service={service} />
        <PillTabs
          initialIndex={CATEGORY_PILLS.findIndex(
            ({ propertyCategoryType }) => (propertyCategoryType?.id === COMMERCIAL.id) === isCommercial,
          )}
          onTabPress={(index) =>
            dispatch(switchCategory(service, CATEGORY_PILLS[index]?.propertyCategoryType?.id ?? ''))
          }
        />
      </>
    );
  };
  // While the hint is open, the content beneath is hidden from screen readers. The hint is a
  // sibling of that view, not a child, or it would be hidden as well.
  return (
    <View style={styles.tab} testID="listingsTab">
      <View aria-hidden={isHintOpen} style={styles.tab}>
        <ServiceTabs
          getTitle={(route) => serviceTitle(route, counts[route as ListingService], isCommercial)}
          header={renderHeader}
          initialRoute={asked}
          rows={isCommercial ? COMMERCIAL_ROWS : ROWS}
        />
      </View>
      {isHintOpen && <BoostHint />}
    </View>
  );
};

const styles = StyleSheet.create({ tab: { flex: 1 } });
