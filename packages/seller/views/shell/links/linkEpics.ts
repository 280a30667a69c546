import { filter, ignoreElements, tap } from 'rxjs';
import type { AppEpic, Dispatch } from '@tavreno/common/frame/state/epics';
import { updateLeadsInitialTab, updateLeadsInitialTabRevamp } from '../../leads/leadActions';
import { preSelectListingTab, updateListingsInitialTabRevamp } from '../../listings/listingActions';
import { handleOpenURL } from '../../shared/linkActions';
import type { SellerState } from '../../shared/state/SellerState';
import { openTab } from './linkPages';
import { routeSellerDeepLink } from './routeSellerDeepLink';

const openLinks: AppEpic<SellerState> = (actions, _state, { dispatch }) =>
  actions.pipe(
    filter(handleOpenURL.match),
    tap(({ payload: { url } }) => (dispatch as Dispatch<SellerState>)(routeSellerDeepLink(url))),
    ignoreElements(),
  );

/** Links, cards and the tab bar ask for a tab by what it is to show. */
const openTabs: AppEpic<SellerState> = (actions) =>
  actions.pipe(
    tap((action) => {
      if (preSelectListingTab.match(action) || updateListingsInitialTabRevamp.match(action))
        openTab('listingsTab', { dataFetched: true })();
      else if (updateLeadsInitialTab.match(action) || updateLeadsInitialTabRevamp.match(action)) {
        const { shouldShowChatLeads, fromFreeLeadsFlow } = action.payload;
        openTab('leadsTab', { shouldShowChatLeads, fromFreeLeadsFlow })();
      }
    }),
    ignoreElements(),
  );

export const linkEpics = [openLinks, openTabs];
