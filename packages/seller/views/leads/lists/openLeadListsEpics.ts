/*
 * Turns requests for leads into steps on the paged lead lists, and reports a viewed list to
 * analytics. A fetch action passes through askForPage, which drops requests that can't be
 * answered, settles the filters and lets openOrGoOn work out the list actions from the stored
 * list. Those actions go back into the store. The analytics epic reads the same lists but sends
 * nothing back.
 */
import { filter, ignoreElements, mergeMap, tap } from 'rxjs';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { defaultLeadsFilterOf, isListingService } from '../../listings/filters/defaultFilters';
import { getLeadsFilters } from '../../listings/filters/filters';
import type { LeadFilters } from '../../listings/ListingFilters';
import { listingKey, type ListingService } from '../../listings/listingKeys';
import { trackEvent } from '../../shared/analytics';
import { createOpeningLoaderEpics } from '../../shared/createOpeningLoaderEpics';
import { openOrGoOn } from '../../shared/openOrGoOn';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { fetchLead, fetchLeadCommercial, sendViewLeadsGaEvent, type LeadsRequest } from '../leadActions';
import { getLeadList, leadListActions } from './leadLists';

const { SERVICE_BUY, SERVICE_PG } = SELLER_CONSTANTS;

/** What the tab has chosen counts for its own service alone. */
const filtersFor = (
  { filters }: LeadsRequest,
  service: ListingService,
  isCommercial: boolean,
  state: SellerState,
): LeadFilters => {
  const all = defaultLeadsFilterOf(service);
  // Filters sent with the request lie over the defaults, and service comes last, so filters made
  // for another service can't change it.
  if (!isEmpty(filters)) return { ...all, ...filters, service };
  // Without filters of its own, a request keeps those its list was last asked with. Failing that,
  // a rent request takes the tab's choice if that is for rent and the list isn't commercial, and
  // otherwise the defaults.
  const chosen = getLeadsFilters(state);
  return (
    getLeadList(state, listingKey(service, isCommercial)).filter?.filters ??
    (chosen.service === service && !isCommercial ? chosen : all)
  );
};

/**
 * Gives no actions without a profile or for a service that has no listings, and mergeMap then
 * emits nothing.
 */
const askForPage = (
  request: LeadsRequest,
  isCommercial: boolean,
  state: SellerState,
): readonly FluxAction[] => {
  const { pageNumber, service, source, showLoader } = request;
  if (!UserSelectors.getProfileUuid(state) || !isListingService(service)) return [];
  if (isCommercial && service === SERVICE_PG) return [];
  const key = listingKey(service, isCommercial);
  return openOrGoOn({
    key,
    page: pageNumber,
    list: getLeadList(state, key),
    asked: {
      service,
      isCommercial,
      filters: filtersFor(request, service, isCommercial, state),
      showsUnblockedFirst:
        isCommercial && UserSelectors.getIsOwner(state) && !UserSelectors.getIsPaidProfile(state),
      source,
      showLoader,
    },
    // The filters alone are the question, so a different source or showLoader doesn't make it a
    // new one.
    questionOf: ({ filters }) => filters,
    actions: leadListActions,
  });
};

const pagesEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter((action) => fetchLead.match(action) || fetchLeadCommercial.match(action)),
    mergeMap((action) => askForPage(action.payload, fetchLeadCommercial.match(action), state.value)),
  );

/**
 * The total is read when the action arrives and counts as 0 while unknown. Services other than
 * SERVICE_BUY get the rent label.
 */
const viewedEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter(sendViewLeadsGaEvent.match),
    tap(({ payload: { service } }) => {
      const { EVENT_CATEGORY, EVENT_ACTION, EVENT_LABEL } = Analytics;
      trackEvent(EVENT_CATEGORY.LEADS, EVENT_ACTION.VIEWED_LEADS, {
        ...(service === SERVICE_BUY ? EVENT_LABEL.buyLeadsLabel : EVENT_LABEL.rentLeadsLabel),
        service_type: service,
        value: getLeadList(state.value, listingKey(service)).total ?? 0,
      });
    }),
    ignoreElements(),
  );

export const openLeadListsEpics = [
  pagesEpic,
  ...createOpeningLoaderEpics(leadListActions.open, getLeadList),
  viewedEpic,
];
