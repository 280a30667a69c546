/*
 * Leads from a listing to the leads tab, narrowed to that listing. For owners it requests the
 * listing's data and opens the tab with a flag; for others it writes sector, service and listing
 * id into the state of the leads and opens the tab without parameters. In both cases the
 * dispatches come before the navigation, so the tab opens after they were sent.
 */
import {
  fetchSelectListingData,
  updateLeadsFilterRevamp,
  updateLeadsRevampState,
} from '../../leads/leadActions';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC } from '../../shared/sellerEvents';
import { UserSelectors } from '../../shared/UserSelectors';
import { FilterSelector } from '../filters/filters';
import type { ListingStore, ListingTarget } from './ListingAction';

const { RESIDENTIAL_LC, COMMERCIAL_LC } = SELLER_CONSTANTS;
const { LISTINGS_SCREEN } = SCREENS;

const openLeadsTab = (params?: object): void =>
  getSellerNavigator()?.navigate('sellerHome', { screen: 'leadsTab', params });

/** Who is interested in that listing. */
export const openEnquiries = (
  { listing: { id }, service, isCommercial }: ListingTarget,
  { dispatch, getState }: ListingStore,
): void => {
  // The owner's path returns early and leaves the sector and the filters of the leads as they
  // were.
  if (UserSelectors.getIsOwner(getState())) {
    trackEvent(EC.OWNER_PAYMENT, EA.CLICK, {
      cta: 'view_enquiry',
      listingId: String(id),
      screen: LISTINGS_SCREEN,
      from: LISTINGS_SCREEN,
      banner_type: 'listing_card',
    });
    dispatch(fetchSelectListingData({ listingId: id, type: service, isCommercial }));
    openLeadsTab({ listingCardViewAll: true });
    return;
  }
  const sectorSelected = isCommercial ? COMMERCIAL_LC : RESIDENTIAL_LC;
  dispatch(updateLeadsRevampState({ sectorSelected, serviceSelected: [service] }));
  // The other filters are kept. The id comes after the spread, so it replaces the propertyId of a
  // listing looked at earlier.
  dispatch(
    updateLeadsFilterRevamp({ ...FilterSelector.getLeadsFilters(getState()), propertyId: String(id) }),
  );
  openLeadsTab();
};
