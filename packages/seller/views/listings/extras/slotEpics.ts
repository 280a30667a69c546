/*
 * Sends the seller's requests about packages, slots and listing counts, and passes each answer to
 * the store or to a callback carried by the action. Most requests return undefined when there is
 * no login token, so nothing goes out for somebody who isn't logged in. Helpers shared by the
 * epics choose the profile type, the service and the listings within an answer. Two epics start
 * further work: a new freemium slot reloads the user's details, and an assigned product reloads
 * the paid packages through paidPackagesEpic.
 */
import { fetchUserDetails } from '@tavreno/common/domain/accounts/accountActions';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { addExtraQueryParamsGostrin } from '@tavreno/common/frame/host/addExtraQueryParamsGostrin';
import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { paymentStatusConstant } from '../../packages/paymentStatusConstant';
import { addDefaultQueryParams } from '../../shared/addDefaultQueryParams';
import { hideLoader, showErrorMessage, showLoader } from '../../shared/generalActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { SERVICE_TO_ID_MAP } from '../filters/queryBuilders';
import { getProfileType } from '../getProfileType';
import {
  assignProductToPackage,
  createFreemiumSlots,
  fetchActiveUnderReviewListings,
  fetchFlatSlotDetails,
  fetchListingsTrial,
  fetchMHUAdditionalListingsDetails,
  fetchOwnerCapStatus,
  fetchPaidPackageList,
  fetchPremierListingsCounts,
  fetchPremierListingsCountsV2,
} from '../listingActions';
import type { ListingRecord } from '../ListingRecord';
import { listingUrls } from '../listingUrls';
import { parseCommSerpResponse, readListings } from '../lists/listingPages';
import { loginCookie, loginHeader } from '../../shared/loginHeader';
import { backendSays } from '../backendSays';
import { setMHUAdditionalListingsDetails, setPaidPackageList, setVisibilityMeterData } from './extraActions';
import { findVisibilityMeter } from './findVisibilityMeter';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG, LISTING_PAGE_SIZE, FREEMIUM, SOURCE_NAME } = SELLER_CONSTANTS;

/**
 * Sent as property_category_id: PG listings are asked for with 3, the others with 1.
 */
const HOMES = 1;
const PG = 3;
const ALL_STATUSES = ['ACTIVE', 'INACTIVE', 'PENDING', 'REJECTED', 'DELETED'];
/** As the commercial search knows it. */
const ACTIVE_ID = '2';

const { getLoginAuthToken, getProfileUuid, getUserData } = UserSelectors;

const profileTypeOf = (state: SellerState): string => {
  const { profile_type: type, is_owner: isOwner } = getUserData(state);
  return getProfileType(type, isOwner);
};
/**
 * Everything except buying counts as renting, PG included. A PG search for homes therefore goes
 * out as rent, and the category id 3 beside it tells it apart.
 */
const buyOrRent = (service: string): string => (service === SERVICE_BUY ? SERVICE_BUY : SERVICE_RENT);

/** An answer without listings is a failure, and not the news that there are none. */
const propertiesIn = (answer: unknown): ListingRecord[] =>
  readListings(fieldsOf(fieldsOf(fieldsOf(answer).data).hits).properties);

const premierCountsEpic = sellerRequest({
  on: fetchPremierListingsCounts,
  begin: () => showLoader(),
  request: ({ payload: { service } }, state, { ajax }) => {
    if (!getLoginAuthToken(state)) return undefined;
    // Asks for listings of every status in ALL_STATUSES, deleted ones too, since the count is
    // meant to cover them.
    const body = {
      service_type: buyOrRent(service),
      profile_type: profileTypeOf(state),
      user_flats: { is_buy: service === SERVICE_BUY, final_status: ALL_STATUSES },
      is_zireruzi: true,
      components: 'hits',
      property_category_id: [service === SERVICE_PG ? PG : HOMES],
    };
    return ajax.post(listingUrls.fetchListings(), body, loginHeader(state));
  },
  done: (answer: unknown, { payload: { params, service, onFetchingCount } }) => {
    const { hits } = fieldsOf(fieldsOf(answer).data);
    // An answer without hits must not pass for a seller with no listings, so it throws instead of
    // reporting 0. Hits without a list of properties do count as 0.
    if (!hits) throw new Error('The answer has no hits');
    const { properties } = fieldsOf(hits);
    // The params and the service go back as they came, so the caller can tell which question this
    // count answers.
    onFetchingCount(params, Array.isArray(properties) ? properties.length : 0, service);
  },
  // The callback is called here as well, with 0, so a caller that waits for a count gets one even
  // when the request fails; the error is shown besides.
  failed: (err, { payload: { params, service, onFetchingCount } }) => {
    onFetchingCount(params, 0, service);
    return showErrorMessage({ err });
  },
  ended: () => hideLoader(),
});

const premierCountsV2Epic = sellerRequest({
  on: fetchPremierListingsCountsV2,
  // One call covers what premierCountsEpic asks for service by service: the payload's service goes
  // out whole as service_types.
  request: ({ payload: { service: services } }, state, { ajax }) => {
    if (!getLoginAuthToken(state)) return undefined;
    const body = {
      service_types: services,
      profile_type: profileTypeOf(state),
      user_flats: { final_status: ALL_STATUSES },
      is_zireruzi: true,
      property_category_id: [services.includes(SERVICE_PG) ? PG : HOMES],
    };
    return ajax.post(listingUrls.fetchListingsV2(), body, loginHeader(state));
  },
  // Here the listings lie directly under data, without hits around them, and their number is the
  // count.
  done: (answer: unknown, { payload: { params, service, onFetchingCount } }) => {
    const { listings } = fieldsOf(fieldsOf(answer).data);
    onFetchingCount(params, Array.isArray(listings) ? listings.length : 0, service);
  },
  failed: (err, { payload: { params, service, onFetchingCount } }) => {
    onFetchingCount(params, 0, service);
    return showErrorMessage({ err });
  },
});

/**
 * Commercial listings are searched by query string and by numeric service id. Only the first page
 * is asked for, so at most LISTING_PAGE_SIZE listings come into question.
 */
const commercialForPackages = (service: string): string =>
  listingUrls.fetchListingsCommercial() +
  queryOf({
    service_id: SERVICE_TO_ID_MAP[buyOrRent(service)],
    results_per_page: LISTING_PAGE_SIZE,
    p: '1',
    status: ACTIVE_ID,
    platform: 'mobile',
    source_name: SOURCE_NAME,
  });

/** Listings that can take a package. */
const forPackagesEpic = sellerRequest({
  on: fetchActiveUnderReviewListings,
  request: ({ payload: { service, isCommercial } }, state, { ajax }) => {
    if (!getLoginAuthToken(state)) return undefined;
    // The two kinds differ in more than the address: commercial is a GET with a query, homes are a
    // POST with a body. The answers differ in shape too, so the done step must branch on the same
    // flag.
    if (isCommercial) return ajax.get(commercialForPackages(service), loginHeader(state));
    const isBuy = service === SERVICE_BUY;
    // Pending listings are asked for along with active ones, and their payment status with them.
    // As with commercial listings, this is the first page only.
    const body = {
      components: 'hits',
      profile_type: profileTypeOf(state),
      include_payment_status: true,
      is_buy: isBuy,
      page: 1,
      page_size: LISTING_PAGE_SIZE,
      service_type: buyOrRent(service),
      user_flats: { is_buy: isBuy, final_status: ['ACTIVE', 'PENDING'] },
      property_category_id: [service === SERVICE_PG ? PG : HOMES],
    };
    return ajax.post(addDefaultQueryParams(listingUrls.fetchListingsBremlot()), body, loginHeader(state));
  },
  done: (answer: unknown, { payload: { isCommercial, packageType, onSuccessCallback } }) => {
    // Picks the reader that fits the request sent above. Both give a list of listings, so the
    // callback needn't know which search was used.
    const listings = isCommercial
      ? parseCommSerpResponse(fieldsOf(fieldsOf(answer).data).hits)
      : propertiesIn(answer);
    onSuccessCallback?.(listings, packageType);
  },
  failed: (err) => showErrorMessage({ err }),
});

/** Listings that a trial or a free package may cover. */
const trialEpic = sellerRequest({
  on: fetchListingsTrial,
  request: ({ payload: { source } }, state, { ajax }) => {
    if (!getLoginAuthToken(state)) return undefined;
    const type = profileTypeOf(state);
    // The source decides the statuses: a freemium package looks at active listings only, while
    // other sources take inactive ones as well. PG is left out by the category, although
    // service_type says all.
    const body = {
      components: 'hits',
      profile_type: type,
      profileType: type,
      page: 1,
      page_size: String(LISTING_PAGE_SIZE),
      service_type: 'all',
      user_flats: { final_status: source === FREEMIUM ? ['ACTIVE'] : ['ACTIVE', 'INACTIVE'] },
      property_category_id: [HOMES],
    };
    return ajax.post(addDefaultQueryParams(listingUrls.fetchListingsBremlot()), body, loginHeader(state));
  },
  // Without a login token nothing is sent, yet the caller is still told, so it doesn't wait for an
  // answer that won't come. No error message is shown in this case, unlike after a failed request.
  skipped: ({ payload }) => payload.onFailureCallback?.(),
  done: (answer: unknown, { payload: { onSuccessCallback, packageType } }) =>
    onSuccessCallback?.(propertiesIn(answer), packageType),
  failed: (err, { payload }) => {
    payload.onFailureCallback?.();
    return showErrorMessage({ err });
  },
});

const freemiumSlotEpic = sellerRequest({
  on: createFreemiumSlots,
  overlap: 'first',
  // Overlap is judged per listing, so a slot for one listing doesn't stand in the way of a slot
  // for another.
  key: ({ payload }) => payload.listingId,
  request: ({ payload: { listingId, serviceType } }, state, { ajax }) => {
    const profile = getProfileUuid(state);
    // All three are needed: the token for the login, the listing to be promoted, and the profile
    // that goes out as entity_id.
    if (!getLoginAuthToken(state) || !listingId || !profile) return undefined;
    return ajax.post(
      addExtraQueryParamsGostrin(addDefaultQueryParams(listingUrls.createFreemiumSlot())),
      { entity_id: profile, promoted_listings: listingId, service_type: serviceType },
      loginCookie(state),
    );
  },
  done: (answer: unknown, _action, state) => {
    const { status, message } = fieldsOf(fieldsOf(answer).data);
    // Only a status of exactly true counts as a slot made; anything else ends here without a toast
    // or a reload.
    if (status !== true) return [];
    const told = textOf(message) ? [showNewToast(textOf(message))] : [];
    // The toast comes first, and only if the answer has text for it. The user's details are loaded
    // again in either case, since they were read before the slot existed.
    return [...told, fetchUserDetails({ loginAuthToken: getLoginAuthToken(state) ?? '' })];
  },
  failed: (err) => showErrorMessage({ err }),
});

const visibilityEpic = sellerRequest({
  on: fetchFlatSlotDetails,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.post(
      listingUrls.fetchListings(),
      {
        components: 'hits',
        profile_type: UserSelectors.getUserType(state),
        page: 1,
        page_size: LISTING_PAGE_SIZE,
        property_category_id: [HOMES],
        service_type: 'all',
        user_flats: { final_status: ['ACTIVE'] },
        include_payment_status: true,
      },
      loginHeader(state),
    ),
  done: (answer: unknown) => {
    const listings = propertiesIn(answer);
    // findVisibilityMeter gets at least one listing. With none, no action is sent and the stored
    // meter stays as it was.
    return listings.length ? setVisibilityMeterData(findVisibilityMeter(listings)) : [];
  },
});

const capStatusEpic = sellerRequest({
  on: fetchOwnerCapStatus,
  request: (_action, state, { ajax }) =>
    getLoginAuthToken(state)
      ? ajax.get(
          addDefaultQueryParams(listingUrls.fetchListingCapStatus() + queryOf({ include_slots: 'false' })),
          loginCookie(state),
        )
      : undefined,
  done: (answer: unknown, { payload }) => {
    // The callback receives the whole answer, not its data field, and isn't called at all for an
    // empty one.
    if (!isEmpty(fieldsOf(answer))) payload.callBack?.(fieldsOf(answer));
  },
});

const paidPackagesEpic = sellerRequest({
  on: fetchPaidPackageList,
  overlap: 'latest',
  // Needs the profile as well as the token. The action comes from assignEpic too, after a product
  // was assigned.
  request: (_action, state, { ajax }) =>
    getLoginAuthToken(state) && getProfileUuid(state)
      ? ajax.get(listingUrls.paidPackagesList(), loginHeader(state))
      : undefined,
  done: (answer: unknown) => {
    const { data } = fieldsOf(answer);
    // Only a list with something in it replaces the stored packages; an empty or odd answer leaves
    // them alone.
    return Array.isArray(data) && data.length ? setPaidPackageList({ data }) : [];
  },
});

/**
 * Looks for the word anywhere in the back end's text and ignores case, so "Product already
 * assigned" matches. It depends on that wording: another phrase would bring up the general error
 * message.
 */
const hasProductAlready = (error: HttpError): boolean => /already/i.test(backendSays(error));

/** It is a GET that changes something: what didn't get through isn't sent again by itself. */
const assignEpic = sellerRequest({
  on: assignProductToPackage,
  once: true,
  overlap: 'first',
  begin: () => showLoader(),
  request: ({ payload }, state, { ajax }) => {
    // The chain yields its first falsy part or the last id, so it serves only as a condition. A
    // package id of 0 or an empty one counts as missing.
    const isKnown = getLoginAuthToken(state) && getProfileUuid(state) && payload.opmV2Id && payload.opmId;
    return isKnown ? ajax.get(listingUrls.assignProductPackage(payload), loginHeader(state)) : undefined;
  },
  done: (answer: unknown, { payload }) => {
    // An answer with empty data is not taken for a success: the callback stays silent and the
    // packages aren't reloaded.
    if (isEmpty(fieldsOf(answer).data)) return [];
    payload.onSuccess?.(true);
    // The callback hears of the success first; the reload then brings the stored packages up to
    // date with the assignment.
    return fetchPaidPackageList();
  },
  failed: (err) =>
    hasProductAlready(err)
      ? showNewToast(paymentStatusConstant.LISTING_ALREADY_HAVE_PRODUCT)
      : showErrorMessage({ err }),
  // Takes away the loader that begin showed, so the two must be kept as a pair.
  ended: () => hideLoader(),
});

const additionalListingsEpic = sellerRequest({
  on: fetchMHUAdditionalListingsDetails,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(listingUrls.getMHUAdditionalListingDetails(), loginCookie(state)),
  done: (answer: unknown) => {
    const data = fieldsOf(fieldsOf(answer).data);
    // Empty data is not stored, so details fetched earlier survive it.
    return isEmpty(data) ? [] : setMHUAdditionalListingsDetails(data);
  },
});

/** Packages of listings, their slots, and how many listings a seller may have. */
export const slotEpics = [
  premierCountsEpic,
  premierCountsV2Epic,
  forPackagesEpic,
  trialEpic,
  freemiumSlotEpic,
  visibilityEpic,
  capStatusEpic,
  paidPackagesEpic,
  assignEpic,
  additionalListingsEpic,
];
