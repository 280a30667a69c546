/*
 * Decides, for each thing a seller can do with a listing, whether it is offered, under what title,
 * and what a press on it does. An entry answers isOffered from the state and the target, while its
 * run gets the target and a store with dispatch and getState. Status changes are handed to
 * changeListingStatus and repostAgain, web pages open through pageOfListing, and the rest navigate
 * or dispatch on their own. The entries' run functions don't ask isOffered again, so a caller
 * should do so before it shows an action.
 */
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { filterPackageForServiceType, isPaidListing } from '../../packages/listingPackage';
import { OwnerOrderReviewSelectors } from '../../packages/owner/ownerOrderReview';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { getEnableActivationsFlow } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { isListingCtaVisible, shouldShowAddDetails, shouldShowMenuIcon } from '../card/isListingCtaVisible';
import { isPropertyBoosted, reportsOf, statusOf } from '../card/listingFacts';
import { getBoostCtaString } from '../card/listingNames';
import {
  onCreateListingCopyClick,
  openAddDetailsWebview,
  openEditListingWebview,
  openPhotosWebview,
  openPreviewWebview,
} from '../card/listingWebPages';
import { ListingExtraSelectors } from '../extras/listingExtras';
import { updateArchiveListingStatus } from '../listingActions';
import { isListingActivationsAvailable } from '../writes/canUserReactivate';
import { boostListing, canBoost, openAvailablePackages } from './boostListing';
import { changeListingStatus, exceededActionOf, repostAgain } from './changeListingStatus';
import type { ListingAction, ListingActions, ListingStore, ListingTarget } from './ListingAction';
import { highlightsOf, highlightsTitle, openHighlights } from './listingHighlights';
import { canAskForShorts, canSeeShorts, openShorts, shortsTitle } from './listingShorts';
import { openEnquiries } from './openEnquiries';
import { canReassign, reassignListing } from './reassignListing';
import { canHaveBrevilo, requestBrevilo } from './requestBrevilo';
import { shareListing } from './shareListing';
import { isVerifyButtonVisible, pageOfListing, verifyNowHOF } from './verifyListing';

const {
  LISTING_TYPE_ACTIVE: ACTIVE,
  LISTING_TYPE_INACTIVE: INACTIVE,
  LISTING_TYPE_PENDING: PENDING,
  LISTING_TYPE_DELETED: DELETED,
  LISTING_TYPE_ARCHIVED: ARCHIVED,
  SERVICE_PG,
} = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;
/**
 * Taken off the object and called on their own, so these selectors mustn't rely on this.
 */
const { getIsOwner, getIsPaidProfile, getUserType } = UserSelectors;

/**
 * Compares what statusOf makes of the listing, which can differ from its status field: a listing
 * marked is_archived with the status ACTIVE isn't offered delete or share, since it doesn't count
 * as live here.
 */
const isIn = ({ listing }: ListingTarget, ...statuses: readonly string[]): boolean =>
  statuses.includes(statusOf(listing));

/**
 * The flag may sit on the listing itself or on its first flat; further flats aren't looked at.
 * With neither present the answer is false.
 */
const endsSoon = ({ listing: { expiring_soon: soon, user_flats: flats } }: ListingTarget): boolean =>
  Boolean(soon || flats?.[0]?.expiring_soon);

/** Owners read "Reactivate" on the card of what has expired; its own page says "Repost" to everybody. */
const ownerReactivates = (state: SellerState, target: ListingTarget): boolean =>
  getIsOwner(state) && !target.isCalledFromDetailPage && isIn(target, INACTIVE);

/**
 * Passes the listing's own status field, because changeListingStatus looks up titles and events by
 * it. A missing one becomes a status without such an entry.
 */
const bringBack = (target: ListingTarget, { dispatch }: ListingStore): void =>
  dispatch(changeListingStatus(target, target.listing.status ?? '', ACTIVE));

/**
 * Called with true or false while the table is built, giving archive and unarchive the same code.
 * The outcome of the dispatch is dropped, so callers can't wait for it.
 */
const archive =
  (archiveStatus: boolean): ListingAction['run'] =>
  ({ listing: { id: flatId }, isCommercial }, { dispatch }) =>
    void dispatch(updateArchiveListingStatus({ archiveStatus, flatId, isCommercial }));

/** An owner rarely has the same home twice. */
export const shouldShowCreateListingCopy = (status: string, isOwner: boolean): boolean =>
  status === ACTIVE || (!isOwner && (status === INACTIVE || status === DELETED));

/** A copy is one more listing: brokers who haven't paid need an activation for it. */
const copy = (target: ListingTarget, store: ListingStore): void => {
  // All four conditions must hold for a block. An unpaid broker with the activations flow on and
  // no activation left is stopped; a paid broker, an owner, or anyone while the flow is off goes
  // straight to the copy page.
  const state = store.getState();
  const isBlocked =
    isBroker(getUserType(state)) &&
    !getIsPaidProfile(state) &&
    getEnableActivationsFlow(state) &&
    !isListingActivationsAvailable(ListingExtraSelectors.getListingActivationsCap(state));
  if (!isBlocked) return onCreateListingCopyClick(pageOfListing(target, store));
  // Borrows the event names of the comebacks, so copying from an INACTIVE listing is reported as
  // an exceeded repost and from a DELETED one as an exceeded reactivation.
  const action = exceededActionOf(target.listing.status);
  getSellerNavigator()?.navigate('REPOST_BLOCKER_SCREEN', { action, service: target.service });
};

/** The owner has bought a package that fits, and the listing has none, nor one on its way. */
export const shouldShowAssignPkgCTA = (state: SellerState, { listing, service }: ListingTarget): boolean =>
  getIsOwner(state) &&
  !isPaidListing(listing) &&
  !OwnerOrderReviewSelectors.getPackageAssignedListingIds(state).includes(listing.id) &&
  filterPackageForServiceType(OwnerOrderReviewSelectors.getBoughtPackages(state), service).length > 0;

/** Whatever a seller can do with a listing: who may, and what it does. Menus, buttons and cards draw from here. */
export const listingActionTable: ListingActions = {
  delete: {
    title: () => SELLER_CONSTANTS.MENU_DELETE_PROPERTY,
    // A listing under review can be deleted from its card, but not on its own page; a live one can
    // be deleted from both.
    isOffered: (_state, target) =>
      isIn(target, ACTIVE) || (isIn(target, PENDING) && !target.isCalledFromDetailPage),
    run: (target, { dispatch }) =>
      dispatch(changeListingStatus(target, target.listing.status ?? '', DELETED)),
  },
  repost: {
    title: () => SELLER_CONSTANTS.MENU_REPOST_PROPERTY,
    // For an expired listing this is the exact opposite of reactivate, so a seller sees one of the
    // two and never both. For a live listing only brokers get it, and only if it isn't commercial
    // and ends soon.
    isOffered: (state, target) =>
      isIn(target, INACTIVE)
        ? !ownerReactivates(state, target)
        : isIn(target, ACTIVE) && endsSoon(target) && !target.isCommercial && isBroker(getUserType(state)),
    // A live listing has no status to change and just runs on; anything else has to come back
    // through the limits and checks of a status change.
    run: (target, store) => (isIn(target, ACTIVE) ? repostAgain(target, store) : bringBack(target, store)),
  },
  reactivate: {
    title: () => SELLER_CONSTANTS.MENU_REACTIVATE_PROPERTY,
    // What is commercial is gone once it is deleted.
    isOffered: (state, target) =>
      (isIn(target, DELETED) && !target.isCommercial) || ownerReactivates(state, target),
    run: bringBack,
  },
  archive: {
    title: () => SELLER_CONSTANTS.ARCHIVE,
    isOffered: (_state, { listing }) => isListingCtaVisible('ARCHIVE', listing),
    run: archive(true),
  },
  unarchive: {
    title: () => SELLER_CONSTANTS.UNARCHIVE,
    isOffered: (_state, { listing }) => isListingCtaVisible('UNARCHIVE', listing),
    run: archive(false),
  },
  edit: {
    title: () => SELLER_CONSTANTS.MENU_EDIT,
    // The archived status is ruled out separately, on top of what shouldShowMenuIcon decides.
    isOffered: (_state, target) => shouldShowMenuIcon(target.listing) && !isIn(target, ARCHIVED),
    run: (target, store) => openEditListingWebview(pageOfListing(target, store)),
  },
  addDetails: {
    title: () => SELLER_CONSTANTS.MENU_ADD_DETAILS,
    isOffered: (state, target) => {
      const { status, advance_details_present: hasDetails } = target.listing;
      // Builds on the edit entry, so a listing that can't be edited never asks for details.
      // Referring to the table inside itself works because this runs only after the table has been
      // created.
      return (
        listingActionTable.edit.isOffered(state, target) &&
        !target.isCommercial &&
        !isBroker(getUserType(state)) &&
        shouldShowAddDetails(status, hasDetails as boolean | null | undefined, target.service)
      );
    },
    run: (target, store) => openAddDetailsWebview(pageOfListing(target, store)),
  },
  addPhotos: {
    title: () => SELLER_CONSTANTS.ADD_PHOTOS,
    // Unlike edit, this depends on status alone: live or under review.
    isOffered: (_state, target) => isIn(target, ACTIVE, PENDING),
    run: (target, store) => openPhotosWebview(pageOfListing(target, store)),
  },
  copy: {
    title: () => SELLER_CONSTANTS.MENU_CREATE_A_COPY,
    // Owners can copy only what is live, while other sellers can also copy expired and deleted
    // listings.
    isOffered: (state, { listing }) => shouldShowCreateListingCopy(statusOf(listing), getIsOwner(state)),
    run: copy,
  },
  preview: {
    title: () => SELLER_CONSTANTS.PREVIEW_LISTING,
    // Expired listings and those under review can still be previewed; deleted and archived ones
    // can't.
    isOffered: (_state, target) => !isIn(target, DELETED, ARCHIVED),
    run: (target, store) => openPreviewWebview(pageOfListing(target, store)),
  },
  share: {
    title: () => SELLER_CONSTANTS.SHARE,
    isOffered: (_state, target) => isIn(target, ACTIVE),
    run: shareListing,
  },
  verify: {
    title: () => SELLER_CONSTANTS.VERIFY,
    // Two questions are asked: whether the listing's verification fields call for it, and whether
    // its status allows it. A commercial listing qualifies only while live or under review, a
    // residential one also when expired or deleted.
    isOffered: (_state, target) =>
      isVerifyButtonVisible(target.listing) &&
      (isIn(target, ACTIVE, PENDING) || (!target.isCommercial && isIn(target, INACTIVE, DELETED))),
    run: verifyNowHOF,
  },
  boost: {
    // Depends on the listing, which is why titles throughout the table are functions and not plain
    // strings.
    title: ({ listing }) => getBoostCtaString(listing),
    isOffered: (state, target) => isIn(target, ACTIVE) && canBoost(state, target),
    run: boostListing,
  },
  unboost: {
    title: () => SELLER_CONSTANTS.UNBOOST,
    // Owners are excluded even if their listing is boosted.
    isOffered: (state, { listing }) =>
      isListingCtaVisible('UNBOOST', listing) && isPropertyBoosted(listing) && !getIsOwner(state),
    run: openAvailablePackages,
  },
  highlights: {
    title: highlightsTitle,
    // Asks the same function that later supplies the page's parameters, so the offer and the page
    // follow one rule.
    isOffered: (state, target) => highlightsOf(state, target) !== undefined,
    run: openHighlights,
  },
  brevilo: {
    title: () => SELLER_CONSTANTS.MENU_BREVILO,
    isOffered: canHaveBrevilo,
    run: requestBrevilo,
  },
  createShorts: { title: shortsTitle, isOffered: canAskForShorts, run: openShorts },
  viewShorts: { title: () => SELLER_CONSTANTS.VIEW_SHORTS, isOffered: canSeeShorts, run: openShorts },
  enquiries: {
    title: () => SELLER_CONSTANTS.MENU_VIEW_ENQUIRIES,
    // Sellers who aren't owners can see enquiries whatever the status; owners only for a live
    // residential listing.
    isOffered: (state, target) => (getIsOwner(state) ? isIn(target, ACTIVE) && !target.isCommercial : true),
    run: openEnquiries,
  },
  reports: {
    title: () => SELLER_CONSTANTS.VIEW_REPORTS,
    // A PG never offers its reports, even when it has some.
    isOffered: (_state, { listing, service }) => reportsOf(listing) > 0 && service !== SERVICE_PG,
    run: ({ listing, service, isCommercial }) => {
      // The event is sent even if there is no navigator to open the sheet.
      getSellerNavigator()?.navigate('LISTING_REPORT_SHEET', { listing, service, isCommercial });
      trackEvent(EVENT_CATEGORY.LISTING_REPORT, EVENT_ACTION.REPORT_EXPAND);
    },
  },
  assignPackage: {
    title: () => SELLER_CONSTANTS.MENU_ASSIGN_PACKAGE,
    // The status is checked here because shouldShowAssignPkgCTA looks only at the seller, the
    // listing's package and the packages bought.
    isOffered: (state, target) => isIn(target, ACTIVE, PENDING) && shouldShowAssignPkgCTA(state, target),
    run: ({ listing, service }) =>
      getSellerNavigator()?.navigate('OWNER_ASSIGN_PKG_SCREEN', {
        listingId: listing.id,
        service,
        listingInfo: listing,
        isPaidFlow: false,
      }),
  },
  reassign: { title: () => SELLER_CONSTANTS.REASSIGN, isOffered: canReassign, run: reassignListing },
};
