import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../../shared/state/SellerState';
import { setBrokerOwnerFilterData } from '../brokerOwnerActions';
import { ownerHomesActions } from './ownerHomes';

/** Makes these filters the search, and asks for its homes from the first on. */
export const searchOwners =
  (filterParams: FilterParams) =>
  (dispatch: Dispatch<SellerState>): void => {
    dispatch(setBrokerOwnerFilterData({ filterParams }));
    dispatch(ownerHomesActions.open(filterParams));
  };
