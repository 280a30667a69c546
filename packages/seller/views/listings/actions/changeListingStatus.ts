/*
 * Takes a listing to another status by choosing one step for this seller and running the handler
 * of that name. The limits read from the store, the two statuses and the rule on who verifies go
 * into nextStatusStep, and its answer picks an entry of STEPS. That entry receives a StatusChange
 * made by describe, plus the target and the store, and then navigates, dispatches or starts
 * verification. A live listing that is to run on takes a shorter path through repostAgain, which
 * looks at no limits. Nothing is remembered between calls.
 */
import { getProfileDetails } from '@tavreno/common/domain/accounts/UserSelectors';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { getEnableActivationsFlow } from '../../shared/remoteSwitches';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics, EA, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { getGAEventForListingStatusChange } from '../card/listingEvents';
import { reportsOf } from '../card/listingFacts';
import {
  getCommercialActiveListingCounts,
  getResidentialActiveListingCounts,
} from '../counts/countSelectors';
import { ListingExtraSelectors } from '../extras/listingExtras';
import { autoReactivateListing, updateListingStatus, type ChangeEvent } from '../listingActions';
import { openReasonsPicker } from '../reasons/openReasonsPicker';
import type { StatusChange } from '../reasons/StatusChange';
import type { ListingLimits } from '../writes/canUserReactivate';
import { mustVerify, nextStatusStep, type StatusStep } from '../writes/nextStatusStep';
import type { ListingStore, ListingTarget } from './ListingAction';
import { NO_REASON } from '../writes/writeStatus';
import { verifyNowHOF } from './verifyListing';

const {
  LISTING_TYPE_ACTIVE: ACTIVE,
  LISTING_TYPE_INACTIVE: INACTIVE,
  LISTING_TYPE_DELETED: DELETED,
  LISTING_TYPE_DELETE,
  LISTING_TYPE_REPOST,
  LISTING_TYPE_REACTIVATED,
  SERVICE_PG,
  SOURCE_NAME,
} = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION, EVENT_LABEL } = Analytics;
const { LISTINGS_SCREEN } = SCREENS;

/** What bringing a listing back is called, and what analytics hear of it. */
const COMEBACKS: Readonly<
  Record<string, { title: string; initiated: string; label: object; exceeded: string }>
> = {
  [INACTIVE]: {
    title: LISTING_TYPE_REPOST,
    initiated: EVENT_ACTION.LISTING_REPOST_INITIATED,
    label: EVENT_LABEL.repost,
    exceeded: EVENT_ACTION.LISTING_LIMIT_EXCEEDED_REPOST,
  },
  [DELETED]: {
    title: LISTING_TYPE_REACTIVATED,
    initiated: EVENT_ACTION.LISTING_REACTIVATE_INITIATED,
    label: EVENT_LABEL.reactivate,
    exceeded: EVENT_ACTION.LISTING_LIMIT_EXCEEDED_REACTIVATE,
  },
};

/** Pages that say what one can't do name it so. */
export const exceededActionOf = (status: string | undefined): string =>
  COMEBACKS[status ?? '']?.exceeded ?? '';

/** How many listings of that kind the seller has live, and may have. */
const limitsOf = (state: SellerState, { service, isCommercial }: ListingTarget): ListingLimits => {
  // The count must cover the same kind of listing as the target. With 2 residential listings for
  // sale, 1 for rent and 4 PGs, a target for rent counts 2 + 1 = 3 and a PG counts 4. Sale and
  // rent share one total, and commercial listings have a total of their own.
  const { buy, rent, pg } = getResidentialActiveListingCounts(state);
  const commercial = getCommercialActiveListingCounts(state);
  const details = getProfileDetails(state);
  // Decides the cap by service alone: a PG is held against paying_guest_listing_cap, everything
  // else, commercial included, against listing_cap.
  const isPg = service === SERVICE_PG;
  return {
    userType: UserSelectors.getUserType(state),
    isPaidSeller: UserSelectors.getIsPaidProfile(state),
    activeCount: isCommercial ? commercial.buy + commercial.rent : isPg ? pg : buy + rent,
    listingCap: numberOf(isPg ? details?.paying_guest_listing_cap : details?.listing_cap),
    activations: ListingExtraSelectors.getListingActivationsCap(state),
    isActivationsFlowOn: getEnableActivationsFlow(state),
  };
};

/** Commercial listings aren't verified before they come back. On its own page, whoever wants a home back verifies it. */
const whoVerifies = ({
  isCommercial,
  isCalledFromDetailPage,
}: ListingTarget): 'nobody' | 'everyone' | 'brokers' => {
  // Has to come first: a commercial listing opened on its own page would otherwise be answered
  // with 'everyone'.
  if (isCommercial) return 'nobody';
  return isCalledFromDetailPage ? 'everyone' : 'brokers';
};

/** Owners whose listing has a package lose it. */
export const losesPackage = (state: SellerState, { listing }: Pick<ListingTarget, 'listing'>): boolean =>
  UserSelectors.getIsOwner(state) &&
  [listing.flat_slot_details, listing.listing_slot_details].some(
    (slots) => Object.keys(slots ?? {}).length > 0,
  );

/**
 * Gathers in one object what the step handlers pass on to screens, the picker, analytics and the
 * reactivation action, so that they all speak of the same change.
 */
const describe = (
  state: SellerState,
  target: ListingTarget,
  currentStatus: string,
  newStatus: string,
): StatusChange => {
  const { listing, service, isCommercial, isCalledFromDetailPage = false } = target;
  // Deletion decides the title before the current status is looked at; for a comeback, INACTIVE
  // gives the repost title and DELETED the reactivate title. Reports are marked for resolving only
  // when the listing is being deleted and has at least one.
  return {
    id: listing.id,
    item: listing,
    title: newStatus === DELETED ? LISTING_TYPE_DELETE : (COMEBACKS[currentStatus]?.title ?? ''),
    currentStatus,
    statusToChange: newStatus,
    service,
    isCommercial,
    isCalledFromDetailPage,
    gaEventData: getGAEventForListingStatusChange(currentStatus, listing, newStatus, service) as ChangeEvent,
    isDeleteListingWarningVisible: losesPackage(state, target),
    resolveReports: newStatus === DELETED && reportsOf(listing) > 0,
  };
};

/**
 * Shared by the upgrade and blocker steps, which both stop a comeback because of a limit.
 */
const tellOfLimit = ({ currentStatus, gaEventData }: StatusChange): void => {
  // Only INACTIVE and DELETED have an entry. For another status the fallback object keeps the
  // destructuring from throwing, and spreading the undefined label adds no fields.
  const { initiated = '', label } = COMEBACKS[currentStatus] ?? {};
  const screen = { from: LISTINGS_SCREEN, screen: LISTINGS_SCREEN };
  // Later spreads win, so listing_cap and the screen names override fields of the same name in
  // either label.
  trackEvent(EVENT_CATEGORY.LISTINGS, initiated, {
    ...label,
    ...gaEventData.label,
    listing_cap: 'exceeded',
    ...screen,
  });
};

/**
 * Used both by the repost step and by repostAgain, so the sheet opens with the same three
 * parameters either way. Without a navigator nothing happens.
 */
const openRepostSheet = ({ listing, service, isCommercial }: ListingTarget): void =>
  getSellerNavigator()?.navigate('LISTING_REPOST_SHEET', { listing, service, isCommercial });

type Step = (change: StatusChange, target: ListingTarget, store: ListingStore) => void;

/**
 * Keyed by StatusStep, so a new step name doesn't compile until it has a handler here.
 */
const STEPS: Readonly<Record<StatusStep, Step>> = {
  reasons: (change, { isCommercial, isCalledFromDetailPage }, { getState }) => {
    // An owner deleting from the list gets the picker even for a commercial listing; on that
    // listing's own page the same owner goes to CHANGE_STATUS_REASON, as does every seller who
    // isn't an owner.
    const hasPicker = UserSelectors.getIsOwner(getState()) && !(isCommercial && isCalledFromDetailPage);
    if (hasPicker) openReasonsPicker(change);
    else getSellerNavigator()?.navigate('CHANGE_STATUS_REASON', change);
  },
  // The id is split off because analytics need it as a string, while the action below takes it
  // unchanged.
  autoReactivate: ({ id, ...change }, _target, { dispatch }) => {
    trackEvent(EC.MY_LISTINGS, EA.REACTIVATE, {
      listing_id: String(id),
      from: LISTINGS_SCREEN,
      screen: LISTINGS_SCREEN,
    });
    // Picks out just what the reactivation needs; the title and the warning flag only serve the
    // screens and stay behind.
    const { service, isCommercial, item, currentStatus, gaEventData, resolveReports } = change;
    dispatch(
      autoReactivateListing({ id, service, isCommercial, item, currentStatus, gaEventData, resolveReports }),
    );
  },
  repost: (_change, target) => openRepostSheet(target),
  verification: (_change, target, store) => verifyNowHOF(target, store),
  upgrade: (change, target, { getState }) => {
    tellOfLimit(change);
    // Works out the limits again, because the handler receives only the change and the upgrade
    // page has to show the count next to the cap.
    const { activeCount: count, listingCap } = limitsOf(getState(), target);
    const { service, currentStatus, isCommercial } = change;
    // Derived from the status the listing comes from: INACTIVE names the exceeded repost, DELETED
    // the exceeded reactivation.
    const action = exceededActionOf(currentStatus);
    const limit = { count, listingCap, isZireruziListing: false, isCommercial, currentStatus };
    getSellerNavigator()?.navigate('UPGRADE_PACKAGE', { ...limit, action, service });
  },
  // Reports the limit as the upgrade step does, but passes no count or cap to its screen.
  blocker: (change) => {
    tellOfLimit(change);
    const { service, currentStatus } = change;
    getSellerNavigator()?.navigate('REPOST_BLOCKER_SCREEN', {
      action: exceededActionOf(currentStatus),
      service,
    });
  },
};

/** Deletes a listing or brings it back, by the steps that this seller has to take for it. */
export const changeListingStatus =
  (target: ListingTarget, currentStatus: string, newStatus: string) =>
  (dispatch: Dispatch<SellerState>, getState: () => SellerState): void => {
    // Read once, so that the chosen step and the described change rest on the same state. Handlers
    // still get getState and may read again.
    const state = getState();
    // For an owner taking a listing from INACTIVE to ACTIVE with none live, a cap of 5 leads to
    // autoReactivate and a cap of 0 to upgrade.
    const step = nextStatusStep({
      ...limitsOf(state, target),
      listing: target.listing,
      service: target.service,
      currentStatus,
      newStatus,
      whoVerifies: whoVerifies(target),
    });
    STEPS[step](describe(state, target, currentStatus, newStatus), target, { dispatch, getState });
  };

/** Lets a live listing that ends soon run on: in a PG at once. */
export const repostAgain = (target: ListingTarget, store: ListingStore): void => {
  const { listing, service } = target;
  const userType = UserSelectors.getUserType(store.getState());
  // A PG needs neither sheet nor verification: the listing is sent with the status ACTIVE and
  // NO_REASON, and the return keeps it from going on to the check below.
  if (service === SERVICE_PG) {
    const body = { flat_id: listing.id, reason_id: NO_REASON, service, source_name: SOURCE_NAME };
    store.dispatch(
      updateListingStatus({ body: { ...body, profile_type: userType, user_flat_status: ACTIVE } }),
    );
    return;
  }
  // The wanted status is ACTIVE although the listing is live already, so mustVerify judges it like
  // a comeback. If it asks for verification, that replaces the sheet; the two never open together.
  const wanted = { listing, service, newStatus: ACTIVE, userType, whoVerifies: whoVerifies(target) };
  if (mustVerify(wanted)) verifyNowHOF(target, store);
  else openRepostSheet(target);
};
