/*
 * Sends the requests an owner makes about people who want a home: buying a number with a credit,
 * unblocking a lead, asking for more matching buyers, and reading sample leads and package
 * benefits. Each epic turns one action into a request and its answer into store actions. Buying
 * and unblocking share `reachable`, which patches a lead alike wherever it is listed, and hand
 * their result to a callback from the action, so what opens next is decided by the caller.
 */
import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { phoneOS } from '@tavreno/common/platform/platform';
import { instant, type TimeValue } from '@tavreno/common/shared/dates/instant';
import { fieldsOf, numberIn, numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { fetchDashboardProperties } from '../../listings/listingActions';
import { hideLoader, showErrorMessage, showLoader } from '../../shared/generalActions';
import { loginCookie, loginHeader } from '../../shared/loginHeader';
import { callLink, whatsappLink } from '../../shared/openContact';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { enquiriesKey, readPropertyLeads, type AskedEnquiries } from '../leadActions';
import type { LeadRecord } from '../LeadRecord';
import { leadUrls } from '../leadUrls';
import { getEnquiries, leadIdOf, listingEnquiriesActions } from '../ofListing/listingEnquiries';
import { parseLeadsData } from '../parseLeads';
import { TWENTY_FOUR_HOURS_MS } from './matchingBuyerUtils';
import {
  fetchSpecificPackageBenefits,
  getMoreMatchingBuyers,
  matchingBuyerDashboardLeads,
  matchingBuyerDashboardLeadsFailed,
  moreMatchingBuyersCame,
  onBlockedLeadContact,
  onSellerContact,
  setCreditScoreInStore,
  storeFetchedPackageBenefits,
  storeMatchingBuyerDashboardLeads,
} from './ownerLeadActions';

const { ERROR_MESSAGE, LEAD_CAP_REACHED, RESALE, SERVICE_BUY, SOURCE_NAME } = SELLER_CONSTANTS;

/**
 * The given fields are spread first, so they can't replace the platform or the source name.
 */
const asked = (fields: Parameters<typeof queryOf>[0] = {}): string =>
  queryOf({ ...fields, platform: phoneOS(), source_name: SOURCE_NAME });

const phoneIn = (fields: unknown): string => wordOf(fieldsOf(fields).phone);

/** What a lead whose number has come looks like, in every list. */
const reachable = (phone: string): Partial<LeadRecord> => ({
  viewed: true,
  is_seller_viewed: true,
  is_blocked: false,
  phone,
  phone_number: phone,
});

/** Stands first among those whose numbers the owner has. While they are on their way, they are asked for anew. */
const moveToViewed = (state: SellerState, lead: LeadRecord, listing: AskedEnquiries): FluxAction => {
  // Whatever list the lead was bought from, the key has to name the viewed list of the same
  // listing.
  const viewed: AskedEnquiries = { ...listing, filter: 'viewed' };
  const key = enquiriesKey(viewed);
  return ['idle', 'complete'].includes(getEnquiries(state, viewed).state)
    ? listingEnquiriesActions.put(lead, key, 0)
    : listingEnquiriesActions.open(viewed, key);
};

const buyContactEpic = sellerRequest({
  on: onSellerContact,
  overlap: 'first',
  // Requests are kept apart by lead: a second press for the same lead is dropped while the first
  // is under way, which keeps one purchase from being sent twice.
  key: ({ payload: { lead } }) => leadIdOf(lead),
  begin: () => showLoader(),
  request: ({ payload: { slotId, lead } }, state, { ajax }) =>
    ajax.post(
      leadUrls.onSellerViewContact() + asked(),
      { slot_id: slotId, lead_id: leadIdOf(lead) },
      loginHeader(state),
    ),
  done: (answer, { payload: { slotId, lead, listing, onBought } }, state) => {
    const { credit_count: credits, lead_details: details } = fieldsOf(answer);
    const phone = phoneIn(details);
    // Without a number the purchase counts as failed: the credits and lists stay as they are and
    // `onBought` isn't called.
    if (!phone) return showErrorMessage({ errorMessage: ERROR_MESSAGE });
    const bought = { ...lead, ...reachable(phone) };
    onBought?.(bought);
    // The slot takes the count that the server reports instead of subtracting one here, so a
    // repeated purchase can't lower it twice. The lead is then patched by id and placed in the
    // viewed list.
    return [
      setCreditScoreInStore({ slotId, credits: numberOf(credits) }),
      listingEnquiriesActions.change(leadIdOf(lead), reachable(phone)),
      moveToViewed(state, bought, listing),
    ];
  },
  failed: (err) => showErrorMessage({ err }),
  ended: () => hideLoader(),
});

const unblockEpic = sellerRequest({
  on: onBlockedLeadContact,
  overlap: 'first',
  key: ({ payload }) => payload.leadId,
  begin: () => showLoader(),
  request: ({ payload: { leadId, listingId } }, state, { ajax }) =>
    ajax.post(
      leadUrls.markLeadViewed() + asked(),
      { listing_id: listingId, lead_id: leadId },
      loginHeader(state),
    ),
  done: (answer, { payload }) => {
    const { leadId, whatsApp, call, whatsAPPPostFixContent: text, onSuccessCallback } = payload;
    const phone = phoneIn(fieldsOf(answer).data);
    if (!phone) return showErrorMessage({ errorMessage: ERROR_MESSAGE });
    // WhatsApp wins when both flags are set. With neither, no link is handed over, but the lead is
    // still patched below.
    if (whatsApp) onSuccessCallback(whatsappLink(phone, text));
    else if (call) onSuccessCallback(callLink(phone));
    return listingEnquiriesActions.change(leadId, reachable(phone));
  },
  failed: (err, { payload: { onSuccessCallback } }) => {
    // Reaching the cap comes back as a failed request, told from other errors by its display
    // phrase alone.
    const { displayPhrase, details } = fieldsOf(fieldsOf(err.response).apiErrors);
    if (displayPhrase !== LEAD_CAP_REACHED) return showErrorMessage({ err });
    // The arguments follow the order that `openLeadContact` takes: no address, cap reached, and
    // the server's explanation. No error message is shown on top of it.
    onSuccessCallback('', true, textOf(details));
    return undefined;
  },
  ended: () => hideLoader(),
});

/** The time that the answer names, if it is still to come. */
const nextTimeIn = (answer: unknown): number => {
  const { available_at: told } = fieldsOf(fieldsOf(answer).data);
  // With no time told this is NaN, which compares as false below and so gives 24 hours from now. A
  // time already past ends the same way; one two hours ahead is kept.
  const time = told ? instant(told as TimeValue).valueOf() : NaN;
  return time > Date.now() ? time : Date.now() + TWENTY_FOUR_HOURS_MS;
};

const moreBuyersEpic = sellerRequest({
  on: getMoreMatchingBuyers,
  overlap: 'first',
  // One request at a time per listing and service, as `enquiriesKey` tells them apart.
  key: ({ payload: { listing } }) => enquiriesKey(listing),
  begin: () => showLoader(),
  request: ({ payload: { listing, slotId } }, state, { ajax }) => {
    // The query carries the service as it stands, while the body names SERVICE_BUY as RESALE.
    // Other services are the same in both.
    const { id, type: service } = listing;
    return ajax.post(
      leadUrls.fetchMoreMatchingBuyers() + asked({ profile_type: 'Owner', service }),
      { slot_id: slotId, flat_id: id, service_type: service === SERVICE_BUY ? RESALE : service },
      loginHeader(state),
    );
  },
  done: (answer, { payload: { listing } }) => [
    moreMatchingBuyersCame({ key: enquiriesKey(listing), nextAt: nextTimeIn(answer) }),
    readPropertyLeads({ ...listing, filter: 'matching_buyers' }),
    // Its package has fewer requests left.
    fetchDashboardProperties(),
  ],
  failed: (err) => showErrorMessage({ err }),
  ended: () => hideLoader(),
});

const sampleEpic = sellerRequest({
  on: matchingBuyerDashboardLeads,
  overlap: 'latest',
  // It only reads.
  once: false,
  request: ({ payload: { flatId, serviceType } }, state, { ajax }) =>
    ajax.post(
      leadUrls.fetchMatchingBuyerDumyLeads(),
      { flat_id: flatId, service_type: serviceType },
      loginCookie(state),
    ),
  // The payload goes along with the leads, so the store can tell which flat and service they
  // belong to.
  done: (answer, { payload }) =>
    storeMatchingBuyerDashboardLeads({
      ...payload,
      matchingBuyerLeads: parseLeadsData(recordsIn(fieldsOf(answer).matching_leads)),
    }),
  failed: () => matchingBuyerDashboardLeadsFailed(),
});

const benefitsEpic = sellerRequest({
  on: fetchSpecificPackageBenefits,
  overlap: 'latest',
  request: ({ payload: { premiumPlusId, matchingBuyerId, serviceKey } }, state, { ajax }) => {
    const query = queryOf({
      cityUuid: textOf(fieldsOf(UserSelectors.getOperatingCities(state)?.[0]).uuid),
      matchingBuyerId,
      premiumPlusId,
      service: serviceKey,
      destination: SOURCE_NAME,
      platform: phoneOS(),
      source_name: SOURCE_NAME,
    });
    // The token goes out a second time under a hyphenated header name, empty if the login has
    // none.
    const login = loginCookie(state);
    return ajax.get(leadUrls.fetchMbBenfit() + query, {
      ...login,
      'login-auth-token': login.login_auth_token ?? '',
    });
  },
  done: (answer) => {
    // Only benefits marked `included` with some content are kept. One without an id takes its
    // place among those kept: if the second of three is dropped and none has an id, the others get
    // 0 and 1. When nothing is left, nothing is stored.
    const benefits = recordsIn(fieldsOf(answer).data)
      .map(({ benefit }) => fieldsOf(benefit))
      .filter(({ included, content }) => included === true && textOf(content))
      .map(({ id, content }, place) => ({ id: numberIn(id) ?? place, content: textOf(content) }));
    return benefits.length ? storeFetchedPackageBenefits(benefits) : undefined;
  },
});

export const ownerContactEpics = [buyContactEpic, unblockEpic, moreBuyersEpic, sampleEpic, benefitsEpic];
