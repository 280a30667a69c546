import type { Dispatch } from '@tavreno/common/frame/state/epics';
import {
  editPropertySuccess,
  fetchDashboardProperties,
  getUnpaidListingsActivationInfo,
} from '../../listings/listingActions';
import { fetchOwnerPackagePrices } from '../../packages/packageActions';
import { syncListings } from '../../shared/generalActions';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import type { SellerWebViewParams } from './webViewRoutes';

/** The services take a moment to know what was done on the web site. */
const DELAY = 1000;

/** Of the one that was open there, its own page and every list that shows it. */
export const refreshListings =
  (edited?: SellerWebViewParams['edited']) =>
  (dispatch: Dispatch<SellerState>, getState: () => SellerState) =>
    void setTimeout(() => {
      if (!UserSelectors.getIsLoggedIn(getState())) return;
      if (edited) dispatch(editPropertySuccess(edited));
      dispatch(syncListings());
      dispatch(fetchDashboardProperties());
      dispatch(getUnpaidListingsActivationInfo());
      if (UserSelectors.getIsOwner(getState())) dispatch(fetchOwnerPackagePrices());
    }, DELAY);
