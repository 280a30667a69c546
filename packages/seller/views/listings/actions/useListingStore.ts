import { useStore } from 'react-redux';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import type { ListingStore } from './ListingAction';

/** What the functions of a listing ask for, from within a screen. */
export const useListingStore = (): ListingStore => {
  const { getState } = useStore<SellerState>();
  return { dispatch: useSellerDispatch(), getState };
};
