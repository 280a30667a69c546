/*
 * Runs the spacer against a faked keyboard: `listen` sets the system and catches the listeners,
 * and the tests then fire them by event name.
 */
import { act, render } from '@testing-library/react-native';
import { Keyboard, Platform } from 'react-native';
import { IosKeyboardSpacer } from './IosKeyboardSpacer';

/**
 * Call it before rendering, because the component subscribes when it mounts.
 */
const listen = (os: 'ios' | 'android') => {
  jest.replaceProperty(Platform, 'OS', os);
  const listeners: Record<string, (event: object) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener as (event: object) => void;
    // Removing deletes the entry, so an empty record after unmounting proves that both listeners
    // were released.
    return { remove: () => delete listeners[name] } as never;
  });
  return listeners;
};
// Puts back the real system name and `addListener` for the next test.
afterEach(() => jest.restoreAllMocks());

test('is as high as the keyboard on iOS', () => {
  const listeners = listen('ios');
  const { unmount, toJSON } = render(<IosKeyboardSpacer />);
  act(() => listeners.keyboardWillShow?.({ endCoordinates: { height: 291 } }));
  expect(toJSON()).toHaveProperty('props.style.height', 291);
  act(() => listeners.keyboardWillHide?.({}));
  expect(toJSON()).toHaveProperty('props.style.height', 0);
  unmount();
  expect(listeners).toEqual({});
});

test('is absent on Android', () => {
  listen('android');
  expect(render(<IosKeyboardSpacer />).toJSON()).toBeNull();
});
