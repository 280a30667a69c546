import { useEffect } from 'react';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, NativeModules, Text } from 'react-native';
import { Storage } from '../../platform/storage';
import { createTracker } from '../analytics/createTracker';
import { getNavigationRef, type ModuleKey } from '../navigation/navigationRefs';
import { createAbTesting } from '../state/abTesting';
import { createBundleStore } from '../state/createBundleStore';
import { withBackHandler } from './BackHandlerWrapper';
import { BundleInfo } from './BundleInfo';
import { createBundleRoot } from './createBundleRoot';
import { createCrashReporting } from './createCrashReporting';

const host = NativeModules.NewBridgeModule as Record<string, jest.Mock>;
const Stack = createStackNavigator();

const bundle = (module: ModuleKey) => {
  const store = createBundleStore({
    slices: { abTesting: { reducer: createAbTesting({ base: '' }), onSignOut: 'keep' } },
    epics: [],
  });
  const tracker = createTracker(getNavigationRef);
  const Home = withBackHandler(() => <Text>{module} home</Text>);
  const Navigator = ({ isDeeplink = false }: { isDeeplink?: boolean }) => {
    useEffect(() => {
      BundleInfo.setBundleName(module);
      BundleInfo.setFromDeeplink(isDeeplink);
    }, [isDeeplink]);
    return (
      <Stack.Navigator>
        <Stack.Screen component={Home} name={`${module}Home`} />
      </Stack.Navigator>
    );
  };
  const Root = createBundleRoot({
    module,
    store,
    tracker,
    crashReporting: createCrashReporting({ distribution: '1', isTracking: () => true }),
    fetchRemoteConfigData: async ({ saveConfigValues }) => saveConfigValues({ base: 'https://n' }),
    placeholder: <Text>{module} waits</Text>,
    Navigator,
  });
  return { store, tracker, Root };
};

/** The phone asks the newest listener first, until one takes the press. */
const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
const pressBack = () => listeners.toReversed().some((listener) => listener({} as never));

beforeEach(async () => {
  await Storage.removeAll();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => listeners.splice(listeners.indexOf(listener), 1) };
  });
});

test('a bundle opens once its state is there, and sends what it tracked until then', async () => {
  const { store, tracker, Root } = bundle('NEWS');
  tracker.trackEvent('news', 'open');
  render(<Root />);
  expect(screen.getByText('NEWS waits')).toBeTruthy();
  expect(await screen.findByText('NEWS home')).toBeTruthy();
  expect(host.logAnalyticsEvent?.mock.calls).toEqual([['NEWSHome', 'open', 'news', {}]]);
  expect(store.getState().abTesting.base).toBe('https://n');
  screen.unmount();
  expect(getNavigationRef().current).toBeNull();
  expect(listeners).toEqual([]);
});

test.each(['Try again', 'Start afresh'])('an unreadable storage offers a way on: %s', async (choice) => {
  const { Root } = bundle('NEWS');
  const read = jest.spyOn(Storage, 'getItem').mockRejectedValue(new Error('disk'));
  render(<Root />);
  const button = await screen.findByText(choice);
  if (choice === 'Try again') read.mockRestore();
  fireEvent.press(button);
  expect(await screen.findByText('NEWS home')).toBeTruthy();
  read.mockRestore();
});

test('a bundle over another takes the back button at once, and leaves the other as it was', async () => {
  const [news, calculators] = [bundle('NEWS'), bundle('CALCULATOR')];
  const below = render(<news.Root isDeeplink />);
  await below.findByText('NEWS home');
  const above = render(<calculators.Root />);
  host.sendNavigationEvent?.mockClear();
  calculators.tracker.trackEvent('emi', 'open');
  pressBack();
  await above.findByText('CALCULATOR home');
  expect(host.logAnalyticsEvent?.mock.calls.at(-1)).toEqual(['CALCULATORHome', 'open', 'emi', {}]);
  pressBack();
  expect(host.sendNavigationEvent?.mock.calls).toEqual([
    [{ action: 'navigateBack' }],
    [{ action: 'navigateBack' }],
  ]);

  above.unmount();
  expect(BundleInfo.getBundleName()).toBe('NEWS');
  act(() => void pressBack());
  expect(host.sendNavigationEvent).toHaveBeenLastCalledWith({ action: 'navigateToHomeSearch' });
  expect(getNavigationRef().current?.getCurrentRoute()?.name).toBe('NEWSHome');
});
