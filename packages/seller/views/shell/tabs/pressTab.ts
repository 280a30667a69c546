/*
 * Handles a press on a bottom tab: ignores it, opens the upload, or tracks it and switches the
 * tab. The order matters, since a press on what is already shown must end before an event is sent.
 * An owner who comes to the listings from another tab may have a status preselected through the
 * store, and then the plain navigation is skipped.
 */
import type { NavigationState, ParamListBase } from '@react-navigation/native';
import { preSelectListingTab } from '../../listings/listingActions';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { listingStatusPayload } from '../../shared/listingStatusPayload';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics, hookNames } from '../../shared/sellerEvents';
import { getStoreDispatch, storeGetState } from '../../shared/storeHolder';
import { uploadListing } from '../../shared/uploadListing';
import { UserSelectors } from '../../shared/UserSelectors';
import { POST_PROPERTY, type TabItem } from './getRoleTabs';

const { EVENT_CATEGORY: EC, EVENT_ACTION: EA } = Analytics;
const BY_TAB = { bottomTabClicked: true };

/**
 * Arguments for trackEvent, spread as they are. A tab without an entry still navigates, but sends
 * nothing from here.
 */
const EVENTS: Partial<Record<TabItem, Parameters<typeof trackEvent>>> = {
  homeTab: [EC.HOME_TAB, EA.CLICKED, BY_TAB],
  MORTGAGE_TAB: [EC.MORTGAGE_BOTTOMBAR_HOOK, EA.CLICKED, BY_TAB],
  packagesTab: [
    EC.MY_SUBSCRIPTIONS,
    EA.SUBS_CLICKED,
    { hook_name: hookNames.packageTab, hook_screen: 'OWNER_PACKAGE_INFO' },
  ],
};

interface Bar {
  state: NavigationState<ParamListBase>;
  navigation: { navigate: (name: string) => void };
}

/** An owner’s listings open with those that they have most likely come for. */
const openListingsOf = (isOwner: boolean): boolean => {
  const chosen = isOwner ? listingStatusPayload(storeGetState()) : undefined;
  if (chosen) getStoreDispatch()(preSelectListingTab({ ...chosen, showLoader: true }));
  // True tells pressTab that the dispatched action takes over the navigation, so it must not
  // navigate as well.
  return chosen !== undefined;
};

export const pressTab = (item: TabItem, { state, navigation }: Bar): void => {
  const onScreen: string | undefined = getSellerNavigator()?.getCurrentRoute()?.name;
  // The current route is the innermost one. With the listings open it is one of their own tabs,
  // not 'listingsTab', hence the second comparison.
  if (onScreen === item || (item === 'listingsTab' && onScreen === SELLER_CONSTANTS.SERVICE_BUY)) return;
  if (item === POST_PROPERTY) return uploadListing();

  const event = EVENTS[item];
  if (event) trackEvent(...event);
  // Looks at the bar's own state, not the innermost route, so a press while any inner tab of the
  // listings is open doesn't preselect again.
  const isOther = state.routes[state.index]?.name !== item;
  const isOwner = UserSelectors.getIsOwner(storeGetState());
  if (item === 'listingsTab' && isOther && openListingsOf(isOwner)) return;
  navigation.navigate(item);
};
