/*
 * Asks the back end for listing counts and spreads each answer over the store. Counting homes and
 * PGs leads to the request for marks and, for a broker, to those for packages; commercial counts
 * bring their marks in the same answer. An answer is checked with `hasCounts` before any listing
 * count is stored, so that an empty one is kept as a failure and not as zero listings. A caller
 * from the owner's login is a special case: it gets the counts through its callback and nothing
 * goes to the store.
 */
import { createAction } from '@reduxjs/toolkit';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { fetchBrokerPackagesData, fetchLiveListingCounts } from '../../packages/packageActions';
import { hideLoader, showErrorMessage, showLoader } from '../../shared/generalActions';
import { getListingsMetaInStore, setCommercialListingMetaInStore } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  fetchAdProductsCounts,
  fetchCommercialAdProductListingCounts,
  fetchCommercialListingsCounts,
  fetchListingsCounts,
  fetchMHUAdditionalListingsDetails,
} from '../listingActions';
import { listingUrls } from '../listingUrls';
import { loginHeader } from '../../shared/loginHeader';
import {
  buildCommercialCounts,
  buildResidentialCounts,
  getVerifiedCount,
  hasCounts,
  parseCommercialListingCount,
  readAdProductCounts,
} from './countsAnswers';
import {
  commercialCountsFailed,
  getVerifiedCountsInStore,
  listingsCountsFailed,
  setAdProductListingCounts,
} from './listingCounts';

const { LISTING_TYPE_ACTIVE, LOGIN_OWNER, SOURCE_NAME } = SELLER_CONSTANTS;
const { getLoginAuthToken, getProfileUuid, getUserType } = UserSelectors;

/**
 * Goes into the query of all three requests here.
 */
const ASKED_BY = { platform: 'mobile', source_name: SOURCE_NAME };

/** A broker's packages tell how many listings may be live, and count those that are. */
const livePackages = (state: SellerState): readonly FluxAction[] =>
  getUserType(state) === USER_TYPE.BROKER_PC
    ? [fetchLiveListingCounts({ callback: fetchBrokerPackagesData })]
    : [];

/**
 * Only an explicit `false` makes a request silent; one without a payload, or without the flag,
 * shows the loader.
 */
const isAwaited = ({ payload }: ReturnType<typeof fetchListingsCounts>): boolean =>
  payload?.isLoaderVisible !== false;

const listingsCountsEpic = sellerRequest({
  on: fetchListingsCounts,
  overlap: 'latest',
  // Who waits for the counts themselves gets them, whoever else asks.
  key: ({ payload }) => payload?.source === LOGIN_OWNER,
  // Without a token no request is built below, so there is nothing to show a loader for.
  begin: (action, state) => (getLoginAuthToken(state) && isAwaited(action) ? showLoader() : undefined),
  request: (_action, state, { ajax }) => {
    const uuid = getProfileUuid(state);
    // Both are needed: the uuid names whose listings to count, and the token is the precondition
    // for asking at all.
    if (!uuid || !getLoginAuthToken(state)) return undefined;
    const query = queryOf({ profile_uuids: uuid, expiring_soon: 'true', ...ASKED_BY });
    return ajax.get(`${listingUrls.fetchListingCount()}${query}`, loginHeader(state));
  },
  done: (answer: unknown, { payload }, state) => {
    // The answer is keyed by profile uuid, as `{ data: { [uuid]: { buy, rent, pg } } }`. If the
    // profile isn't under its key, `counts` has no numbers and the next check treats the answer as
    // failed.
    const counts = fieldsOf(fieldsOf(fieldsOf(answer).data)[getProfileUuid(state) ?? '']);
    if (!hasCounts(counts)) return listingsCountsFailed();
    // The callback gets the raw counts of the services, and the empty list means that this answer
    // changes nothing in the store. The check for counts stands before it, so the callback isn't
    // called with an answer that has no numbers.
    if (payload?.source === LOGIN_OWNER) {
      payload.uploadFormNavigate?.({ rent: counts.rent, buy: counts.buy, pg: counts.pg });
      return [];
    }
    // Empty unless the user is a broker, so its length also decides below whether the additional
    // listing details are fetched.
    const packages = livePackages(state);
    return [
      getVerifiedCountsInStore({
        buy: { active: getVerifiedCount(counts.buy, LISTING_TYPE_ACTIVE) },
        rent: { active: getVerifiedCount(counts.rent, LISTING_TYPE_ACTIVE) },
      }),
      getListingsMetaInStore({ listingsMeta: buildResidentialCounts(counts) }),
      fetchAdProductsCounts(),
      ...packages,
      ...(packages.length ? [fetchMHUAdditionalListingsDetails()] : []),
    ];
  },
  failed: (err) => [listingsCountsFailed(), showErrorMessage({ err })],
  // Mirrors `begin`: a silent request must not hide a loader that another one has shown.
  ended: (action) => (isAwaited(action) ? hideLoader() : undefined),
});

const adProductsCountsEpic = sellerRequest({
  on: fetchAdProductsCounts,
  overlap: 'latest',
  request: (_action, state, { ajax }) => {
    const uuid = getProfileUuid(state);
    if (!uuid) return undefined;
    const query = queryOf({ profile_type: getUserType(state) ?? '', profile_uuid: uuid, ...ASKED_BY });
    return ajax.get(`${listingUrls.flatCount()}${query}`, loginHeader(state));
  },
  // Marks and totals come from one answer and are stored by one action, so they can't be out of
  // step with each other.
  done: (answer: unknown) => {
    const counts = fieldsOf(fieldsOf(answer).data);
    return setAdProductListingCounts({
      adProductListingCounts: readAdProductCounts(counts),
      totals: {
        buy: numberOf(counts.buy_flat_count),
        rent: numberOf(counts.rent_flat_count),
        pg: numberOf(counts.pg_flat_count),
      },
    });
  },
});

/**
 * Matches the pending action of the certified counts, so that asking for them runs the commercial
 * epic below.
 */
const certifiedAsked = createAction<undefined>(fetchCommercialAdProductListingCounts.type.PENDING ?? '');

/** One answer has both the counts and the marks. */
const commercialCountsEpic = sellerRequest({
  on: [fetchCommercialListingsCounts, certifiedAsked],
  overlap: 'latest',
  // Keyed by action type, so a request for the counts and one for the marks don't replace each
  // other, although both call the same address.
  key: ({ type }) => type,
  request: (_action, state, { ajax }) => {
    if (!getProfileUuid(state) || !getLoginAuthToken(state)) return undefined;
    const query = queryOf({ include_child_listings: 'true', expiring_soon: 'true', ...ASKED_BY });
    return ajax.get(`${listingUrls.fetchCommercialListingsCounts()}${query}`, loginHeader(state));
  },
  // Whichever action asked, the marks are stored. The listing metadata is written only when the
  // counts themselves were asked for.
  done: (answer: unknown, { type }, state) => {
    if (!hasCounts(fieldsOf(fieldsOf(answer).data))) return commercialCountsFailed();
    const { totalCertifiedListing, ...counts } = parseCommercialListingCount(answer);
    return [
      ...(type === fetchCommercialListingsCounts.type
        ? [setCommercialListingMetaInStore({ listingsMeta: buildCommercialCounts(counts) })]
        : []),
      fetchCommercialAdProductListingCounts.success(totalCertifiedListing),
      ...livePackages(state),
    ];
  },
  // A failed request for the marks shows the error but doesn't declare the commercial counts
  // failed, since that status follows `fetchCommercialListingsCounts`.
  failed: (err, { type }) => [
    ...(type === fetchCommercialListingsCounts.type ? [commercialCountsFailed()] : []),
    showErrorMessage({ err }),
  ],
});

export const countsEpics = [listingsCountsEpic, adProductsCountsEpic, commercialCountsEpic];
