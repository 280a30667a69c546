/*
 * Puts `BundleTabs` into a real stack beside a listing page and moves through both with the
 * functions of `createResets`. It is one long walk: each step starts from the routes that the step
 * before left, so their order matters. The counter in the first tab shows whether that tab kept
 * its state.
 */
import { useState } from 'react';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { createResets } from '../../frame/navigation/createResets';
import { setNavigationRef } from '../../frame/navigation/navigationRefs';
import { BundleTabs, type TabRow } from './BundleTabs';

type Routes = {
  home: { screen?: 'listings' | 'leads'; params?: { service: string } } | undefined;
  listing: { id: string };
};

beforeEach(() => jest.useFakeTimers());

const Listings = () => {
  // Local state, which would start from 0 again if the tab were mounted anew.
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`filters ${count}`}</Text>;
};
const Leads = ({ route }: { route: { params?: { service: string } } }) => (
  <Text>{`leads ${route.params?.service}`}</Text>
);
const rows: TabRow[] = [
  { route: 'listings', getComponent: () => Listings },
  { route: 'leads', getComponent: () => Leads },
];
const Home = () => <BundleTabs renderBar={() => null} rows={rows} />;
const Listing = ({ route }: StackScreenProps<Routes, 'listing'>) => <Text>{`home ${route.params.id}`}</Text>;

test('a link opens a page over the tabs, which stay as they were, or one of them', () => {
  const navigation = createNavigationContainerRef<Routes>();
  const Stack = createStackNavigator<Routes>();
  render(
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 360, height: 640 },
        insets: { top: 0, right: 0, bottom: 0, left: 0 },
      }}
    >
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen component={Home} name="home" />
          <Stack.Screen component={Listing} name="listing" />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  // Under the same name as the `module` given to `createResets`, and after the drawing, when the
  // ref has its navigator.
  setNavigationRef('SELLER', navigation as never);
  const drop = jest.fn();
  const { openOverFront, openFront, openFrontWith } = createResets<Routes, 'home'>({
    module: 'SELLER',
    front: 'home',
    overlays: { drop },
  });
  // `getCurrentRoute` gives the innermost open route, so with the tabs in front this is a tab's
  // name and not 'home'.
  const openTab = () => navigation.getCurrentRoute()?.name;

  fireEvent.press(screen.getByText('filters 0'));
  act(() => openFrontWith({ screen: 'leads', params: { service: 'rent' } }));
  expect(screen.getByText('leads rent')).toBeOnTheScreen();
  act(() => openOverFront('listing', { id: '7' }));
  expect(screen.getByText('home 7')).toBeOnTheScreen();
  // One call for `openFrontWith` and one for `openOverFront`.
  expect(drop).toHaveBeenCalledTimes(2);
  // Takes the listing off the stack; the tabs under it still have 'leads' open.
  act(() => navigation.goBack());
  expect(openTab()).toBe('leads');

  // Now the tabs themselves handle going back, which leads to the first row.
  act(() => navigation.goBack());
  expect(openTab()).toBe('listings');
  // The 1 comes from the press at the start: the tab was hidden meanwhile, not unmounted.
  expect(screen.getByText('filters 1')).toBeOnTheScreen();
  act(() => openFront());
  expect(openTab()).toBe('listings');
  act(() => openFrontWith({ screen: 'leads', params: { service: 'rent' } }));
  expect(openTab()).toBe('leads');
});
