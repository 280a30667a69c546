/*
 * Loads a broker's packages, listing counts, ad products and pinnings from the back end and turns
 * the answers into actions for the store. Each epic is a sellerRequest: `request` builds the call
 * from the action and the state, and `done` gives the actions that follow from the answer. Two of
 * them form a chain: the epic for fetchBrokerVisibilityIds only finds out whether there are
 * pinning orders, and its fetchBrokerVisibilityData then starts the one that loads them. Calls
 * carry the login from the state, some as a header and some as a cookie.
 */
import { forkJoin, map } from 'rxjs';
import { updateNativeUser } from '@tavreno/common/domain/accounts/mapNativeUserData';
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { addExtraQueryParamsGostrin } from '@tavreno/common/frame/host/addExtraQueryParamsGostrin';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { phoneOS } from '@tavreno/common/platform/platform';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, numberOf, recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { setAccountAsPaid } from '../../accounts/profile/profileEditActions';
import { hideLoader, showErrorMessage, showLoader } from '../../shared/generalActions';
import { loginCookie, loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  brokerPackagesFailed,
  brokerVisibilityDataFailed,
  fetchBrokerPackagesData,
  fetchBrokerVisibilityData,
  fetchBrokerVisibilityIds,
  fetchDCVerifiedListingCount,
  fetchLiveListingCounts,
  fetchSlotDetails,
  fetchSubscriptionDetails,
  saveDCVerifiedListingCount,
  saveLiveListingCounts,
  savePackages,
  setBrokerVisibilityData,
  setSlotDetails,
  storeAdProductData,
} from '../packageActions';
import { packageUrls } from '../packageUrls';
import { parseBrokerVisibilityPackageData, parseSlotDetailsData } from './pinningPackages';
import { readAdProducts } from './readAdProducts';

const {
  SOURCE_NAME,
  SERVICE_RENT,
  SERVICE_BUY,
  NP_PINNING_ID,
  PACKAGE_STATUS_ACTIVE,
  PACKAGE_STATUS_EXPIRED,
  PACKAGE_STATUS_UPCOMING,
} = SELLER_CONSTANTS;
const { getIsPaidProfile, getLoginAuthToken, getProfileUuid, getUserData, getUserType } = UserSelectors;

/** Who has bought a package that is still to begin has paid, whatever their profile says yet. */
const markAsPaid = (state: SellerState): FluxAction => {
  const user = getUserData(state);
  // `is_paid_profile` stands after the spread, so it wins over the value that the profile already
  // holds.
  const profile_details = {
    ...user.profile?.profile_details,
    check_is_paid_profile: UserSelectors.getCheckPaidProfile(state),
    is_paid_profile: true,
  };
  // This call happens while `done` is still building its actions. It gets a copy of the user with
  // the new flags; the store itself is left to the action returned below.
  updateNativeUser({
    ...user,
    profile: { ...user.profile, profile_details },
    userType: getUserType(state),
    has_upcoming_package: true,
  });
  return setAccountAsPaid();
};

const packagesEpic = sellerRequest({
  on: fetchBrokerPackagesData,
  overlap: 'latest',
  request: (_action, state, { ajax }) => {
    const uuid = getProfileUuid(state);
    // Without a profile or a login no call is built.
    if (!uuid || !getLoginAuthToken(state)) return undefined;
    // The `|| undefined` below makes `show_project_details` either true or undefined, never false.
    const query = queryOf({
      platform: 'mobile',
      source_name: SOURCE_NAME,
      profile_uuid: uuid,
      show_project_details: getUserType(state) === USER_TYPE.BROKER_PC || undefined,
    });
    return ajax.get(packageUrls.fetchBrokerPackages() + query, loginHeader(state));
  },
  done: (answer, _action, state) => {
    const { data } = fieldsOf(answer);
    // Empty data is handled as a failure, so savePackages is not sent and the packages already
    // stored stay.
    if (isEmpty(data)) return brokerPackagesFailed();
    const { live, upcoming, expired } = fieldsOf(data);
    const bought = { live: recordsOf(live), upcoming: recordsOf(upcoming), expired: recordsOf(expired) };
    // The paid flag is checked first so that a profile already known as paid is not marked again.
    // One upcoming package on an unpaid profile gives two actions: setAccountAsPaid, then
    // savePackages.
    const isNews = bought.upcoming.length > 0 && !getIsPaidProfile(state);
    return [...(isNews ? [markAsPaid(state)] : []), savePackages(bought)];
  },
  failed: () => brokerPackagesFailed(),
});

/**
 * These two ids filter the listings in the request and also pick the buckets in getCounts, so both
 * places must go on using the same ones.
 */
const ACTIVE_ID = 2;
const PENDING_ID = 5;
/** Flats, houses, floors, plots and villas. */
const HOMES = [1, 2, 35, 37, 38];

/** Of the listings that are counted by their status. */
export const getCounts = (data: unknown): { active: number; pending: number } => {
  const buckets = recordsIn(fieldsOf(fieldsOf(data).aggregations).status_id);
  // Buckets are found by their key, not by their position. With 7 under key 2 and 3 under key 5
  // the result is active 7 and pending 3, which liveCountsEpic saves as a total of 10.
  const count = (id: number): number => numberOf(buckets.find(({ key }) => numberOf(key) === id)?.doc_count);
  return { active: count(ACTIVE_ID), pending: count(PENDING_ID) };
};

const liveCountsEpic = sellerRequest({
  on: fetchLiveListingCounts,
  overlap: 'latest',
  once: false,
  request: (_action, state, { ajax }) => {
    const { profile_type: type } = getUserData(state);
    if (!type || !getLoginAuthToken(state)) return undefined;
    // Asks for the count of listings by status; getCounts reads it back from
    // `aggregations.status_id`.
    const body = {
      components: 'aggregations',
      aggregations: ['status_id'],
      service_type: 'all',
      profile_type: type,
      status_id: [ACTIVE_ID, PENDING_ID],
      property_type_id: HOMES,
      user_flats: { final_status: ['ACTIVE', 'PENDING'] },
    };
    return ajax.post(packageUrls.fetchListings(), body, loginHeader(state));
  },
  done: (answer, { payload: { callback } }) => {
    const { active, pending } = getCounts(fieldsOf(answer).data);
    // The total is saved before the action of the callback goes out, so whatever that action
    // starts can already read the new number.
    return [
      saveLiveListingCounts({ totalLiveListings: active + pending }),
      ...(callback ? [callback()] : []),
    ];
  },
  // Who waits for more than the number gets it all the same.
  failed: (_error, { payload: { callback } }) => callback?.(),
});

const adProductsEpic = sellerRequest({
  on: fetchSubscriptionDetails,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(
      addExtraQueryParamsGostrin(
        packageUrls.subscriptionDetails() + queryOf({ platform: phoneOS(), source_name: SOURCE_NAME }),
      ),
      loginCookie(state),
    ),
  // One answer serves both lists: it is read once for rent and once for buy.
  done: (answer) =>
    storeAdProductData({
      rentAds: readAdProducts(answer, SERVICE_RENT),
      buyAds: readAdProducts(answer, SERVICE_BUY),
    }),
  failed: (err) => showErrorMessage({ err }),
});

const verifiedCountEpic = sellerRequest({
  on: fetchDCVerifiedListingCount,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(
      packageUrls.dcVerifiedListingCount() + queryOf({ platform: phoneOS(), source_name: SOURCE_NAME }),
      loginHeader(state),
    ),
  done: (answer, { payload: { slotId } }) => {
    // The answer is keyed by slot, and the action's own `slotId` picks the entry. If that entry is
    // empty, nothing is saved.
    const slot = fieldsOf(fieldsOf(answer).data)[slotId];
    return isEmpty(slot)
      ? undefined
      : saveDCVerifiedListingCount({ dcVerificationCompletedCount: numberOf(fieldsOf(slot).completed) });
  },
});

/** Orders that are paid, running, over or cancelled. */
const ORDER_STATUSES = '2,4,9,11';

const pinningOrdersEpic = sellerRequest({
  on: fetchBrokerVisibilityIds,
  overlap: 'latest',
  request: (_action, state, { ajax }) => {
    // Only the uuid is encoded here; the commas of ORDER_STATUSES go into the address as they are.
    const query = `?profile_uuids=${encodeURIComponent(getProfileUuid(state) ?? '')}&product_ids=${NP_PINNING_ID}`;
    return ajax.get(
      `${packageUrls.getBrokerVisbilityIds()}${query}&status_ids=${ORDER_STATUSES}`,
      loginHeader(state),
    );
  },
  // The orders themselves are not kept. That there are some is enough to ask for their details.
  done: (answer) => (isEmpty(fieldsOf(answer).data) ? undefined : fetchBrokerVisibilityData()),
});

const pinningsEpic = sellerRequest({
  on: fetchBrokerVisibilityData,
  overlap: 'latest',
  request: (_action, state, { ajax }) => {
    // One call for one status, reduced to its body, so that forkJoin below collects three plain
    // bodies.
    const ask = (status: string) =>
      ajax
        .get(`${packageUrls.getOpportunityWisePackageDetails()}${queryOf({ status })}`, loginCookie(state))
        .pipe(map(({ response }) => response));
    // The names must stay live, expired and upcoming, since parseBrokerVisibilityPackageData looks
    // the answers up by them.
    const answers = {
      live: ask(PACKAGE_STATUS_ACTIVE),
      expired: ask(PACKAGE_STATUS_EXPIRED),
      upcoming: ask(PACKAGE_STATUS_UPCOMING),
    };
    // forkJoin gives its result once, after all three calls are complete, and fails as soon as one
    // of them fails; two good answers are then not shown without the third. The result is wrapped
    // in `response` again because `ask` has taken that layer off.
    return forkJoin(answers).pipe(map((response) => ({ response })));
  },
  done: (answers) => setBrokerVisibilityData({ packageData: parseBrokerVisibilityPackageData(answers) }),
  failed: () => brokerVisibilityDataFailed(),
  // This epic has no `begin` that shows the loader, so what is hidden here was shown elsewhere.
  ended: () => hideLoader(),
});

const slotDetailsEpic = sellerRequest({
  on: fetchSlotDetails,
  overlap: 'latest',
  // Paired with the hideLoader in `ended`; one without the other would leave the loader standing
  // or never show it.
  begin: () => showLoader(),
  request: ({ payload: { data, statusIds = [] } }, state, { ajax }) => {
    // No status ids join to an empty text, which becomes undefined, while [2, 4] becomes '2,4'.
    const query = queryOf({
      profile_uuid: getProfileUuid(state),
      slot_id: data.id,
      status_ids: statusIds.join(',') || undefined,
    });
    return ajax.get(packageUrls.fetchBrokerSlotDetails() + query, loginHeader(state));
  },
  done: (answer) => {
    const { data } = fieldsOf(answer);
    // Empty data sends no action, so the slot details in the store are not replaced.
    return isEmpty(data) ? undefined : setSlotDetails({ data: parseSlotDetailsData(data) });
  },
  ended: () => hideLoader(),
});

export const brokerPackageEpics = [
  packagesEpic,
  liveCountsEpic,
  adProductsEpic,
  verifiedCountEpic,
  pinningOrdersEpic,
  pinningsEpic,
  slotDetailsEpic,
];
