import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { fetchDashboardProperties, getUnpaidListingsActivationInfo } from '../../listings/listingActions';
import { fetchOwnerPackagePrices } from '../../packages/packageActions';
import { syncListings } from '../../shared/generalActions';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';

/** The services take a moment to know what was done on the web site. */
const DELAY = 1000;

export const refreshListings = () => (dispatch: Dispatch<SellerState>, getState: () => SellerState) =>
  void setTimeout(() => {
    if (!UserSelectors.getIsLoggedIn(getState())) return;
    dispatch(syncListings());
    dispatch(fetchDashboardProperties());
    dispatch(getUnpaidListingsActivationInfo());
    if (UserSelectors.getIsOwner(getState())) dispatch(fetchOwnerPackagePrices());
  }, DELAY);
