/*
 * Turns one action into the others that must follow it: a sync into its fetches, a regained
 * connection into a login check, an error into a toast. Each rule is built by leadsTo, which waits
 * for one action type and passes its payload and the state of that moment to a function returning
 * the next actions. Those go back through the store, so one rule's result can set off another, and
 * an empty list ends the chain.
 */
import { filter, mergeMap } from 'rxjs';
import { fetchUserDetails, validateAuthToken } from '@tavreno/common/domain/accounts/accountActions';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { ActionCreator } from '@tavreno/common/frame/state/createImmutableReducer';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { fetchLead, fetchLeadCommercial, fetchNewProjectListings } from '../leads/leadActions';
import {
  fetchCommercialSellerListing,
  fetchListingLocalities,
  fetchListingsCounts,
  fetchListingsPage,
} from '../listings/listingActions';
import { REVAMP_LIST } from '../listings/listingKeys';
import { renewList } from '../listings/lists/listingLists';
import {
  initFetchHpData,
  showErrorMessage,
  syncAppData,
  syncLeads,
  syncListings,
  syncNewProjects,
  syncUserData,
  updateLastVersionAndSyncAppData,
  type ShownError,
} from '../shared/generalActions';
import { NetInfoSelectors } from '../shared/NetInfoSelectors';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import type { SellerState } from '../shared/state/SellerState';
import { UserSelectors } from '../shared/UserSelectors';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG, SYNC, ROOT_NAVIGATOR } = SELLER_CONSTANTS;
const SERVICES = [SERVICE_BUY, SERVICE_RENT, SERVICE_PG];
/**
 * PG has no commercial side here, so a sync asks for three ordinary lists but only two commercial
 * ones.
 */
const COMMERCIAL_SERVICES = [SERVICE_BUY, SERVICE_RENT];

/** An action that leads to others. */
const leadsTo =
  <Creator extends ActionCreator>(
    creator: Creator,
    next: (payload: ReturnType<Creator>['payload'], state: SellerState) => readonly FluxAction[],
  ): AppEpic<SellerState> =>
  (actions, state) =>
    actions.pipe(
      filter(({ type }) => type === creator.type),
      mergeMap(({ payload }) => next(payload, state.value)),
    );

/**
 * The order runs from updateLastVersionAndSyncAppData to syncAppData and on to four smaller syncs,
 * each of which can also be dispatched alone. Where a payload is spread into a fetch, the page and
 * service come after it, so it can't change them.
 */
const syncEpics = [
  // Under any other name the details would come with another sync, without end.
  leadsTo(updateLastVersionAndSyncAppData, () => [syncAppData({ source: SYNC })]),
  leadsTo(syncAppData, (asked) => [
    syncListings(),
    syncLeads(asked),
    syncNewProjects(asked),
    syncUserData(asked),
  ]),
  // Each list is asked for as it stands, or as the tab will open it.
  leadsTo(syncListings, (_payload, state) => [
    fetchListingsCounts(),
    ...SERVICES.map((service) => fetchListingsPage({ service, page: 1, fromSync: true })),
    ...COMMERCIAL_SERVICES.map((service) => fetchCommercialSellerListing(1, service)),
    ...renewList(state, REVAMP_LIST),
    ...SERVICES.map((service) => fetchListingLocalities({ service })),
  ]),
  leadsTo(syncLeads, (asked) => [
    ...SERVICES.map((service) => fetchLead({ ...asked, pageNumber: 1, service })),
    ...COMMERCIAL_SERVICES.map((service) => fetchLeadCommercial({ ...asked, pageNumber: 1, service })),
  ]),
  leadsTo(syncNewProjects, (asked) => [fetchNewProjectListings({ ...asked, page: 1 })]),
  leadsTo(syncUserData, (asked, state) => {
    // Without a token there is nobody to ask about, so nothing follows.
    const loginAuthToken = UserSelectors.getLoginAuthToken(state);
    // Only SYNC is passed on as it is; any other source, or none, becomes ROOT_NAVIGATOR.
    const source = asked?.source === SYNC ? SYNC : ROOT_NAVIGATOR;
    return loginAuthToken ? [fetchUserDetails({ loginAuthToken, source })] : [];
  }),
];

/**
 * The login is checked each time the app comes online. The home is asked for only once a city is
 * chosen, and not when the start-up actions report the status, since they ask for it already.
 */
const netStatusEpic = leadsTo(netStatusChanged, ({ status, fromInitActions }, { common }) => {
  if (status !== 'online') return [];
  return [validateAuthToken(), ...(common.city.uuid && !fromInitActions ? [initFetchHpData()] : [])];
});

/** The first that says anything: the caller, or the back end in one of its ways. */
const messageOf = ({ err, errorMessage }: ShownError): string => {
  const { apiErrors, message, error } = fieldsOf(fieldsOf(err).response);
  const said = [errorMessage, fieldsOf(apiErrors).display_phrase, message, error];
  // The first truthy entry decides. With an empty message and the error "Not yours", the error is
  // shown. With a message of { code: 7 } the search stops there, and the general message appears
  // even if error holds words.
  return textOf(said.find(Boolean)) || SELLER_CONSTANTS.ERROR_MESSAGE;
};

const showErrorMessageEpic = leadsTo(showErrorMessage, (shown, state) => {
  const isOnline = NetInfoSelectors.isNetConnected(state);
  return [showNewToast(isOnline ? messageOf(shown) : SELLER_CONSTANTS.INTERNET_ERROR_MESSAGE)];
});

/** What keeps the app's data, and its picture of the network, as they are. */
export const appDataEpics = [showErrorMessageEpic, ...syncEpics, netStatusEpic];
