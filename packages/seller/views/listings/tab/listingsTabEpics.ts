import { concat, defer, delay, EMPTY, filter, mergeMap, of, type Observable } from 'rxjs';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { openFrontWith } from '../../shared/resets';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { isListingService } from '../filters/defaultFilters';
import { hasNewListingsScreen } from '../hasNewListingsScreen';
import {
  fetchCommercialSellerListing,
  fetchListings,
  fetchSellerListings,
  preSelectListingTab,
  updateListingFilters,
  updateListingFiltersAllTogether,
  updateListingPropertyCategoryTypeId,
  updateListingsInitialTabRevamp,
  type ListingsTabRequest,
} from '../listingActions';
import { revampFilters, serviceFilters } from './tabFilters';

const { DEEPLINK, SERVICE_PG } = SELLER_CONSTANTS;
const { COMMERCIAL, RESIDENTIAL } = PROPERTY_CATEGORY_TYPES;

/** The home that a link opens comes into its place first. */
const ARRIVAL = 500;

const openTab = (params: object, { resetTabAction }: ListingsTabRequest): Observable<never> => {
  const open = defer(() => {
    const source = resetTabAction ? { source: DEEPLINK } : {};
    openFrontWith({ screen: 'listingsTab', params: { ...source, ...params } });
    return EMPTY;
  });
  return resetTabAction
    ? of(true).pipe(
        delay(ARRIVAL),
        mergeMap(() => open),
      )
    : open;
};

/** Shows the listings of one service. Those of the other sector come along: a touch leads to them. */
const askForService = (request: ListingsTabRequest, state: SellerState): readonly FluxAction[] => {
  const { service, isCommercial, showLoader = false } = request;
  if (!isListingService(service)) return [];
  const filters = serviceFilters(state, service, request);
  const { id: propertyCategoryTypeId } = isCommercial ? COMMERCIAL : RESIDENTIAL;
  return [
    updateListingFilters(filters),
    fetchSellerListings(1, service, filters, showLoader),
    ...(service === SERVICE_PG ? [] : [fetchCommercialSellerListing(1, service, filters, showLoader)]),
    updateListingPropertyCategoryTypeId({ propertyCategoryTypeId, listingFilters: filters }),
  ];
};

const openServiceList = (request: ListingsTabRequest, state: SellerState): Observable<FluxAction> => {
  const { service, source = '' } = request;
  return concat(
    // On the first start the host may still say that the seller has the new screen: it shows the same listings.
    [updateListingFiltersAllTogether(revampFilters(state, request))],
    askForService(request, state),
    openTab({ screen: service?.toLowerCase(), params: { dataFetched: true, source } }, request),
  );
};

const openNewScreen = (request: ListingsTabRequest, state: SellerState): Observable<FluxAction> =>
  concat(
    [updateListingFiltersAllTogether(revampFilters(state, request)), fetchListings()],
    openTab({ dataFetched: true, source: request.source }, request),
  );

/** Links, cards and the tab bar ask for the listings tab by what it is to show. */
const openListingsEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter((action) => preSelectListingTab.match(action) || updateListingsInitialTabRevamp.match(action)),
    mergeMap(({ type, payload }) => {
      // Some links know only one of the two screens.
      const isNew = type === updateListingsInitialTabRevamp.type || hasNewListingsScreen(state.value);
      // No PG is commercial.
      const isCommercial = payload.isCommercial && payload.service !== SERVICE_PG;
      return (isNew ? openNewScreen : openServiceList)({ ...payload, isCommercial }, state.value);
    }),
  );

export const listingsTabEpics = [openListingsEpic];
