/*
 * Loads what listing filters and forms offer: localities with team counts, reasons for a status
 * change, languages and new projects. Each epic answers one action, builds a request from the
 * state, and turns the answer into store actions or the failure into a message or a failed state.
 * A request function that returns undefined sends nothing. Commercial localities take a second
 * step, as the first epic passes them on to an epic with its own address and answer shape, and
 * both end in `keepPlaces`.
 */
import { createAction } from '@reduxjs/toolkit';
import { updateListingCountSubBroker } from '@tavreno/common/domain/accounts/subBrokers';
import {
  updateActiveReasonsSyncTime,
  updateDeleteReasonsSyncTime,
} from '@tavreno/common/domain/places/placeActions';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { phoneOS } from '@tavreno/common/platform/platform';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, numberIn, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showErrorMessage } from '../../shared/generalActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { isListingService } from '../filters/defaultFilters';
import { parseFiltersToLoacality } from '../filters/queryBuilders';
import { getProfileType } from '../getProfileType';
import {
  fetchCommListingsLocalities,
  fetchLanguages,
  fetchListingLocalities,
  fetchReasonsForStatus,
  fetchSellerNewProjectListings,
  reasonsForStatusFailed,
  setReasonsForStatus,
  type ListingLocalitiesRequest,
} from '../listingActions';
import { HOME_CATEGORY, PG_CATEGORY } from '../lists/listingSearch';
import { listingUrls } from '../listingUrls';
import { loginHeader } from '../../shared/loginHeader';
import { LISTING_STATUS_IDS } from '../STATUS_ID_MAPPER';
import { getListingLocalitiesInStore, languagesFailed, setLanguageData } from './listingReference';
import { parseListingLocalities, parseSubBrokerData } from './localityBuckets';

const {
  SERVICE_BUY,
  SERVICE_PG,
  RESIDENTIAL_LC,
  LISTING_TYPE_ACTIVE,
  LISTING_TYPE_INACTIVE,
  LISTING_TYPE_PENDING,
  LISTING_TYPE_REJECTED,
  LISTING_TYPE_DELETED,
  SOURCE_NAME,
  OWNER,
  SELLER,
} = SELLER_CONSTANTS;
const { getIsOwner, getLoginAuthToken, getProfileUuid, getUserData } = UserSelectors;

/**
 * The filters' service wins over the one named beside them, and buy stands in when neither is
 * given. Keys, requests and answers all go through this, so they agree on the service.
 */
const serviceIn = ({ filters, service }: ListingLocalitiesRequest): string =>
  filters?.service ?? service ?? SERVICE_BUY;

/** Where the listings are, and who of the team has them. */
const keepPlaces = (
  asked: ListingLocalitiesRequest,
  isCommercial: boolean,
  [localities, sellers]: readonly [localities: unknown, sellers: unknown],
  { subBrokers }: SellerState,
): readonly FluxAction[] => {
  // The store's keys are in lower case, so the service is lowered before it is checked and used to
  // look up the team.
  const service = serviceIn(asked).toLowerCase();
  // A service that has no listings branch in the store is dropped here, before
  // `subBrokers.listings[service]` is read.
  if (!isListingService(service)) return [];
  return [
    getListingLocalitiesInStore({ service, isCommercial, localities: parseListingLocalities(localities) }),
    updateListingCountSubBroker({
      subBrokersData: parseSubBrokerData(sellers, subBrokers.listings[service]),
      service,
    }),
  ];
};

const localitiesEpic = sellerRequest({
  on: fetchListingLocalities,
  overlap: 'latest',
  once: false,
  // Requests are told apart by service, so asking for rent is no newer version of asking for buy.
  key: ({ payload }) => serviceIn(payload),
  request: ({ payload }, state, { ajax }) => {
    // Two cases send nothing: no profile to ask for, and a commercial request, which `skipped`
    // hands to the other epic.
    if (!getProfileUuid(state) || payload.isCommercial) return undefined;
    const service = serviceIn(payload);
    const { profile_type: type, is_owner: isOwner } = getUserData(state);
    // Asks for aggregations only, over listings in all five statuses, so that the counts take in
    // more than the active ones.
    const body = {
      service_type: service,
      profile_type: getProfileType(textOf(type), isOwner),
      user_flats: {
        is_buy: service === SERVICE_BUY,
        final_status: [
          LISTING_TYPE_ACTIVE,
          LISTING_TYPE_INACTIVE,
          LISTING_TYPE_PENDING,
          LISTING_TYPE_REJECTED,
          LISTING_TYPE_DELETED,
        ],
        profile_uuid: [],
      },
      category_type: RESIDENTIAL_LC,
      components: 'aggregations',
      user_flats_aggregations: ['profile_uuid', 'status'],
      aggregations: ['status_id', 'region_locality_uuid'],
      property_category_id: [service === SERVICE_PG ? PG_CATEGORY : HOME_CATEGORY],
    };
    return ajax.post(listingUrls.fetchListings(), body, loginHeader(state));
  },
  // Runs when no request was made. It looks at `isCommercial` again because a missing profile
  // leads here too, and that case should start nothing.
  skipped: ({ payload }) => (payload.isCommercial ? fetchCommListingsLocalities(payload) : undefined),
  done: (answer: unknown, { payload }, state) => {
    // `fieldsOf` at each level lets an answer with a missing part come out as no localities
    // instead of throwing.
    const told = fieldsOf(fieldsOf(fieldsOf(answer).data).aggregations);
    // The sellers' buckets lie one level deeper than the localities', under the same name twice.
    const sellers = fieldsOf(told.profile_uuid_aggs).profile_uuid_aggs;
    return keepPlaces(payload, false, [told.region_locality_uuid_aggs, sellers], state);
  },
  failed: (err) => showErrorMessage({ err }),
});

const commercialLocalitiesEpic = sellerRequest({
  on: fetchCommListingsLocalities,
  overlap: 'latest',
  // As with the other localities, the service alone is the key, so a request with new filters
  // replaces an earlier one for that service.
  key: ({ payload }) => serviceIn(payload),
  request: ({ payload }, state, { ajax }) => {
    // The check is for a login token here, while the other epic looks for a profile.
    if (!getLoginAuthToken(state)) return undefined;
    const service = serviceIn(payload);
    // This is joined on right after `includeChildListings=true`, so a text that isn't empty has to
    // bring its own leading ampersand.
    const narrowed = payload.filters ? parseFiltersToLoacality(payload.filters, service) : '';
    const asked = `aggregations=profile_uuid,locality_uuid&includeChildListings=true${narrowed}`;
    const serviceId = service === SERVICE_BUY ? 2 : 1;
    return ajax.get(
      `${listingUrls.fetchCommercialLocalities()}?${asked}&serviceId=${serviceId}`,
      loginHeader(state),
    );
  },
  done: (answer: unknown, { payload }, state) => {
    const told = fieldsOf(fieldsOf(fieldsOf(answer).data).aggregations);
    // `keepPlaces` takes localities first and sellers second. Both are unknown to the type
    // checker, so swapping them would go unnoticed.
    return keepPlaces(payload, true, [told.LOCALITY_UUID_AGG, told.PROFILE_UUID_AGG], state);
  },
  failed: (err) => showErrorMessage({ err }),
});

/**
 * Seven days in milliseconds: 7 × 24 × 60 × 60 × 1000.
 */
const WEEK = 604_800_000;

/** The reasons rarely change. */
const areReasonsFresh = (status: string, { listingStatus, lastSyncTime }: SellerState): boolean => {
  // The time alone isn't enough. If the reasons are gone while their sync time is still recent,
  // they have to be asked for again. Exactly one week counts as stale.
  const isFresh = (reasons: readonly unknown[], time: number): boolean =>
    reasons.length > 0 && Date.now() - time < WEEK;
  if (status === LISTING_TYPE_ACTIVE)
    return isFresh(
      listingStatus.reasonsForActivation,
      lastSyncTime.listing_status_change_reason_last_sync_time_active,
    );
  return (
    status === LISTING_TYPE_DELETED &&
    isFresh(listingStatus.reasonsForDeletion, lastSyncTime.listing_status_change_reason_last_sync_time_delete)
  );
};

/**
 * Only activation and deletion have a sync time. Reasons for another status are never fresh and
 * are asked for each time.
 */
const syncTimeOf = (status: string): readonly FluxAction[] => {
  const time = Date.now();
  if (status === LISTING_TYPE_ACTIVE) return [updateActiveReasonsSyncTime({ time })];
  return status === LISTING_TYPE_DELETED ? [updateDeleteReasonsSyncTime({ time })] : [];
};

const reasonsEpic = sellerRequest({
  on: fetchReasonsForStatus,
  overlap: 'latest',
  // The key keeps reasons for activation and for deletion from replacing each other's request.
  key: ({ payload }) => payload.status,
  request: ({ payload: { status } }, state, { ajax }) => {
    // Fresh reasons stay as they are in the store, so there is nothing to send or to dispatch.
    if (areReasonsFresh(status, state)) return undefined;
    const query = queryOf({
      final_status: status,
      request_type: (getIsOwner(state) ? OWNER : SELLER).toUpperCase(),
      source_name: 'WEB',
      platform: phoneOS(),
    });
    return ajax.get(`${listingUrls.fetchReasonsForStatus()}${query}`, loginHeader(state));
  },
  done: (answer: unknown, { payload: { status } }) => {
    // A reason without a numeric id is dropped, since the id is what gets sent with the change and
    // what the rows are told apart by.
    const reasons = recordsOf(fieldsOf(answer).result).flatMap(({ id: told, name, ...reason }) => {
      const id = numberIn(told);
      return id === undefined ? [] : [{ ...reason, id, name: textOf(name) }];
    });
    // An answer without a usable reason counts as a failure. The kept reasons aren't overwritten
    // and the sync time isn't renewed, so the next ask tries again.
    if (!reasons.length) return reasonsForStatusFailed({ status });
    // The reasons are stored last one first: Sold, Other becomes Other, Sold. `toReversed` returns
    // a new array. The sync time goes along only here, where there are reasons to be fresh.
    return [...syncTimeOf(status), setReasonsForStatus({ reasons: reasons.toReversed(), status })];
  },
  // No message is shown for this. The failure is kept by status, and the reasons view offers to
  // try again if it has none to show.
  failed: (_error, { payload: { status } }) => reasonsForStatusFailed({ status }),
});

const languagesEpic = sellerRequest({
  on: fetchLanguages,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(
      `${listingUrls.fetchLanguages()}${queryOf({ platform: phoneOS(), source_name: SOURCE_NAME })}`,
      loginHeader(state),
    ),
  done: (answer: unknown) => {
    const { languages } = fieldsOf(fieldsOf(answer).data);
    // An empty list is treated like a failed request, so it doesn't replace languages that came
    // earlier.
    return Array.isArray(languages) && languages.length ? setLanguageData({ languages }) : languagesFailed();
  },
  failed: () => languagesFailed(),
});

/**
 * `fetchSellerNewProjectListings` has one type for each stage. This listens for the pending one,
 * and the success built below is the one the reference slice hears.
 */
const projectsAsked = createAction<{ isCommercial?: boolean } | undefined>(
  fetchSellerNewProjectListings.type.PENDING ?? '',
);

const projectsEpic = sellerRequest({
  on: projectsAsked,
  overlap: 'latest',
  // The payload may be missing altogether, in which case residential projects are asked for.
  request: ({ payload }, state, { ajax }) => {
    const { COMMERCIAL, RESIDENTIAL } = PROPERTY_CATEGORY_TYPES;
    const query = queryOf({
      property_category_id: (payload?.isCommercial ? COMMERCIAL : RESIDENTIAL).id,
      profile_uuid: getProfileUuid(state) ?? '',
      status: String(LISTING_STATUS_IDS[LISTING_TYPE_ACTIVE]),
    });
    return ajax.get(`${listingUrls.fetchSellerProjects()}${query}`, loginHeader(state));
  },
  // An empty answer dispatches nothing, so the projects already in the store stay. An answer with
  // fields but no records in `data` does go through and can empty the list.
  done: (answer: unknown) =>
    isEmpty(answer)
      ? undefined
      : fetchSellerNewProjectListings.success({ projects: recordsOf(fieldsOf(answer).data) }),
  failed: (err) => showErrorMessage({ err }),
});

/**
 * The store runs what is listed here, so an epic left out would let its action pass without a
 * request.
 */
export const referenceEpics = [
  localitiesEpic,
  commercialLocalitiesEpic,
  reasonsEpic,
  languagesEpic,
  projectsEpic,
];
