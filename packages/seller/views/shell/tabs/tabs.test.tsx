/*
 * Runs the seller's home with a real store and navigation, and checks which tabs each role gets
 * and where a press or a start parameter leads. Each test calls open or starts a store for a named
 * test person, then reads the screen, the navigation or the state. Actions that go through the
 * shared store holder are recorded in one list, which is emptied before each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { renderWith, settle, startStore } from 'test-kit';
import { updateUserEligibility } from '../../broker/mortgage/MortgageActions';
import { homeEpics } from '../../home/homeEpics';
import { initFetchHpData } from '../../shared/generalActions';
import { getListingsMetaInStore } from '../../shared/home';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { isItemShown } from '../drawer/BrokerDrawerSections';
import { SellerHomeScreen } from './SellerHomeScreen';

/**
 * Shared by all tests in the order of dispatch, so seen.at(-1) is the latest action sent through
 * the holder.
 */
const seen: { type: string; payload?: unknown }[] = [];

const open = async (person: string, userType: string, params?: object) => {
  const store = await startStore({ slices: sellerSlices, epics: homeEpics, person });
  store.dispatch(setTypeOfUser({ userType }));
  const { dispatch } = store;
  // The holder gets a copy of the store whose dispatch records the action and then passes it on.
  // The page is rendered with the plain store, so only code that asks the holder for its dispatch
  // shows up in seen.
  setStoreInstance({
    ...store,
    dispatch: ((action: { type: string }) => {
      seen.push(action);
      return dispatch(action);
    }) as typeof dispatch,
  });
  const page = renderWith(store, SellerHomeScreen, params);
  // Can only follow the rendering, as the navigation comes from the rendered page. Code outside
  // the components, such as pressTab, needs a navigator to ask for the current route.
  setNavigationRef('SELLER', page.navigation as never);
  await settle();
  return { ...store, ...page };
};

/**
 * Keeps the order on screen, so toEqual on these names checks the positions of the tabs as well as
 * their presence.
 */
const names = () => screen.getAllByRole('tab').map(({ props }) => props.accessibilityLabel as string);
const press = (id: string) => fireEvent.press(screen.getByTestId(id));

// Empties the array in place, since the recording dispatch holds on to this very array.
beforeEach(() => seen.splice(0));

test('an owner posts from the first tab, and finds the profile in its place on all others', async () => {
  const { navigation, dispatch } = await open('arjun-mehta', 'Owner');
  expect(names()).toEqual(['Home', 'Enquiries', 'Listings', 'Packages', 'Post property']);
  press('tab_leadsTab');
  expect(names()).toEqual(['Home', 'Enquiries', 'Listings', 'Packages', 'Profile']);
  press('tab_listingsTab');
  // It has tabs of its own.
  expect(navigation.getCurrentRoute()?.name).toBe('buy');

  press('tab_homeTab');
  // Two inactive listings for rent are the only count given, so the next press has a status to
  // choose: 'rent' with 'Expired'.
  act(() => void dispatch(getListingsMetaInStore({ listingsMeta: { listingsRentInactiveCount: 2 } })));
  press('tab_listingsTab');
  // They open with those that there are: the action leads there.
  expect(seen.at(-1)).toMatchObject({
    type: 'UPDATE_LISTINGS_INITIAL_TAB',
    payload: { service: 'rent', listingType: 'Expired', isCommercial: false, showLoader: true },
  });
  // Still the home, because pressTab returned after dispatching and left out its own navigate
  // call.
  expect(navigation.getCurrentRoute()?.name).toBe('homeTab');
});

test('in the home-loan programme a broker’s packages move to the menu', async () => {
  const { dispatch, getState } = await open('farah-siddiqui', 'Broker');
  expect(names()).toContain('Packages');
  expect(isItemShown(getState(), 'packages')).toBe(false);
  // The tabs are mounted and follow the store, so the change is wrapped in act to have them drawn
  // again before the names are read.
  act(() => void dispatch(updateUserEligibility({ isUserEligible: true })));
  expect(names()).toEqual(['Home', 'Leads', 'Post property', 'Listings', 'Home loans']);
  expect(isItemShown(getState(), 'packages')).toBe(true);
});

test.each([
  [{ screen: 'listingsTab' }, 'buy'],
  [{ screen: 'sellerHome' }, 'homeTab'],
  // Not among a broker's.
  [{ screen: 'moreTab' }, 'homeTab'],
])('opened with %j a broker is at %s', async (params, expected) => {
  const { navigation } = await open('farah-siddiqui', 'Broker', params);
  expect(navigation.getCurrentRoute()?.name).toBe(expected);
});

test('the home starts with its tabs and with the connection, for those who have one', async () => {
  const { setCurrentFlow } = NativeModules.NewBridgeModule;
  // Drops calls left from earlier, so that the list compared below starts with this test's own
  // opening of the home.
  setCurrentFlow.mockClear();
  const { dispatch, getState } = await open('vikram-shetty', 'Builder');
  expect(getState().common.auth).toMatchObject({ currentState: 'logged_in', currentFlow: 'seller flow' });
  dispatch(initFetchHpData());
  // The home has been opened and initFetchHpData dispatched once by hand. The whole list is
  // compared, so a third call would fail the test too.
  expect(setCurrentFlow.mock.calls).toEqual([['seller flow'], ['seller flow']]);

  // No screen is rendered for the guest: the action meets a bare store, and the expectation is
  // about the state it leaves there.
  const guest = await startStore({ slices: sellerSlices, epics: homeEpics, person: 'new-owner' });
  guest.dispatch(initFetchHpData());
  expect(guest.getState().common.auth.currentState).toBe('');
});
