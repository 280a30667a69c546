/*
 * Checks the editor alone, and then the configuration screen together with a store built from the
 * suite's reducers. The second test doesn't render the modal: it catches what the screen hands to
 * openModal, takes setValue out of it and calls that as the editor would.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { renderWith, settle } from 'test-kit';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { setModalRef } from '../../shared/modalRefs';
import { changedSuiteConfig } from '../../shared/suiteConfig';
import { veltoRootReducers } from '../../slices';
import { RemoteConfigScreen } from './RemoteConfigScreen';
import { RemoteConfigValueEditor } from './RemoteConfigValueEditor';

const start = () => createBundleStore({ slices: veltoRootReducers, epics: [] });

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

// Each row gives the current value, the texts typed and submitted in turn, and those that must get
// through. In the number row "five" is held back and only "6" arrives.
test.each([
  ['a text at once', 'old', ['new'], ['new']],
  ['a number', 5, ['five', '6'], ['6']],
  ['JSON', '{"a":1}', ['{"a":', '{"a":2}'], ['{"a":2}']],
])('the editor submits %s as the field shows it', async (_what, rcValue, typed, expected) => {
  const setValue = jest.fn();
  renderWith(start(), <RemoteConfigValueEditor rcKey="key" rcValue={rcValue} setValue={setValue} />);
  await settle();
  for (const text of typed) {
    fireEvent.changeText(screen.getByTestId('configEditor_field_input'), text);
    fireEvent.press(screen.getByTestId('configEditor_submit'));
    await settle();
  }
  expect(setValue.mock.calls).toEqual(expected.map((text) => ['key', text]));
});

test('a changed experiment counts at once and after a restart, until it is taken back', async () => {
  const openModal = jest.fn();
  setModalRef({ openModal, closeModal: jest.fn() } as never);
  const store = start();
  // The host answers in snake case and with a wrapped value: amount_screen_exp with "on" must end
  // up as amountScreenExp being true.
  NativeModules.NewBridgeModule.fetchRemoteConfigData = async () =>
    JSON.stringify({ amount_screen_exp: { value: 'on' } });
  const isOn = () => store.getState().abTesting.amountScreenExp;
  renderWith(store, RemoteConfigScreen);
  await settle();
  fireEvent.press(screen.getByTestId('config_amountScreenExp'));
  fireEvent.press(screen.getByTestId('config_amountScreenExp'));
  // Both presses fall within the row's 500 ms debounce, so the second opens nothing.
  expect(openModal).toHaveBeenCalledTimes(1);
  // Calling renderedComponent gives an element, not a mounted editor; its props carry the screen's
  // own change function.
  const { setValue } = openModal.mock.calls[0][0].renderedComponent().props;

  act(() => setValue('amountScreenExp', 'true'));
  await settle();
  expect(isOn()).toBe(true);
  act(() => setValue('amountScreenExp', 'false'));
  await settle();
  expect(isOn()).toBe(false);
  // The tester's false wins over a true from elsewhere.
  expect(changedSuiteConfig.over({ amountScreenExp: true })).toEqual({ amountScreenExp: false });

  fireEvent.press(screen.getByTestId('configTakeBack_amountScreenExp'));
  await settle();
  // With the change gone, the host's "on" counts again.
  expect(isOn()).toBe(true);
  expect(changedSuiteConfig.read()).toEqual({});
});
