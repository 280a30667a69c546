/*
 * Decides whether a listing's short video can be asked for or watched, names the menu entry and
 * handles the press. The functions that decide, name and open read the progress afresh through
 * getShortsState, whose 'none', 'inProgress' or 'ready' steers the rest. Owners and brokers go by
 * different rules, and only owners' presses are tracked. A press ends either in a toast or in the
 * LISTING_SHORTS_SHEET screen.
 */
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { BrokerPackagesSelectors } from '../../packages/broker/brokerPackages';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { isAgriculturalLand, isPlot } from '../card/listingFacts';
import { findActiveOwnerCreateShortsProducts } from '../card/ownerProducts';
import { getShortsState } from '../card/shortsState';
import type { ListingStore, ListingTarget } from './ListingAction';

const { LISTING_TYPE_ACTIVE, MENU_CREATE_SHORTS, SHORTS_IN_PROGRESS, PENDING_SHORTS_TOAST_MSG } =
  SELLER_CONSTANTS;
const { LISTINGS_SCREEN } = SCREENS;

/**
 * Shared by brokers who ask and by whoever wants to watch. The owner's branch of canAskForShorts
 * doesn't go through it.
 */
const isFit = ({ listing, isCommercial }: ListingTarget): boolean =>
  listing.status === LISTING_TYPE_ACTIVE && !listing.is_uc_property && !isCommercial;

/**
 * Either allowance is enough: counts of 0 and 1 still let a broker ask, 0 and 0 don't.
 */
const hasVideosLeft = (state: SellerState): boolean =>
  BrokerPackagesSelectors.getImageVideoCapCount(state) > 0 ||
  BrokerPackagesSelectors.getDCVideoCapCount(state) > 0;

/** Owners are told how far theirs is; a broker is offered a video only while one can be asked for. */
export const canAskForShorts = (state: SellerState, target: ListingTarget): boolean => {
  const { listing } = target;
  const progress = getShortsState(listing);
  // Owners keep the entry while the video is in progress, so that a press can tell them so. It
  // goes once the progress is 'ready', where canSeeShorts can take over.
  if (UserSelectors.getIsOwner(state))
    return findActiveOwnerCreateShortsProducts({ listing }).visible && progress !== 'ready';
  return (
    isBroker(UserSelectors.getUserType(state)) &&
    UserSelectors.getIsPaidProfile(state) &&
    isFit(target) &&
    !isPlot(listing.property_type_id) &&
    !isAgriculturalLand(listing.property_type_id) &&
    progress === 'none' &&
    hasVideosLeft(state)
  );
};

/**
 * The same test for owners and brokers, hence the unused state, which keeps the parameters in line
 * with canAskForShorts.
 */
export const canSeeShorts = (_state: SellerState, target: ListingTarget): boolean =>
  isFit(target) && getShortsState(target.listing) === 'ready';

export const shortsTitle = ({ listing }: ListingTarget): string =>
  getShortsState(listing) === 'inProgress' ? SHORTS_IN_PROGRESS : MENU_CREATE_SHORTS;

/**
 * Keyed by what getShortsState returns, so a further progress value would need an entry here
 * before openShorts could track it.
 */
const CATEGORIES = {
  none: EC.OWNER_LISTING_CREATE_SHORTS,
  inProgress: EC.OWNER_LISTING_CREATE_SHORTS_PROGRESS,
  ready: EC.OWNER_LISTING_VIEW_SHORTS,
} as const;

/** Asks for a listing's short video, or shows the one that it has. */
export const openShorts = (
  { listing, service, isCommercial }: ListingTarget,
  { dispatch, getState }: ListingStore,
): void => {
  const progress = getShortsState(listing);
  // Tracked before the branch below, so an owner's press counts even when it brings up only a
  // toast.
  if (UserSelectors.getIsOwner(getState()))
    trackEvent(CATEGORIES[progress], EA.CLICK, {
      cta: MENU_CREATE_SHORTS,
      listingId: String(listing.id),
      screen: LISTINGS_SCREEN,
      from: LISTINGS_SCREEN,
      banner_type: 'listing_card',
    });
  // Both 'none' and 'ready' lead to the same sheet, which gets the listing but not the progress.
  if (progress === 'inProgress') dispatch(showNewToast(PENDING_SHORTS_TOAST_MSG));
  else getSellerNavigator()?.navigate('LISTING_SHORTS_SHEET', { listing, service, isCommercial });
};
