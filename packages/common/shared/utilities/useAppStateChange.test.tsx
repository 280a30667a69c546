/*
 * Drives useAppStateChange through a mocked AppState. The mock keeps each listener in a shared
 * set, and the remove function that it returns takes the listener out again, so the size of the
 * set tells how many subscriptions are alive. The become helper passes states to every listener,
 * one state after the other.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { useAppStateChange } from './useAppStateChange';

const listeners = new Set<(state: AppStateStatus) => void>();

beforeEach(() => {
  listeners.clear();
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.add(listener as (state: AppStateStatus) => void);
    return { remove: () => listeners.delete(listener as (state: AppStateStatus) => void) } as never;
  });
});

const become = (...states: AppStateStatus[]): void =>
  act(() => states.forEach((state) => listeners.forEach((listener) => listener(state))));

test('a screen hears how the app leaves and comes back, with handlers of its newest values', () => {
  const heard: string[] = [];
  const makeHandlers = jest.fn(({ step }: { step: number }) => ({
    onActive: () => heard.push(`${step} active`),
    onBackground: () => heard.push(`${step} background`),
    onStateChange: (from: string, to: string) => heard.push(`${from} > ${to}`),
  }));
  const { rerender, unmount } = renderHook(
    ({ step }: { step: number }) => useAppStateChange(makeHandlers, { step }),
    { initialProps: { step: 1 } },
  );
  // The first "active" equals the state that the hook starts from, so nothing is heard of it.
  become('active', 'inactive', 'background');
  // The object is new but its step is equal, so the handlers are kept and not made again.
  rerender({ step: 1 });
  expect(makeHandlers).toHaveBeenCalledTimes(1);
  rerender({ step: 2 });
  // The hook remembers "background" across the new subscription, so the handlers of step 2 hear
  // this as a return.
  become('active');

  // The handler for the state itself comes before onStateChange. The step to "inactive" has one
  // line only, since no onInactive was given.
  expect(heard).toEqual([
    'active > inactive',
    '1 background',
    'inactive > background',
    '2 active',
    'background > active',
  ]);
  // The listener of step 1 was removed when step 2 brought its own.
  expect(listeners.size).toBe(1);
  unmount();
  expect(listeners.size).toBe(0);
});

test('values may be made anew at each render', () => {
  // Each render makes a new list, which counts as a change and leads to a new subscription; the
  // old one must go for the size to stay 1.
  const { rerender } = renderHook(() => useAppStateChange(() => ({}), { list: [] }));
  rerender({});
  expect(listeners.size).toBe(1);
});
