import { useCallback, useEffect } from 'react';
import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isAndroid } from '@tavreno/common/platform/platform';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { openSellerEKyc } from '../../accounts/kyc/openSellerEKyc';
import { KycSellerSelectors } from '../../accounts/kyc/sellerEKyc';
import { OwnerOrderReviewSelectors } from '../../packages/owner/ownerOrderReview';
import { fetchBoughtPackages } from '../../packages/packageActions';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { setInAppAndShow } from '../../shared/inAppMessages';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { TRIGGER_POINTS } from '../../shared/shouldShowRatingModal';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { CATEGORY_PILLS, PillTabs } from '../../shared/tabs/PillTabs';
import { serviceTitle, ServiceTabs } from '../../shared/tabs/ServiceTabs';
import { UserSelectors } from '../../shared/UserSelectors';
import { serviceOfListing } from '../card/listingFacts';
import {
  fetchLanguages,
  getUnpaidListingsActivationInfo,
  updateListingItemForReportModal,
} from '../listingActions';
import { isListingService } from '../filters/defaultFilters';
import type { ListingService } from '../listingKeys';
import type { ListingRecord } from '../ListingRecord';
import { ListingSelectors } from '../lists/ListingSelectors';
import { fetchSellerBulkReportAction, fetchSellerReportsCount } from '../reports/reportActions';
import { BoostHint } from './BoostHint';
import { isCommercialShown, switchCategory } from './category';
import { ListingsHeader } from './ListingsHeader';
import { ServiceListings } from './ServiceListings';
import { getCommercialListingsCount, getResidentialListingsCount } from './tabCounts';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG, DEEPLINK } = SELLER_CONSTANTS;
const { COMMERCIAL } = PROPERTY_CATEGORY_TYPES;

const pages = {
  [SERVICE_BUY]: () => <ServiceListings service={SERVICE_BUY} />,
  [SERVICE_RENT]: () => <ServiceListings service={SERVICE_RENT} />,
  [SERVICE_PG]: () => <ServiceListings service={SERVICE_PG} />,
};
const ROWS = [SERVICE_BUY, SERVICE_RENT, SERVICE_PG].map((route) => ({
  route,
  getComponent: () => pages[route],
}));
const COMMERCIAL_ROWS = ROWS.slice(0, 2);

type Thunk = (dispatch: Dispatch<SellerState>, getState: () => SellerState) => void;

/** What the tab needs beside its lists, once. */
const prepare: Thunk = (dispatch, getState) => {
  const state = getState();
  if (UserSelectors.getIsOwner(state)) setInAppAndShow('LISTING_PAGE');
  dispatch(fetchSellerBulkReportAction());
  dispatch(getUnpaidListingsActivationInfo());
  if (!OwnerOrderReviewSelectors.getBoughtPackages(state).length) dispatch(fetchBoughtPackages());
};

/** Somebody was led here to answer what is reported of a listing. */
const openReports =
  (listing: ListingRecord): Thunk =>
  (dispatch) => {
    dispatch(updateListingItemForReportModal({}));
    const isCommercial = listing.is_commercial === true;
    const service = serviceOfListing(listing);
    getSellerNavigator()?.navigate('LISTING_REPORT_SHEET', { listing, service, isCommercial });
  };

/** Whenever the tab comes into sight. */
const come: Thunk = (dispatch, getState) => {
  const state = getState();
  const isOwner = UserSelectors.getIsOwner(state);
  const navigator = getSellerNavigator();
  if (navigator && KycSellerSelectors.getShowKyc(state)) openSellerEKyc(navigator);
  dispatch(fetchSellerReportsCount());
  if (isOwner || isBroker(UserSelectors.getUserType(state))) dispatch(fetchLanguages());
  if (isOwner && isAndroid()) NewBridgeModule.processInAppReview?.(TRIGGER_POINTS.TRIGGER_14);
  const reported = ListingSelectors.getListingForReportModal(state);
  if ('id' in reported) dispatch(openReports(reported as ListingRecord));
};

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
  useEffect(() => dispatch(prepare), [dispatch]);
  useFocusEffect(useCallback(() => dispatch(come), [dispatch]));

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
  return (
    <View style={styles.tab} testID="listingsTab">
      <ServiceTabs
        getTitle={(route) => serviceTitle(route, counts[route as ListingService], isCommercial)}
        header={renderHeader}
        initialRoute={asked}
        rows={isCommercial ? COMMERCIAL_ROWS : ROWS}
      />
      {source !== DEEPLINK && <BoostHint />}
    </View>
  );
};

const styles = StyleSheet.create({ tab: { flex: 1 } });
