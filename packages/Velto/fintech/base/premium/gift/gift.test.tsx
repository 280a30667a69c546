/*
 * Runs the gift from the dashboard card to the confirmation, with the real store, epics and
 * navigation and with analytics replaced by a mock. `begin` loads the buyer's data before it
 * renders, and `press` and `wait` move the fake clock so that sheets can slide and requests can
 * answer. The tests then look at the screen, the current route and the requested addresses.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  NavigationContainerRefContext,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { use, useLayoutEffect } from 'react';
import { Provider } from 'react-redux';
import { settle } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { trackEvent } from '../../shared/analytics';
import { fetchTPUserData, storeTPUserData, updateSurpriseStatus } from '../premiumPlanActions';
import { premiumEpics } from '../premiumEpics';
import { openGifts } from './openGifts';
import { SurpriseModalHost } from './SurpriseModalHost';
import { TpSurpriseGiftPostPurchase } from './TpSurpriseGiftPostPurchase';

jest.mock('../../shared/analytics', () => ({
  ...jest.requireActual<object>('../../shared/analytics'),
  trackEvent: jest.fn(),
}));

const Stack = createStackNavigator<ParamListBase>();
/**
 * An empty screen is enough, as the tests ask only for the name of the route.
 */
const Requirement = () => null;

const Host = () => {
  const navigator = use(NavigationContainerRefContext);
  // The host shows a sheet only if the suite's navigator is the one from its own context, so this
  // container has to be registered first. A layout effect runs before the host's ordinary effects.
  useLayoutEffect(() => setNavigationRef('VELTO', { current: navigator ?? null }), [navigator]);
  return <SurpriseModalHost />;
};

/** In steps, as a sheet is gone only once the screen shows it, and the request begins after that. */
const wait = async (ms: number): Promise<void> => {
  // Rounds down to no step: 2000 makes four steps, and 1200 makes three, which is 1500.
  for (let passed = 0; passed < ms; passed += 500) await act(() => jest.advanceTimersByTimeAsync(500));
};

/** The dashboard of somebody whose gift is waiting. */
const begin = async () => {
  const app = await startPayRent({ epics: premiumEpics, person: 'ananya-rao' });
  app.dispatch(fetchTPUserData());
  // The gift status has to be in the store before the card is looked for.
  await wait(2000);
  const navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <Provider store={app.redux}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
          <Stack.Screen component={TpSurpriseGiftPostPurchase} name="dashboard" />
          <Stack.Screen component={Requirement} name="REQUIRMENT_GATHERING_1_SCREEN" />
        </Stack.Navigator>
        <Host />
      </NavigationContainer>
    </Provider>,
  );
  await settle();
  return { ...app, page: () => navigation.getCurrentRoute()?.name };
};

const press = async (id: string): Promise<void> => {
  // Takes the first match, since the list has a claim button on each gift. It throws if there is
  // none, so a press also proves that the button is there.
  const [button] = screen.getAllByTestId(id);
  if (button) fireEvent.press(button);
  await wait(2000);
};

beforeEach(() => {
  // Has to come before `begin`, which already moves the clock through `wait`.
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.mocked(trackEvent).mockReset();
});

test('a buyer looks at the gifts, is refused one, and then claims one', async () => {
  const { decide, page, urls } = await begin();
  await press('tpGiftOpen');
  expect(screen.getByText('Packing help worth ₹500')).toBeOnTheScreen();
  // Closes the list without a choice, so no claim may be sent.
  fireEvent(screen.getByTestId('tpGiftList'), 'accessibilityEscape');
  await wait(2000);
  expect(screen.queryByTestId('tpGiftList')).toBeNull();
  expect(urls()).not.toContain('v1/premium/gifts/claims');

  // After the refusal the card has to be there still: the next press on "tpGiftOpen" would throw
  // without it.
  await decide('planGift', 'refused');
  await press('tpGiftOpen');
  await press('tpGiftClaim');
  expect(screen.queryByTestId('tpGiftClaimed')).toBeNull();

  await decide('planGift', '');
  await press('tpGiftOpen');
  await press('tpGiftClaim');
  expect(screen.getByText('We will call you to find out when you move.')).toBeOnTheScreen();
  await press('tpGiftContinue');
  // The sheet has gone, and so has the card, as the gift no longer waits.
  expect(['tpGiftClaimed', 'tpGiftOpen'].map((id) => screen.queryByTestId(id))).toEqual([null, null]);
  expect(page()).toBe('dashboard');
});

test('who has just bought the plan goes on to say what home they look for', async () => {
  const { dispatch, getState, page } = await begin();
  const { current_plan_opportunity_id: orderId = '' } = getState().tenantMonitization.premiumUserData;
  // Dispatched directly, because the card would send "TP_DASHBOARD" as its source. `void` keeps
  // the result of the dispatch from `act`, which would treat a promise as asynchronous work.
  act(() => void dispatch(openGifts(orderId, 'TP_ACK_MODAL')));
  await wait(2000);
  await press('tpGiftClaim');
  await press('tpGiftContinue');
  expect(page()).toBe('REQUIRMENT_GATHERING_1_SCREEN');
});

test('there is a card while a gift waits, and without a plan it asks for nothing', async () => {
  const { dispatch, urls } = await begin();
  const isShown = (status: string): boolean => {
    act(() => void dispatch(updateSurpriseStatus({ status })));
    return screen.queryByTestId('tpGiftOpen') !== null;
  };
  // The order matters little, as each step sets the status anew; the last one leaves the card up
  // for the press below.
  expect(['', 'CLAIMED', 'UNCLAIMED'].map(isShown)).toEqual([false, false, true]);
  // Takes away the plan but not the gift status, so the button can still be pressed and has to end
  // in the report.
  act(() => void dispatch(storeTPUserData({ premiumUserData: {} })));
  await press('tpGiftOpen');
  expect(trackEvent).not.toHaveBeenCalled();
  expect(urls().filter((url) => url.includes('gifts'))).toEqual([]);
});
