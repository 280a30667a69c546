/*
 * Mounts a bare screen that uses the hook and records the order in which its callbacks run. Modal
 * events, going back and the clock are driven by hand.
 */
import { act } from '@testing-library/react-native';
import { renderWith } from 'test-kit';
import { setNavFromDeeplink } from './navFromDeeplink';
import { OwnerModalsHandler, SELLER_SUPPLY_MODALS } from './OwnerModalsHandler';
import { useOwnerScreenReady } from './useOwnerScreenReady';

const tellModal = (open: boolean): void =>
  act(() => OwnerModalsHandler.emit(SELLER_SUPPLY_MODALS.OWNER_MODAL_STATE, { open }));

const calls: string[] = [];
const hear = (name: string) => (): void => void calls.push(name);
/**
 * Made once, outside the component: the hook calls `onReady` again when it gets another function,
 * so a new one on each render would add calls.
 */
const ready = hear('ready');
const focus = () => {
  calls.push('focus');
  return hear('blur');
};
const Listings = () => {
  useOwnerScreenReady(focus, ready);
  return null;
};

// Empties the same array that `hear` pushes to.
beforeEach(() => calls.splice(0));

test('an owner’s screen may open its own once it is in sight and nothing lies over it', () => {
  setNavFromDeeplink(false);
  const { navigation } = renderWith(undefined, Listings, {});
  expect(calls).toEqual(['focus', 'ready']);
  tellModal(true);
  tellModal(false);
  expect(calls).toEqual(['focus', 'ready', 'ready']);
  act(() => navigation.goBack());
  expect(calls.at(-1)).toBe('blur');
});

test('one that a link has opened waits until it has come into its place', () => {
  setNavFromDeeplink(true);
  renderWith(undefined, Listings, {});
  expect(calls).toEqual(['focus']);
  // As long as the hook's own timer, which stands in when no transition tells its end.
  act(() => jest.advanceTimersByTime(1000));
  expect(calls).toEqual(['focus', 'ready']);
});
