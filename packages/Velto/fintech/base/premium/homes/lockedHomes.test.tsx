/*
 * Goes from the dashboard to the full list of picked homes and presses the upgrade button on a
 * locked one. The list must then be gone, and the dashboard must have looked for its upgrades.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { renderWith, settle } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { layoutConfigHandler } from '../dashboard/layoutConfigHandler';
import { TpBuyerGate } from '../dashboard/TpBuyerGate';
import { premiumEpics } from '../premiumEpics';
import { ViewAllCuratedProperty } from './ViewAllCuratedProperty';

const Stack = createStackNavigator();
const Dashboard = () => <TpBuyerGate>{null}</TpBuyerGate>;
/**
 * A real stack, because the locked card’s way back calls goBack and needs a page beneath. The
 * list’s name has to match the route that the dashboard opens.
 */
const Pages = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen component={Dashboard} name="dashboard" />
    <Stack.Screen component={ViewAllCuratedProperty} name="VIEW_ALL_CURATED_PROPERTY" />
  </Stack.Navigator>
);

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('a locked home in the full list leads back to the better plans', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // The spy still calls through, and its record shows which section was sought.
  const soughtPlace = jest.spyOn(layoutConfigHandler, 'getLayout');
  renderWith(await startPayRent({ epics: premiumEpics, person: 'rohit-gupta' }), Pages);
  await settle();
  await wait(3000);
  fireEvent.press(screen.getByTestId('tpRecommAll'));
  await wait(1000);
  fireEvent.press(within(screen.getByTestId('tpHomes')).getAllByText(/^Upgrade and Unlock with/)[0] as never);
  // Longer than the 400 ms that ViewAllCuratedProperty waits before it scrolls.
  await wait(1000);
  expect(screen.queryByTestId('tpHomes')).toBeNull();
  // Exactly one lookup is allowed, and it is for the upgrades.
  expect(soughtPlace.mock.calls).toEqual([['TPUpgradePlans']]);
});
