import type { Dispatchable } from '@tavreno/common/frame/state/epics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { fetchSelectListingData, type AskedEnquiries } from '../leadActions';

const { POTENTIAL_BUYERS_CARD, SERVICE_PG } = SELLER_CONSTANTS;
const { OWNER_DASHBOARD } = SCREENS;

/** All who have asked about the listing, or whom it would suit. */
export const openBuyers =
  ({ id: listingId, type, isCommercial, filter }: AskedEnquiries): Dispatchable<SellerState> =>
  (dispatch) => {
    dispatch(fetchSelectListingData({ listingId, type, isCommercial }));
    getSellerNavigator()?.navigate('sellerHome', {
      screen: 'leadsTab',
      params: { listingCardViewAll: true, filter },
    });
  };

/** What brings an owner their numbers. Homes have a page of their own that says so. */
export const openBuyersPackages = ({ type, isCommercial = false }: AskedEnquiries): void => {
  const hasOwnPage = !isCommercial && type !== SERVICE_PG;
  getSellerNavigator()?.navigate(hasOwnPage ? 'LEAD_BLOCKER_SCREEN' : 'OWNER_PACKAGE_INFO', {
    originalSource: POTENTIAL_BUYERS_CARD,
    from: POTENTIAL_BUYERS_CARD,
    hook_name: POTENTIAL_BUYERS_CARD,
    isCommercial,
    service: type,
    blockedToggle: false,
    screen: OWNER_DASHBOARD,
    hook_screen: OWNER_DASHBOARD,
  });
};
