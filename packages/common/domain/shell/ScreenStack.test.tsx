/*
 * Draws `ScreenStack` in a real navigation container and follows its screens through opening,
 * leaving and failing. The first test records the parameters at each drawing of a page, to see
 * that those of the host are used once. The second makes a page throw, then lets it recover
 * through the button of the failure notice.
 */
import { createRef, useState } from 'react';
import { NavigationContainer, type NavigationContainerRef } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NativeModules, Text } from 'react-native';
import type { ScreenRows } from '../../frame/navigation/ScreenRows';
import { ScreenStack } from './ScreenStack';

type Routes = { home: undefined; broken: { offer: string } };

const reports = (NativeModules.ErrorReporter as Record<string, jest.Mock>).captureException;
/**
 * Shared by the whole module: `Broken` throws while this is true, and the second test leaves it
 * false.
 */
let isBroken = true;
const Broken = ({ route }: { route: { params: Routes['broken'] } }) => {
  if (isBroken) throw new Error('no offers');
  return <Text>{route.params.offer}</Text>;
};
const Home = () => {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`pressed ${count}`}</Text>;
};

test('what the host passes on reaches only the page that it opens', () => {
  // One entry for each drawing, so the list also tells how often the page was drawn.
  const drawn: (string | undefined)[] = [];
  const Offer = ({ route }: { route: { params?: { offer?: string } } }) => {
    drawn.push(route.params?.offer);
    return null;
  };
  const rows: ScreenRows<{ home: undefined; offer: { offer?: string } | undefined }> = {
    home: { getComponent: () => Home },
    offer: { getComponent: () => Offer },
  };
  const navigation = createRef<NavigationContainerRef<{ home: undefined; offer: undefined }>>();
  render(
    <NavigationContainer ref={navigation}>
      <ScreenStack initialParams={{ offer: 'Diwali' }} initialRoute="offer" rows={rows} />
    </NavigationContainer>,
  );
  // A single entry: dropping the first parameters on focus doesn't draw the page again.
  expect(drawn).toEqual(['Diwali']);
  act(() => navigation.current?.navigate('home'));
  act(() => navigation.current?.navigate('offer'));
  expect(drawn.at(-1)).toBeUndefined();
  // A route made by a reset would take on the initial parameters too, if the stack still held
  // them.
  act(() => navigation.current?.resetRoot({ routes: [{ name: 'offer' }] }));
  expect(navigation.current?.getCurrentRoute()?.params).toBeUndefined();
});

test('a screen loads when it is opened, and one that breaks is reported, tried again, and leaves the others', async () => {
  // React logs errors that a boundary catches, which would fill the test's output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const getBroken = jest.fn(() => Broken);
  const rows: ScreenRows<Routes> = {
    home: { getComponent: () => Home },
    broken: { getComponent: getBroken, options: { animation: 'none' } },
  };
  const navigation = createRef<NavigationContainerRef<Routes>>();
  render(
    <NavigationContainer ref={navigation}>
      <ScreenStack initialRoute="home" rows={rows} />
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText('pressed 0'));
  // Home is already drawn and pressed, yet the other row's component hasn't been asked for.
  expect(getBroken).not.toHaveBeenCalled();

  act(() => navigation.current?.navigate('broken', { offer: 'Diwali' }));
  expect(screen.getByText('Something went wrong')).toBeTruthy();
  // Compares the whole list of calls, so a second report would fail the test as well.
  expect(reports?.mock.calls).toEqual([
    ['broken: Error: no offers', 'error', expect.anything(), expect.anything(), true],
  ]);

  // Has to change before the press, since trying again draws `Broken` at once.
  isBroken = false;
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByText('Diwali')).toBeTruthy();
  act(() => navigation.current?.goBack());
  // Home kept its count under the page that failed.
  expect(screen.getByText('pressed 1')).toBeTruthy();
});
