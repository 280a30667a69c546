/*
 * Drives a real stack and pager together through opening, covering, closing, the back button and
 * the swipe. The test pages write what happens to them into `heard` and hand their `navigation`
 * out, so a test can act as a page would. Time is faked, and `settle` carries the slides to their
 * end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Platform, Text } from 'react-native';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { pressBack } from '../../platform/backButton.web';
import { CheckoutModalPager } from './CheckoutModalPager';
import { createModalStack, goBackFromStack, type PageNavigation, type PageProps } from './createModalStack';
import { useModalNavigationFocus, usePageBack } from './PageFocus';

jest.mock('../../platform/backButton', () => jest.requireActual('../../platform/backButton.web'));

let navigation: PageNavigation;
let heard: string[];

const First = ({ navigation: own, routes }: PageProps) => {
  const [presses, setPresses] = useState(0);
  useEffect(() => {
    // A stack that is opened again gives its first page a new `navigation`, and this variable then
    // follows it.
    navigation = own;
  }, [own]);
  useModalNavigationFocus(() => {
    heard.push('first on top');
    return () => void heard.push('first covered');
  });
  return (
    <Text onPress={() => setPresses(presses + 1)}>{`first ${String(routes.params?.of)} ${presses}`}</Text>
  );
};
const Second = ({ routes }: PageProps) => <Text>{`second ${String(routes.params?.of)}`}</Text>;
/**
 * Its way out only records the request and never calls `goBack`, so the page stays in the stack.
 */
const Stubborn = () => {
  usePageBack(() => heard.push('asked to go'));
  return <Text>stubborn</Text>;
};

/**
 * Longer than the 260 ms slide and the 600 ms after which a pulled page returns.
 */
const settle = () => act(() => jest.advanceTimersByTime(1500));

const open = () => {
  // Emptied before the page opens, because opening already records "first on top".
  heard = [];
  const stack = createModalStack();
  render(
    <CheckoutModalPager
      pages={[
        { name: 'FIRST', component: First },
        { name: 'SECOND', component: Second },
        { name: 'STUBBORN', component: Stubborn },
      ]}
      stack={stack}
    />,
  );
  act(() => stack.openModalNavigator(undefined, { of: 'rent' }));
  settle();
  return stack;
};

beforeEach(() => jest.useFakeTimers());

test('pages open over each other and come back as they were, until the last one closes the stack', () => {
  open();
  fireEvent.press(screen.getByText('first rent 0'));
  act(() => navigation.navigate('SECOND', { of: 'banks' }));
  settle();
  expect(screen.getByText('second banks')).toBeTruthy();
  // The first page is still mounted, but its layer is `aria-hidden` while covered, so the query
  // passes it over.
  expect(screen.queryByText('first rent 1')).toBeNull();
  act(() => navigation.navigate('SECOND', { of: 'wallets' }));
  expect(screen.getByText('second wallets')).toBeTruthy();
  // Navigating to the page already on top replaced its parameters, so there are two routes and not
  // three.
  expect(navigation.getState().routes).toHaveLength(2);

  act(() => void pressBack());
  settle();
  expect(screen.getByText('first rent 1')).toBeTruthy();
  expect(heard).toEqual(['first on top', 'first covered', 'first on top']);
  act(() => void pressBack());
  settle();
  expect(screen.queryByText(/first/)).toBeNull();
  expect(heard.at(-1)).toBe('first covered');
});

test('closing takes every page, and a late call of a closed stack leaves the next one alone', () => {
  const stack = open();
  act(() => navigation.navigate('SECOND'));
  // Kept now, because the reopened first page overwrites `navigation`.
  const closed = navigation;
  act(() => goBackFromStack(closed));
  act(() => stack.openModalNavigator());
  settle();
  act(() => {
    closed.goBack();
    closed.navigate('SECOND');
    closed.close();
  });
  settle();
  // Opened without parameters, the page reads "first undefined 0", hence the loose pattern.
  expect(screen.getByText(/first/)).toBeTruthy();
  expect(navigation.getState().routes).toHaveLength(1);
});

test('back button and swipe take the page’s own way out, and a page that stays is shown again', () => {
  // Set before the pages are drawn, since `PageLayer` enables the pull only where `isIos()` holds.
  jest.replaceProperty(Platform, 'OS', 'ios');
  open();
  act(() => navigation.navigate('STUBBORN'));
  settle();
  act(() => void pressBack());
  // `splice(0)` also empties the list, so the swipes below start from nothing.
  expect(heard.splice(0)).toContain('asked to go');

  const swipe = (distance: number) => {
    const finger = createGestureController('pageEdge');
    act(() => {
      finger.begin();
      finger.activate({ translationX: 0 });
      finger.update({ translationX: distance });
      finger.end({ translationX: distance });
    });
    // Enough for the 260 ms slide, too short for the 600 ms return.
    act(() => jest.advanceTimersByTime(300));
  };
  // A pull counts only beyond a third of the width: 20 falls short, 300 passes.
  swipe(20);
  expect(heard).toEqual([]);
  swipe(300);
  expect(heard).toEqual(['asked to go']);
  settle();
  // The first `settle` fires the return timer, but its state change is applied as that `act` ends.
  // The slide back starts then and needs the second.
  settle();
  const { jestAnimatedStyle } = screen.getByTestId('STUBBORN').props as {
    jestAnimatedStyle: { value: { transform: unknown } };
  };
  expect(jestAnimatedStyle.value.transform).toEqual([{ translateX: 0 }, { translateY: 0 }]);
});
