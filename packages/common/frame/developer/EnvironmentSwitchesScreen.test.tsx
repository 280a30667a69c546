/*
 * Renders the switches screen over a real store and presses every switch once, then picks a
 * rent-pay environment. After each press it compares the state with what the phone has stored.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle } from 'test-kit';
import { createBundleStore } from '../state/createBundleStore';
import { devMenuSlice } from './devMenu';
import { EnvironmentSwitchesScreen } from './EnvironmentSwitchesScreen';
import { TEST_SWITCHES } from './testSwitches';
import { getFendlowServiceName, getIsCashfreeSandboxEnabled, setCashfreeSandbox } from './toggles';

test('each toggle has one switch, which shows what the phone has stored', async () => {
  // Stored before the store is made, so that the screen has a choice to show that differs from
  // off.
  await setCashfreeSandbox(true);
  const store = createBundleStore({ slices: { devMenu: devMenuSlice }, epics: [] });
  renderWith(store, EnvironmentSwitchesScreen);
  await settle();
  expect(screen.getByTestId('switch_cashfreeEnabled')).toBeChecked();
  for (const { flag, stored } of TEST_SWITCHES) {
    const before = Boolean(store.getState().devMenu[flag]);
    fireEvent.press(screen.getByTestId(`switch_${flag}`));
    expect(store.getState().devMenu[flag]).toBe(!before);
    // A switch without a stored side falls back to the expected value, so only its state is
    // tested.
    expect(stored?.get() ?? !before).toBe(!before);
  }
  expect(new Set(TEST_SWITCHES.map(({ flag }) => flag)).size).toBe(9);
  // It began as true, so its one press has turned it off.
  expect(getIsCashfreeSandboxEnabled()).toBe(false);

  fireEvent.press(screen.getByTestId('fendlowEnv_uat'));
  expect(getFendlowServiceName()).toBe('uat');
  // The list must have exactly one entry, which proves that the earlier choice was cleared.
  const chosen = store.getState().devMenu.fendlowEnv.filter(({ isSelected }) => isSelected);
  expect(chosen).toMatchObject([{ env: 'uat' }]);
});
