/*
 * Runs the owner landing page against a real store with the seller's slices and epics, and checks
 * what a guest sees, what is stored and where they are sent. Native modules, navigation and
 * analytics are replaced, so a test reads its results from the screen, the state, the navigate
 * mock and the recorded events. Each test calls open first, dispatches what should be there
 * beforehand, and only then draws the page.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, NativeModules, type AppStateStatus } from 'react-native';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { setSelectedCityData } from '@tavreno/common/frame/state/common/commonActions';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { renderWith, settle, startStore } from 'test-kit';
import { sellerRootEpic } from '../../epics';
import {
  fetchOwnerSupplyConfigData,
  setFomoTimerEligibility,
  setFomoTimerState,
} from '../../shared/configReducer';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { setpreLoginInfo, syncPreLoginData, type PreLoginData } from '../preLoginActions';
import { getPreLoginFomoTimerRef } from './fomoTimerRefs';
import { OwnerLandingPage } from './OwnerLandingPage';

jest.mock('react-native-webview', () => ({}));
jest.mock('@tavreno/common/platform/FBSdk', () => ({ FBSdk: { logEvent: jest.fn() } }));
jest.mock('@tavreno/common/platform/permissions', () => ({ askForPermissions: async () => true }));

/**
 * A city other than the one at the mocked coordinates, so the two can be told apart.
 */
const BENGALURU = { uuid: 'd94a0854185332e78d1b', city: 'Bengaluru' };
const phone = { value: '9876543210', countryData: { country_code: '+91' } };
const navigate = jest.fn();
const away = { canGoBack: () => false, goBack: jest.fn() };

/**
 * Settles after the press, so that effects and epics have run before the next check.
 */
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};
const write = (id: string, text: string): void =>
  fireEvent.changeText(screen.getByTestId(`${id}_input`), text);
const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('ownerLandingScroll'), { nativeEvent: { contentOffset: { y } } });

/**
 * Builds a fresh store for each test but does not draw yet, which leaves room to prepare the
 * state.
 */
const open = async () => {
  // Timers are faked so that a test can move time on by itself; performance alone stays real.
  jest.useFakeTimers({ doNotFake: ['performance'] });
  // navigate is shared by all the tests, so its calls from the one before must be cleared.
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const events = jest.spyOn(NewBridgeModule, 'logAnalyticsEvent').mockImplementation(() => {});
  const store = await startStore({ slices: sellerSlices, epics: sellerRootEpic });
  // Code that reads the store outside React, as PreLoginPhoneField does for the city, gets this
  // same store.
  setStoreInstance(store);
  const navigator = { navigate, getCurrentRoute: () => ({ name: 'ONBOARDING' }) };
  // The cast is needed because this navigator has just the two methods given above.
  setNavigationRef('SELLER', { current: navigator } as never);
  store.dispatch(storeUserRecord({}));
  return {
    ...store,
    draw: async () => {
      const drawn = renderWith(store, <OwnerLandingPage navigation={away} />);
      await settle();
      return drawn;
    },
    // The action is the second argument of logAnalyticsEvent.
    eventsNamed: (name: string) => events.mock.calls.filter(([, action]) => action === name),
  };
};

// The position is answered at once here; a test that needs it later puts its own module in place.
beforeEach(() => {
  NativeModules.RNCGeolocation = {
    getCurrentPosition: (_options: object, found: (at: object) => void) =>
      found({ coords: { latitude: 18.5601, longitude: 73.7881 } }),
  };
});

// Covers the way from the first look to the web form, with a wrong number on the way.
test('an owner is found in Pune, and goes on with all that they have told', async () => {
  const { draw, dispatch, getState, eventsNamed } = await open();
  dispatch(setSelectedCityData(BENGALURU));
  await draw();
  expect(screen.getByText('Pune')).toBeOnTheScreen();
  // The place that was found fills the form alone; the city chosen for the app stays Bengaluru.
  expect(getState().common.city).toMatchObject(BENGALURU);

  // Nine digits are too few for +91, so the first try neither moves on nor reports a number.
  write('ownerPhone', '987654321');
  write('ownerName', 'Asha Rao');
  await press('ownerContinue');
  expect(navigate).not.toHaveBeenCalled();
  expect(eventsNamed('login_basic_phone')).toEqual([]);

  write('ownerPhone', phone.value);
  await press('ownerContinue');
  const [name, { url, sendDataTowebView }] = navigate.mock.calls[0] as [string, Record<string, object>];
  expect([name, url]).toEqual([
    'PRE_LOGIN_WEBVIEW',
    expect.stringContaining('?category=residential&service=rent'),
  ]);
  // The site must receive everything that was told, not only what its address carries.
  expect(sendDataTowebView).toMatchObject({
    preLoginData: { name: 'Asha Rao', phone },
    selfUploadData: { city: { name: 'Pune' }, service: 'rent', category: 'residential' },
  });
});

// A late position must not overwrite a choice that was made by hand.
test('who chooses a city while the phone still looks for theirs keeps it', async () => {
  let find = (): void => {};
  NativeModules.RNCGeolocation = {
    getCurrentPosition: (_options: object, found: (at: object) => void) => {
      // Holds the answer back until the test calls find, after Chennai has been chosen.
      find = () => found({ coords: { latitude: 18.5601, longitude: 73.7881 } });
    },
  };
  const { draw, getState } = await open();
  await draw();
  await press('ownerCity');
  fireEvent.press(screen.getByText('Chennai'));
  await act(async () => find());
  await settle();
  expect(getState().ownerPreLogin.selfUploadData.city).toMatchObject({ name: 'Chennai' });
});

// The check depends on the country: nine digits pass with +971, though as many fail with +91 in
// the first test.
test('an owner abroad goes on with a number that is shorter than an Indian one', async () => {
  const { draw, dispatch } = await open();
  const abroad = { value: '501234567', countryData: { country_code: '+971' } };
  dispatch(setpreLoginInfo({ phone: abroad, name: 'Asha Rao' }));
  await draw();
  await press('ownerContinue');
  expect(navigate).toHaveBeenCalledTimes(1);
});

// Goes through the commercial form one missing answer at a time.
test('another category asks anew what to do with it, and an office needs a kind', async () => {
  const { draw, dispatch, getState } = await open();
  // They have been here before.
  dispatch(setpreLoginInfo({ phone, name: 'Asha Rao' }));
  await draw();
  await press('category_commercial');
  // Service and kind belonged to the old category, so both are emptied with the change.
  expect(getState().ownerPreLogin.selfUploadData).toMatchObject({ service: '', screenData: null });
  await press('ownerContinue');
  expect(screen.getByText('Choose what you want to do')).toBeOnTheScreen();
  await press('service_buy');
  await press('ownerContinue');
  // The service is there now, but screenData is still null, which a commercial property may not
  // have.
  expect(navigate).not.toHaveBeenCalled();
  await press('commercialType_40');
  await press('ownerContinue');
  expect(navigate).toHaveBeenCalledTimes(1);
});

// The remote switch must be set before the page is drawn. The name field is then gone, and nobody
// has to fill it in.
test('with the short form a number is enough', async () => {
  const { draw, dispatch } = await open();
  dispatch(saveRemoteConfig({ nameCityExp: true }));
  await draw();
  expect(screen.queryByTestId('ownerName_input')).toBeNull();
  write('ownerPhone', phone.value);
  await press('ownerContinue');
  expect(navigate).toHaveBeenCalledTimes(1);
});

// A broker does not go on to the upload form; the number is kept and the state is made ready for
// the login.
test('a broker goes on to the login with their number', async () => {
  const { draw, getState, eventsNamed } = await open();
  await draw();
  await press('profileType_1');
  expect(screen.queryByTestId('missedCall')).toBeNull();
  // One press on the tab sends both events, each of them once.
  expect(['login_profile_changed', 'basic_broker_clicked'].map((name) => eventsNamed(name).length)).toEqual([
    1, 1,
  ]);
  write('ownerPhone', phone.value);
  await press('brokerContinue');
  expect(getState().ownerPreLogin).toMatchObject({
    showNewLoginForm: false,
    skipTrueCaller: true,
    preLoginData: { profile_type: 'Broker', phone },
  });
});

// The phone field reads value and countryData of the stored phone straight away, so a record
// without a phone must not reach it as it is.
test('a guest of whom only an empty record was stored begins afresh', async () => {
  const { draw, dispatch, getState } = await open();
  dispatch(syncPreLoginData({ preLoginData: {} as PreLoginData }));
  await draw();
  await press('profileType_1');
  expect(screen.getByTestId('brokerPhoneForm')).toBeOnTheScreen();
  expect(getState().ownerPreLogin.preLoginData.phone.value).toBe('');
});

test('further down there is a button, and the owners’ voices are counted once', async () => {
  const { draw, eventsNamed } = await open();
  await draw();
  // The limit lies at 400: there the button is shown, and at 399 it is gone again. The later
  // positions bring it back.
  const shown = [410, 400, 399, 430, 500, 440].map((y) => {
    scrollTo(y);
    return screen.queryByTestId('landingPost') !== null;
  });
  expect(shown).toEqual([true, true, false, true, true, true]);
  await settle();
  // Several of the positions could count the voices again, yet one event is all there is.
  expect(eventsNamed('testimonial_viewed')).toHaveLength(1);
});

// Follows one countdown from a stored remainder through a pause to its end.
test('the offer’s countdown goes on where it stopped, waits for who is away, and ends once', async () => {
  // Catches the listener the page registers, so the test can send the app to the background and
  // back.
  let tell = (_state: AppStateStatus): void => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    tell = listener as typeof tell;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  const { draw, dispatch, getState, send } = await open();
  dispatch(setFomoTimerEligibility(true));
  await send(fetchOwnerSupplyConfigData());
  // Each second that runs is drawn sixty times: twelve are enough.
  dispatch(setFomoTimerState(0.02));
  await draw();
  // Moves the faked clock inside act, so that the state changes it causes are drawn.
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(1000 * seconds));
  // The state holds a share of the whole, here turned into seconds of 600: 0.02 makes 12.
  const left = () => Math.round(600 * getState().configReducer.timerState);
  // From 12 seconds about 8 remain. The bounds leave some room, as the ticks need not fall exactly
  // on the second.
  await pass(4);
  expect(left()).toBeGreaterThan(6);
  expect(left()).toBeLessThan(10);

  act(() => tell('background'));
  const paused = left();
  await pass(20);
  // Twenty seconds would have used up the rest, had the countdown gone on in the background.
  expect(left()).toBe(paused);
  act(() => tell('active'));
  // Ten seconds are more than the 8 or so that remain, so it must have ended.
  await pass(10);
  expect(getState().configReducer.fomoTimerFinished).toBe(true);
  expect(screen.queryByTestId('fomoTime')).toBeNull();
  // Coming back once more must not set a finished countdown going again.
  act(() => tell('background'));
  act(() => tell('active'));
  expect(getPreLoginFomoTimerRef().current?.isCounterRunning()).toBe(false);
});
