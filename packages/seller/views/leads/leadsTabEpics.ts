/*
 * Turns a request to open the leads tab into navigation and state changes. Two actions carry such
 * a request: one leads to `showLeads`, which opens the screen of one service and asks for its
 * lists, the other to `showAllLeads`, which sets sector, service and filter for the screen of all
 * services. Both build a sequence with `concat`, so its order is the order in which the store and
 * the navigation see the steps.
 */
import { concat, defer, EMPTY, filter, mergeMap, type Observable } from 'rxjs';
import { PROPERTY_CATEGORY_TYPES, USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { getCommercialActiveListingCounts } from '../listings/counts/countSelectors';
import {
  defaultLeadsFilterOf,
  defaultLeadsFilterRevamp,
  isListingService,
} from '../listings/filters/defaultFilters';
import { getFilters } from '../listings/filters/filters';
import type { LeadFilters, LeadFiltersRevamp } from '../listings/ListingFilters';
import type { ListingService } from '../listings/listingKeys';
import { getGroupNameFromGroupId } from '../listings/propertyMaps/mappings';
import { openFrontWith } from '../shared/resets';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import type { SellerState } from '../shared/state/SellerState';
import { UserSelectors } from '../shared/UserSelectors';
import {
  fetchLead,
  fetchLeadCommercial,
  setLeadsService,
  updateLeadsFilterRevamp,
  updateLeadsFilters,
  updateLeadsInitialTab,
  updateLeadsInitialTabRevamp,
  updateLeadsPropertyCategoryTypeId,
  updateLeadsRevampState,
  type LeadsTabRequest,
} from './leadActions';
import { LEADS } from './LEADS';
import { LeadOptionSelectors } from './options/leadOptions';

const { SERVICE_BUY, SERVICE_PG } = SELLER_CONSTANTS;
const { COMMERCIAL, RESIDENTIAL } = PROPERTY_CATEGORY_TYPES;

/**
 * `defer` puts the navigation off until `concat` reaches it; called directly, it would run while
 * the sequence is still being built, before the actions placed ahead of it. It emits nothing and
 * completes, so the sequence goes on.
 */
const openTab = (params: object): Observable<never> =>
  defer(() => {
    openFrontWith({ screen: 'leadsTab', params });
    return EMPTY;
  });

const serviceOf = ({ service }: LeadsTabRequest): ListingService => {
  // "Rent" becomes "rent"; a missing or unknown name falls back to buy.
  const name = service?.toLowerCase();
  return isListingService(name) ? name : SERVICE_BUY;
};

/** Owners see the enquiries about one listing at a time: unless they offer something commercial, nobody asks for all. */
const hasLists = (state: SellerState): boolean =>
  !UserSelectors.getIsOwner(state) || Object.values(getCommercialActiveListingCounts(state)).some(Boolean);

/**
 * The state is the one from when the request came. `hasLists` is worked out from it while the
 * sequence is built, before any of the actions below has reached the store.
 */
const showLeads = (request: LeadsTabRequest, state: SellerState): Observable<FluxAction> => {
  const { isCommercial, resetTabAction, shouldShowChatLeads = false, fromFreeLeadsFlow = false } = request;
  const service = serviceOf(request);
  // The service comes last so that one inside `request.filters` can't contradict it. What the
  // request leaves out is filled from the defaults of that service.
  const filters: LeadFilters = { ...defaultLeadsFilterOf(service), ...request.filters, service };
  const { id: propertyCategoryTypeId } = isCommercial ? COMMERCIAL : RESIDENTIAL;
  const asked = { pageNumber: 1, source: '', service, filters };
  // The category has to go before the service: with commercial listings still in front, the
  // `leads` slice would turn PG into buy, and a later change to homes wouldn't bring PG back. For
  // PG only the homes are asked for, as commercial listings have none.
  return concat(
    [updateLeadsPropertyCategoryTypeId({ propertyCategoryTypeId }), setLeadsService(service)],
    openTab({
      screen: `${service}Lead`,
      params: { dataFetched: true, ...(resetTabAction ? { shouldShowChatLeads } : { fromFreeLeadsFlow }) },
    }),
    [updateLeadsFilters(filters)],
    hasLists(state)
      ? [fetchLead(asked), ...(service === SERVICE_PG ? [] : [fetchLeadCommercial(asked)])]
      : [],
  );
};

/** Of the filter of one service, what that of all services at once can take. */
const revampFilters = (state: SellerState, { filters = {} }: LeadsTabRequest): LeadFiltersRevamp => {
  const all = getFilters(state).defaultValuesLeadsRevamp ?? defaultLeadsFilterRevamp;
  // A request without filters gets the plain defaults, not the values kept in the state.
  if (isEmpty(filters)) return defaultLeadsFilterRevamp;
  const {
    bhk = [],
    localities = [],
    propertyId = '',
  } = filters as Partial<LeadFilters> & { propertyId?: string };
  // Names come from the options already in the state. A locality that isn't among them keeps its
  // id and gets an empty name.
  const known = LeadOptionSelectors.getLeadOptionsRevamp(state).localities;
  const nameOf = (id: string): string => known.find(({ locality }) => locality === id)?.localityName ?? '';
  // Bhk "3", locality "l1" and a `minPrice` of 5 give the group "2 BHK", an object for "l1", 5,
  // and -1 for the missing `maxPrice`. `??` lets a price of 0 stand.
  return {
    ...all,
    propertyId,
    bhk: bhk.map(getGroupNameFromGroupId),
    localities: localities.map((locality) => ({ locality, localityName: nameOf(locality) })),
    // The limits of today may be others tomorrow.
    minPrice: filters.minPrice ?? -1,
    maxPrice: filters.maxPrice ?? -1,
  };
};

/** The tab asks for its list by itself. */
const showAllLeads = (request: LeadsTabRequest, state: SellerState): Observable<FluxAction> => {
  const { isCommercial, resetTabAction, shouldShowChatLeads = false, fromFreeLeadsFlow = false } = request;
  // Taken by position: the first option is skipped, the second is homes and the third commercial,
  // so the order in `SECTOR_LIST` matters here.
  const [, homes, commercial] = LEADS.SECTOR_LIST.options;
  // Builders are shown buy whatever service the request names.
  const isBuilder = UserSelectors.getUserType(state) === USER_TYPE.BUILDER_PC;
  return concat(
    openTab({
      dataFetched: false,
      filtersApplied: true,
      ...(resetTabAction ? { shouldShowChatLeads } : { fromFreeLeadsFlow }),
    }),
    [
      updateLeadsFilterRevamp(revampFilters(state, request)),
      updateLeadsRevampState({
        sectorSelected: (isCommercial ? commercial : homes).name,
        serviceSelected: [isBuilder ? SERVICE_BUY : serviceOf(request)],
      }),
    ],
  );
};

/** Links and cards ask for the leads tab by what it is to show. */
const openLeadsEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter((action) => updateLeadsInitialTab.match(action) || updateLeadsInitialTabRevamp.match(action)),
    mergeMap(({ type, payload }) =>
      (type === updateLeadsInitialTab.type ? showLeads : showAllLeads)(payload, state.value),
    ),
  );

/**
 * Both actions carry the same kind of request, and the action type alone picks the way. The epic
 * emits neither of the two itself, so it can't set itself off again.
 */
export const leadsTabEpics = [openLeadsEpic];
