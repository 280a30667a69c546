/*
 * Presses the back button on a wrapped screen through the listener that it registered, and checks
 * where the step leads. A step within the bundle wins over leaving it, even when a link opened the
 * bundle.
 */
import { render } from '@testing-library/react-native';
import { BackHandler, NativeModules, Text } from 'react-native';
import { withBackHandler } from './BackHandlerWrapper';
import { BundleInfo } from './BundleInfo';

const sent = jest.mocked(NativeModules.NewBridgeModule.sendNavigationEvent as (event: unknown) => void);

test.each([
  ['a later screen', true, true, []],
  ['the first screen of a linked bundle', false, true, [{ action: 'navigateToHomeSearch' }]],
  ['the first screen otherwise', false, false, [{ action: 'navigateBack' }]],
])('the back button on %s', (_what, canGoBack, fromDeeplink, events) => {
  sent.mockClear();
  const press = jest.spyOn(BackHandler, 'addEventListener');
  BundleInfo.setFromDeeplink(fromDeeplink);
  // `isFocused` reads this variable at each press, so the test can cover the screen without
  // rendering again.
  let isFocused = true;
  const navigation = { canGoBack: () => canGoBack, goBack: jest.fn(), isFocused: () => isFocused };
  const Screen = withBackHandler(() => <Text>here</Text>);
  render(<Screen navigation={navigation} />);

  const hear = press.mock.calls[0]?.[1] as () => boolean;
  expect(hear()).toBe(true);
  expect(navigation.goBack).toHaveBeenCalledTimes(canGoBack ? 1 : 0);
  expect(sent.mock.calls.flat()).toEqual(events);
  isFocused = false;
  // `false` leaves the press to the next listener, and nothing more may have happened.
  expect(hear()).toBe(false);
  expect(navigation.goBack).toHaveBeenCalledTimes(canGoBack ? 1 : 0);
  press.mockRestore();
});
