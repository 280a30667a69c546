import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { ListingActionName, ListingTarget } from './ListingAction';
import { listingActionTable } from './listingActionTable';

export interface OfferedAction {
  name: ListingActionName;
  title: string;
  run: () => void;
}

/** Those of the actions that this seller can take with the listing, in that order. */
export const useListingActions = (
  target: ListingTarget,
  names: readonly ListingActionName[],
): readonly OfferedAction[] => {
  const { dispatch, getState } = useStore<SellerState>();
  // As a text, it stays the same while nothing changes.
  const offered = useSellerSelector((state) =>
    names.filter((name) => listingActionTable[name].isOffered(state, target)).join(' '),
  );
  return names
    .filter((name) => offered.split(' ').includes(name))
    .map((name) => ({
      name,
      title: listingActionTable[name].title(target),
      run: () =>
        listingActionTable[name].run(target, { dispatch: dispatch as Dispatch<SellerState>, getState }),
    }));
};
