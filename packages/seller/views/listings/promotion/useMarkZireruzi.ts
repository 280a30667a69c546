/*
 * Puts the Zireruzi mark on a listing or takes it off. A tap to mark first asks for the counts of
 * the listings that share one cap, adds them up and compares the sum with the cap in the seller's
 * profile. Below the cap, control passes to the check from `useCanBoostListing`, with `mark` as
 * the way on; otherwise it goes to the upgrade screen. Unmarking needs no count, only a
 * confirmation.
 */
import { getProfileDetails } from '@tavreno/common/domain/accounts/UserSelectors';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { getAdProducts } from '../../packages/broker/adProducts';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { ListingStore, ListingTarget } from '../actions/ListingAction';
import { useListingStore } from '../actions/useListingStore';
import { fetchPremierListingsCounts } from '../listingActions';
import { changeMark, LISTING_MARKS } from './listingMarks';
import { markToSet } from './markToSet';
import { useCanBoostListing } from './useCanBoostListing';
import { useWhileInFront } from './useWhileInFront';

const {
  CANCEL: cancelText,
  REMOVE: confirmationText,
  SERVICE_BUY,
  SERVICE_PG,
  SERVICE_RENT,
  UNMARK_TEXT: dialogText,
  UNMARK_TITLE: dialogTitle,
} = SELLER_CONSTANTS;
const { BULK_UNMARK_ZIRERUZI: action } = Analytics.EVENT_ACTION;

/** PGs have marks of their own. Homes share theirs, whether they are for sale or for rent. */
const countMarked = (
  { dispatch }: Pick<ListingStore, 'dispatch'>,
  service: string,
  done: (count: number) => void,
): void => {
  const services = service === SERVICE_PG ? [SERVICE_PG] : [SERVICE_BUY, SERVICE_RENT];
  const counts: number[] = [];
  // The requests share this callback, so their answers may come in any order. `done` runs once,
  // when there are as many counts as services: 3 homes for sale and 2 for rent give 5. If one
  // count never comes, `done` isn't called and the tap leads nowhere.
  const onFetchingCount = (_params: unknown, count: number): void => {
    counts.push(count);
    if (counts.length === services.length) done(counts.reduce((sum, one) => sum + one, 0));
  };
  for (const one of services) dispatch(fetchPremierListingsCounts({ service: one, onFetchingCount }));
};

const capOf = (state: SellerState, service: string): number => {
  const { zireruzi_listings_cap: cap, zireruzi_pg_listings_cap: capOfPgs } = getProfileDetails(state) ?? {};
  // `??` passes over only null and undefined, so a PG cap of 0 stays 0 and doesn't fall back to
  // the cap for homes.
  return numberOf(service === SERVICE_PG ? (capOfPgs ?? cap) : cap);
};

/** Makes a home or a PG a Zireruzi listing: within the seller's cap, and with photos enough. */
export const useMarkZireruzi = (target: ListingTarget) => {
  const { dispatch, getState } = useListingStore();
  const { navigate } = useSellerNavigation();
  const whileInFront = useWhileInFront();
  const canBoostListing = useCanBoostListing(target);
  const { service, isCommercial } = target;
  const { zireruzi } = LISTING_MARKS;

  // Nobody asks for the highlights of a PG.
  const mark = (): void => {
    const products = getAdProducts(getState());
    if (service === SERVICE_PG) dispatch(changeMark(target, zireruzi, true, products));
    else navigate('zireruziHighlight', markToSet(target, zireruzi, products));
  };
  const onMarkZireruziClick = (): void => {
    if (isCommercial) return;
    const judge = (count: number): void => {
      // The cap is read when the counts are in, not at the tap. With a cap of 5, a count of 4 goes
      // on to the photo check, while 5 already leads to the upgrade.
      const zireruziCap = capOf(getState(), service);
      if (count < zireruziCap) canBoostListing(mark, true);
      else navigate('UPGRADE_PACKAGE', { zireruziCap, count, isZireruziListing: true, action, service });
    };
    countMarked({ dispatch }, service, whileInFront(judge));
  };
  const onUnmarkZireruziClick = (): void =>
    navigate('PHOTO_MODAL_SCREEN', {
      dialogTitle,
      dialogText,
      confirmationText,
      cancelText,
      // The ad products are read at the confirmation, so a change in the store while the dialog is
      // open is taken in.
      onConfirm: () => dispatch(changeMark(target, zireruzi, false, getAdProducts(getState()))),
    });
  return { onMarkZireruziClick, onUnmarkZireruziClick };
};
