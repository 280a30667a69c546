/*
 * Leads links to the site's own pages by the first step of their path. PAGES gives the handler for
 * that step; the handler gets the whole link and returns an opening, often chosen by the type of
 * user, or undefined if there is nothing to open. Some openings navigate through linkPages, while
 * others dispatch an action that selects a tab and its filter. Nothing is opened while the link is
 * being matched.
 */
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { firstOf, readLink } from '@tavreno/common/frame/links/readLink';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { DEEPLINK_ATTRIBUTES } from '@tavreno/common/shared/strings/pageKeys';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { handleChatNotification } from '../../chat/chatActions';
import { updateLeadsInitialTab, updateLeadsInitialTabRevamp } from '../../leads/leadActions';
import { preSelectListingTab } from '../../listings/listingActions';
import { getTagOfStatus } from '../../listings/filters/queryBuilders';
import { readReviewedListings } from '../../listings/selection/reviewedListings';
import { getStatusFromId } from '../../listings/STATUS_ID_MAPPER';
import { navigateToRecommendationFlow } from '../../packages/navigateToRecommendationFlow';
import { listingStatusPayload } from '../../shared/listingStatusPayload';
import { updateMoreTabRoute } from '../../shared/moreTabRoute';
import { navigateToRequiredScreenSeller } from '../../shared/navigateToRequiredScreenSeller';
import { parseJwt } from '../../shared/parseJwt';
import { openOverFront } from '../../shared/resets';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getSellerLeadsParamsDeeplink } from '../../shared/sellerLinks';
import type { SellerState } from '../../shared/state/SellerState';
import {
  handleBonusLeads,
  handleBonusLeadsFAQ,
  handleSellerPackagesLanding,
  openOverTab,
  openTab,
} from './linkPages';
import { firstPair, type Opening, type SellerLink } from './SellerLink';

const {
  BONUSLEADS,
  BUY,
  DASHBOARD,
  FAQ_BONUS_LEADS,
  LEADS,
  LISTING_REVIEW,
  MY_LISTINGS,
  MY_PROFILE,
  OWNER_PACKAGES_DETAILS,
  SERVICE_BUY,
  USER_LOGIN,
  VERIFICATION_STATUS_FILTERS,
} = SELLER_CONSTANTS;

const isOwner = (userType: string | undefined): boolean => userType === USER_TYPE.OWNER_PC;

const openDashboard = ({ params, userType }: SellerLink): Opening => {
  const isForOwner = isOwner(userType);
  // Looks for the text anywhere in the first pair's value, whatever its key, so a longer value
  // that contains it matches too.
  if (isForOwner && firstPair(params)[1].includes('PACKAGE_RECOMMENDATION'))
    return navigateToRecommendationFlow;
  // Here the whole query is searched, so the flag may stand anywhere in it. Those who aren't
  // owners land on the home tab whatever the query says.
  return isForOwner && params.includes('showOwnerReferralModal')
    ? () => openOverFront('REFERRAL_FORM_SCREEN')
    : openTab('homeTab');
};

/** A link of a mail may say which listings it is about. */
const filtersOf = (params: string) => {
  // The token is the value of the query's first pair; the name of the key isn't looked at.
  const { status_id, is_verified, ...others } = parseJwt(firstPair(params)[1]);
  if (isEmpty({ status_id, is_verified, ...others })) return undefined;
  // Only an is_verified of exactly true picks the filter at index 0; false, a missing field or the
  // text 'true' all pick the one at index 2.
  return {
    final_status: [getStatusFromId(status_id)],
    verification: [VERIFICATION_STATUS_FILTERS[is_verified === true ? 0 : 2]],
  };
};

const openListings =
  ({ params, userType }: SellerLink): Opening =>
  (dispatch: Dispatch<SellerState>, getState: () => SellerState) => {
    const addOnFilters = filtersOf(params);
    // A payload is built just for owners or for links that carry filters. For the rest chosen
    // stays undefined and the listings tab opens as it is.
    const chosen = isOwner(userType) || addOnFilters ? listingStatusPayload(getState()) : undefined;
    if (!chosen) return openTab('listingsTab')();
    // Fields after the spread win over those in chosen. The listing type comes from the link's
    // status if that has a tag, and otherwise stays the chosen one.
    return dispatch(
      preSelectListingTab({
        ...chosen,
        listingType: getTagOfStatus(addOnFilters?.final_status[0] ?? '') ?? chosen.listingType,
        showLoader: true,
        resetTabAction: true,
        addOnFilters: addOnFilters ?? {},
      }),
    );
  };

/**
 * The profile lies elsewhere for each type of user: over the front for brokers, in a tab of its
 * own for owners and builders, and within the more tab for anyone else, an undefined type
 * included.
 */
const openProfile = ({ userType }: SellerLink): Opening => {
  if (isBroker(userType)) return () => openOverFront('PROFILE');
  if (isOwner(userType) || userType === USER_TYPE.BUILDER_PC) return openTab('profileTab');
  // Two steps in order: the more tab is brought up, and then its route is set to PROFILE.
  return (dispatch: Dispatch<SellerState>) => {
    openTab('moreTab')();
    return dispatch(updateMoreTabRoute({ route: 'PROFILE' }));
  };
};

/** Whom a push is about. */
const leadUserIdsIn = (link: string): string[] =>
  [readLink(link).query.lead_demand_user_id ?? []]
    .flat()
    .flatMap((ids) => ids.split(','))
    .filter(Boolean);

const openLeads = ({ link, splitURL, userType }: SellerLink): Opening => {
  const { service: pushed } = getSellerLeadsParamsDeeplink(link);
  // The parameter may be repeated, and each value may hold several ids: '1,2' and '3' give 1, 2
  // and 3, and empty pieces are dropped.
  const leadUserIds = pushed ? leadUserIdsIn(link) : [];
  // Decided before the type of user is looked at, so a push with ids opens the same page for
  // everyone. Without ids it is treated as a plain link to the leads.
  if (pushed && leadUserIds.length)
    return () => openOverTab({ screen: 'leadsTab' }, 'NOTIFICATION_LEADS', { service: pushed, leadUserIds });
  // Owners get BUY whatever service the link names.
  if (isOwner(userType)) return updateLeadsInitialTab({ service: BUY, resetTabAction: true });
  // A pushed service goes before the one in the path. The || also catches an empty step, such as a
  // trailing slash leaves, and turns it into SERVICE_BUY.
  const service = pushed ?? (splitURL[1] || SERVICE_BUY);
  return updateLeadsInitialTabRevamp({ service, resetTabAction: true });
};

/** Listings that may be out of date. */
const openReview = ({ link }: SellerLink): Opening => {
  // Read while matching, so the opening already holds its listings. If none can be read, the link
  // leads to the plain listings tab and not to an empty review.
  const listings = readReviewedListings(firstOf(readLink(link).query.listings));
  return listings.length
    ? () => openOverTab({ screen: 'listingsTab' }, 'listingReview', { listings })
    : openTab('listingsTab');
};

/**
 * Keys are matched exactly, and an unknown first step gives undefined. Each value must return an
 * opening and not run it: navigateToRequiredScreenSeller is handed over uncalled because it is the
 * opening itself, while handleBonusLeads() is called because it makes one.
 */
const PAGES = new Map<string, (link: SellerLink) => Opening>([
  [USER_LOGIN, () => navigateToRequiredScreenSeller],
  [DASHBOARD, openDashboard],
  [MY_LISTINGS, openListings],
  [MY_PROFILE, openProfile],
  [LEADS, openLeads],
  [LISTING_REVIEW, openReview],
  // A push about a message.
  [
    DEEPLINK_ATTRIBUTES.CHAT_NOTIFICATION,
    ({ splitURL: [, dialogId] }) => (dialogId ? handleChatNotification({ dialogId }) : undefined),
  ],
  [FAQ_BONUS_LEADS, () => handleBonusLeadsFAQ()],
  [BONUSLEADS, () => handleBonusLeads()],
  [OWNER_PACKAGES_DETAILS, ({ link }) => handleSellerPackagesLanding(readLink(link).query)],
]);

/** A link to one of the site’s own pages, by the first step of its path. */
export const routeSellerPageLink = (link: SellerLink): Opening => PAGES.get(link.splitURL[0] ?? '')?.(link);
