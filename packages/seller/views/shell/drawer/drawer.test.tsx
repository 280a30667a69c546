/*
 * Tests the drawer's content without the sliding panel: which items show, where a press leads and
 * when the trace starts. Each test gets a new store from open, draws the content with it, waits
 * for settle and then finds items by their testID.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { renderWith, settle, startStore } from 'test-kit';
import { setBrokerSlotData } from '../../broker/brokerOwnerActions';
import { setSurveyPopupRef } from '../../home/surveyPopup';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { SellerDrawerContent } from './SellerDrawerContent';

/**
 * Reads the trace keys from the native module's mock in the order of the calls, counted since the
 * mocks were last cleared.
 */
const startedTraces = () =>
  jest.mocked(NativeModules.FirebaseModule.startTrace).mock.calls.map(([key]: [string]) => key);

/**
 * The store also goes into the store holder, because the press handlers read state and dispatch
 * through that and not through React. draw is a function so that a test can choose isOpen for each
 * render.
 */
const open = async (userType = 'Broker') => {
  const store = await startStore({ slices: sellerSlices, epics: [], person: 'farah-siddiqui' });
  store.dispatch(setTypeOfUser({ userType }));
  setStoreInstance(store);
  const onChosen = jest.fn();
  const draw = (isOpen: boolean) => <SellerDrawerContent isOpen={isOpen} onChosen={onChosen} />;
  return { ...store, onChosen, draw };
};

// Clearing forgets the calls but keeps the mocks' implementations, so the native modules still
// answer while each test counts from zero.
beforeEach(() => jest.clearAllMocks());

/**
 * queryByTestId gives null for an absent item, where the getByTestId used by press would throw.
 */
const isThere = (item: string): boolean => screen.queryByTestId(`menu_${item}`) !== null;
const press = (item: string) => fireEvent.press(screen.getByTestId(`menu_${item}`));

// Each row holds the item, the action sent to the host and its params; a row without params stands
// for an event that carries its action alone.
test.each([
  ['eligibilityCalculator', 'navigateToCalculator', { calculatorType: 'eligibilityCalculator' }],
  [
    'registryRecords',
    'navigateToRegistryRecords',
    { uuid: '1ca99c33e3d8b987ccf1', cityName: 'Mumbai', localityName: 'Mumbai' },
  ],
  ['payOnCredit', 'navigateToPOC', undefined],
])('%s opens outside of the app', async (item, action, params) => {
  const { draw, onChosen, ...store } = await open();
  renderWith(store, draw(true));
  await settle();
  press(item);
  expect(onChosen).toHaveBeenCalledTimes(1);
  expect(NativeModules.NewBridgeModule.sendNavigationEvent).toHaveBeenLastCalledWith(
    params ? { action, params } : { action },
  );
});

// One store is drawn twice. Between the two the slot turns active and a survey popup is
// registered. The opened routes number two for three presses, since feedback opens the popup and
// no route.
test('what somebody may use shows, and leads to its page', async () => {
  const { draw, ...store } = await open();
  store.dispatch(setBrokerSlotData([{ is_active: false, limit_till_date: 1 }]));
  const ended = renderWith(store, draw(true));
  await settle();
  expect(['searchOwner', 'giveFeedback', 'audienceMaximizer', 'homeloan'].filter(isThere)).toEqual([]);
  expect(isThere('contactedOwners')).toBe(true);
  ended.unmount();

  store.dispatch(setBrokerSlotData([{ is_active: true }]));
  const openPopup = jest.fn();
  setSurveyPopupRef({ openPopup });
  const { opened } = renderWith(store, draw(true));
  await settle();
  press('giveFeedback');
  expect(openPopup).toHaveBeenCalledTimes(1);
  press('searchOwner');
  press('helpCenter');
  expect(opened).toEqual([
    { name: 'BROKER_OWNER_FILTER_SCREEN' },
    {
      name: 'SELLER_WEBVIEW_SCREEN',
      params: expect.objectContaining({ url: expect.stringMatching(/\/help-centre$/), useUrl: true }),
    },
  ]);
});

// The closed render must show no item and start no trace. The last check compares the whole list
// of traces, so a second start would fail it.
test('its items wait for the first opening, which is measured once', async () => {
  const { draw, ...store } = await open('Builder');
  const page = renderWith(store, draw(false));
  await settle();
  expect(isThere('logout')).toBe(false);
  expect(startedTraces()).toEqual([]);
  page.unmount();
  renderWith(store, draw(true));
  await settle();
  expect(['logout', 'audienceMaximizer', 'packages'].filter(isThere)).toHaveLength(3);
  expect(startedTraces()).toEqual(['sellerDrawerNavigator']);
});
