import { fetchUserDetails } from '@tavreno/common/domain/accounts/accountActions';
import type { Dispatchable } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  fetchBrokerPackagesData,
  fetchBrokerVisibilityData,
  fetchLiveListingCounts,
} from '../packageActions';

/** A broker returns from the page on which packages are paid. Only the back end knows whether one was. */
export const refreshBrokerPackages: Dispatchable<SellerState> = (dispatch, getState) => {
  const loginAuthToken = UserSelectors.getLoginAuthToken(getState());
  if (!loginAuthToken) return;
  dispatch(fetchUserDetails({ loginAuthToken }));
  dispatch(fetchLiveListingCounts({ callback: () => fetchBrokerPackagesData() }));
  dispatch(fetchBrokerVisibilityData());
};
