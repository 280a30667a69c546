/*
 * Gives the handlers that set and remove the Expert Pro mark. Setting checks the cap, then the
 * photos, and then opens the page for highlights, where the mark is really made; removing
 * dispatches the change directly.
 */
import { getProfileDetails } from '@tavreno/common/domain/accounts/UserSelectors';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { getAdProducts } from '../../packages/broker/adProducts';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { ListingTarget } from '../actions/ListingAction';
import { useListingStore } from '../actions/useListingStore';
import { getAdProductListingCounts } from '../counts/listingCounts';
import { changeMark, LISTING_MARKS } from './listingMarks';
import { markToSet } from './markToSet';
import { useCanBoostListing } from './useCanBoostListing';

/**
 * Reaching the cap already blocks: with a cap of 5, the fifth listing still passes at a count of
 * 4, the sixth doesn't.
 */
const hasReachedCap = (state: SellerState): boolean =>
  getAdProductListingCounts(state).certifiedProListingsCount >=
  numberOf(getProfileDetails(state)?.certified_pro_listing_cap);

/** Makes a home an Expert Pro listing: within the seller's cap, and with photos enough. */
export const useMarkTEPro = (target: ListingTarget) => {
  const { dispatch, getState } = useListingStore();
  const navigation = useSellerNavigation();
  const canBoostListing = useCanBoostListing(target);
  const { tePro } = LISTING_MARKS;

  // Runs after the photo check, so the products are read from the store at that moment.
  const mark = (): void =>
    navigation.navigate('zireruziHighlight', {
      ...markToSet(target, tePro, getAdProducts(getState())),
      isTEPro: true,
    });
  const onMarkTEProClick = (): void => {
    // Comes before the photo check, so no photos are fetched for a seller at the cap.
    if (!hasReachedCap(getState())) return canBoostListing(mark);
    dispatch(showNewToast(SELLER_CONSTANTS.REACHED_CAP_TE_PRO));
    leaveScreen(navigation);
  };
  // Needs neither check, since it frees a place under the cap.
  const onUnmarkTEProClick = (): void =>
    void dispatch(changeMark(target, tePro, false, getAdProducts(getState())));
  return { onMarkTEProClick, onUnmarkTEProClick };
};
