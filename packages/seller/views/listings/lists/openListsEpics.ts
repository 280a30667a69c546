/*
 * Turns what screens ask for into actions that open the paged lists or carry them on; the requests
 * themselves are made behind those actions. Ready-made questions, such as all deleted homes, first
 * become ordinary page requests, one for each service. The filter that a list keeps in the state
 * is shared by all this: a request without filters falls back on it, and an edited listing renews
 * its lists with it. Without a profile no list is opened.
 */
import { filter, ignoreElements, mergeMap, tap } from 'rxjs';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { trackEvent } from '../../shared/analytics';
import { createOpeningLoaderEpics } from '../../shared/createOpeningLoaderEpics';
import { openOrGoOn } from '../../shared/openOrGoOn';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { defaultListingsFilterOf, isListingService } from '../filters/defaultFilters';
import { FilterSelectors } from '../filters/filters';
import { updateStatusTags } from '../filters/queryBuilders';
import {
  editPropertySuccess,
  fetchActiveSlotListings,
  fetchCommercialSellerListing,
  fetchDashboardProperties,
  fetchListings,
  fetchListingsPage,
  fetchSellerListings,
  getActiveListings,
  getActiveListingsPg,
  getActivePremierListings,
  getActivePremierListingsPg,
  getAllStatusListings,
  getDeletedListings,
  getInactiveListings,
  initFetchPropertyDetails,
  initFetchPropertyImages,
  sendViewListingsGaEvent,
  type ListingsPageRequest,
} from '../listingActions';
import type { ListingFilters } from '../ListingFilters';
import { listingKey, REVAMP_LIST, type ListingService } from '../listingKeys';
import type { AskedServiceListings } from './AskedListings';
import { getListingList, listingListActions, renewList, type AskedListings } from './listingLists';

const {
  SERVICE_BUY,
  SERVICE_RENT,
  SERVICE_PG,
  SERVICE_SELL,
  COMMERCIAL_LC,
  TITLE_LISTINGS,
  LISTING_FILTER_ACTIVE,
  LISTING_FILTER_EXPIRED,
  LISTING_FILTER_DELETED,
} = SELLER_CONSTANTS;

/** What the tab has chosen counts for its own service alone. */
const chosenFilters = (
  state: SellerState,
  service: ListingService,
  isCommercial: boolean,
): ListingFilters => {
  // With the tab on rent, a first request for homes for sale gets the default filter of that
  // service, not the tab's. Commercial lists get the default in any case.
  const chosen = FilterSelectors.getListingFilters(state);
  return chosen.service === service && !isCommercial ? chosen : defaultListingsFilterOf(service);
};

/**
 * Filters are looked for in three places: in the request, then in what the list was last asked
 * for, then in the tab's choice or the default. The page is left out, as it is no part of the
 * question.
 */
const askedIn = (
  { service: _service, page: _page, filters, ...how }: ListingsPageRequest,
  service: ListingService,
  isCommercial: boolean,
  state: SellerState,
): AskedServiceListings => {
  // An empty object counts as no filters, so it doesn't wipe out those the list has.
  if (filters && !isEmpty(filters)) return { ...how, service, isCommercial, filters };
  const known = getListingList(state, listingKey(service, isCommercial)).filter as
    AskedServiceListings | undefined;
  const { fromSync, source, showLoader: loads } = how;
  // Filters and package choice stay as they were, but these three belong to the request at hand.
  // They are overwritten even when undefined, or a loader once asked for would come back with each
  // later page.
  return known
    ? { ...known, fromSync, source, showLoader: loads }
    : { ...how, service, isCommercial, filters: chosenFilters(state, service, isCommercial) };
};

const askForPage = (
  request: ListingsPageRequest,
  isCommercial: boolean,
  state: SellerState,
): readonly FluxAction[] => {
  const { service, page } = request;
  // Nothing is asked before the profile is known, nor for a service that has no list.
  if (!UserSelectors.getProfileUuid(state) || !isListingService(service)) return [];
  const key = listingKey(service, isCommercial);
  return openOrGoOn({
    key,
    page,
    list: getListingList(state, key),
    asked: askedIn(request, service, isCommercial, state),
    // What makes two requests the same question. The loader, the source and the sync are left out,
    // so a difference in them alone is no new question; a missing isAssignPackage equals false.
    questionOf: ({ filters, isAssignPackage = false }: AskedListings) => [filters, isAssignPackage],
    actions: listingListActions,
  });
};

/**
 * Both kinds of request have the same payload, so the type of the action is what tells the sector.
 */
const pagesEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter((action) => fetchListingsPage.match(action) || fetchCommercialSellerListing.match(action)),
    mergeMap((action) => askForPage(action.payload, fetchCommercialSellerListing.match(action), state.value)),
  );

const revampEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter(fetchListings.match),
    filter(() => Boolean(UserSelectors.getProfileUuid(state.value))),
    mergeMap(() => {
      // The action brings no filters: those in the state at this moment count, so they have to be
      // stored before it is sent.
      const { listingRevamp: filters } = state.value.filters;
      const isCommercial = filters.sector === COMMERCIAL_LC;
      return openOrGoOn<AskedListings>({
        key: REVAMP_LIST,
        page: 1,
        list: getListingList(state.value, REVAMP_LIST),
        asked: { service: REVAMP_LIST, isCommercial, filters },
        // The sector is one of the filters, so a change of sector is a new question without
        // isCommercial being named.
        questionOf: (asked) => asked.filters,
        actions: listingListActions,
      });
    }),
  );

interface Preset {
  services: readonly ListingService[];
  /**
   * Without a tag the service's default filter is used as it is.
   */
  tag?: string;
  zireruzi?: boolean;
  isAssignPackage?: boolean;
}

const HOMES = [SERVICE_BUY, SERVICE_RENT];
/**
 * Found by action type, so a new ready-made question needs an entry here and no epic of its own.
 */
const PRESETS: Readonly<Record<string, Preset>> = {
  [getActiveListings.type]: { services: HOMES, tag: LISTING_FILTER_ACTIVE },
  [fetchActiveSlotListings.type]: {
    services: [...HOMES, SERVICE_PG],
    tag: LISTING_FILTER_ACTIVE,
    isAssignPackage: true,
  },
  [getActivePremierListings.type]: { services: HOMES, tag: LISTING_FILTER_ACTIVE, zireruzi: true },
  [getActiveListingsPg.type]: { services: [SERVICE_PG], tag: LISTING_FILTER_ACTIVE },
  [getActivePremierListingsPg.type]: { services: [SERVICE_PG], tag: LISTING_FILTER_ACTIVE, zireruzi: true },
  [getInactiveListings.type]: { services: HOMES, tag: LISTING_FILTER_EXPIRED },
  [getDeletedListings.type]: { services: HOMES, tag: LISTING_FILTER_DELETED },
  [getAllStatusListings.type]: { services: HOMES },
};

const presetFilters = (service: ListingService, { tag, zireruzi = false }: Preset): ListingFilters => {
  const all = defaultListingsFilterOf(service);
  // The zireruzi value gets into the filters only together with a tag; a preset without one would
  // lose it.
  return tag ? { ...updateStatusTags(service, all, tag), zireruzi } : all;
};

/**
 * An action for each service: three for the listings that can be given a package, two for a preset
 * of HOMES. Each begins at page 1 and asks for no loader.
 */
const fetchPreset = (preset: Preset): readonly FluxAction[] =>
  preset.services.map((service) =>
    fetchSellerListings(1, service, presetFilters(service, preset), false, preset.isAssignPackage),
  );

const presetsEpic: AppEpic<SellerState> = (actions) =>
  actions.pipe(
    mergeMap(({ type }) => {
      // Every action comes by here, and most have no preset; the empty list then emits nothing.
      const preset = PRESETS[type];
      return preset ? fetchPreset(preset) : [];
    }),
  );

/** Where an edited listing may show. */
const editedEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter(editPropertySuccess.match),
    mergeMap(({ payload: { flatID: id, service: told } }) => {
      // Lists are kept under buy, so a listing told as sell has to be renamed to find its list.
      const service = told === SERVICE_SELL ? SERVICE_BUY : told;
      const loginAuthToken = UserSelectors.getLoginAuthToken(state.value);
      // The sector isn't read from the payload, so both sectors' lists and the new screen's are
      // renewed. Those nobody has opened add nothing: it makes six actions with all three open,
      // and three with none.
      return [
        initFetchPropertyDetails({ type: service, loginAuthToken, id, source: TITLE_LISTINGS }),
        initFetchPropertyImages({ id, type: service }),
        ...[listingKey(service), listingKey(service, true), REVAMP_LIST].flatMap((key) =>
          renewList(state.value, key),
        ),
        fetchDashboardProperties(),
      ];
    }),
  );

const viewedEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter(sendViewListingsGaEvent.match),
    tap(({ payload: { service } }) => {
      const { EVENT_CATEGORY, EVENT_ACTION, EVENT_LABEL } = Analytics;
      // PG goes under the label of rent; service_type still tells the real service.
      const label = service === SERVICE_BUY ? EVENT_LABEL.buyListingsLabel : EVENT_LABEL.rentListingsLabel;
      // The value is the total of the homes list alone, and 0 as long as that isn't known.
      trackEvent(EVENT_CATEGORY.LISTINGS, EVENT_ACTION.VIEWED_LISTINGS, {
        ...label,
        service_type: service,
        value: getListingList(state.value, listingKey(service)).total ?? 0,
      });
    }),
    ignoreElements(),
  );

export const openListsEpics = [
  pagesEpic,
  revampEpic,
  ...createOpeningLoaderEpics(listingListActions.open, getListingList),
  presetsEpic,
  editedEpic,
  viewedEpic,
];
