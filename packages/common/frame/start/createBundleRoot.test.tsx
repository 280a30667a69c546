/*
 * Runs whole bundle roots with real stores over a mocked host, from waiting for the stored state
 * to closing. The first tests cover opening, unreadable storage and two bundles on top of each
 * other. The later ones write a login to storage as the host would, then give the root an occasion
 * to notice it. `Draft` shows whether the page was kept or built anew: it remembers the user it
 * first saw and the order it was opened with.
 */
import { useEffect, useState, type ComponentType } from 'react';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, BackHandler, NativeModules, Text } from 'react-native';
import { useStore } from 'react-redux';
import { Storage } from '../../platform/storage';
import { createTracker } from '../analytics/createTracker';
import { getNavigationRef, type ModuleKey } from '../navigation/navigationRefs';
import { createAbTesting } from '../state/abTesting';
import type { CommonState } from '../state/common/commonSlice';
import { createBundleStore } from '../state/createBundleStore';
import { storageKeyOf } from '../state/persistence';
import { setSelectedCityData } from '../state/common/commonActions';
import { storeUserRecord, unsetUserData } from '../state/common/userActions';
import { withBackHandler } from './BackHandlerWrapper';
import { BundleInfo } from './BundleInfo';
import { createBundleRoot } from './createBundleRoot';
import { createCrashReporting } from './createCrashReporting';

const host = NativeModules.NewBridgeModule as Record<string, jest.Mock>;
const Stack = createStackNavigator();

/**
 * Each call makes a store, a tracker and a root of its own, so two bundles in one test share only
 * what is global, such as `BundleInfo` and the storage.
 */
const bundle = (module: ModuleKey) => {
  const store = createBundleStore({
    slices: { abTesting: { reducer: createAbTesting({ base: '' }), onSignOut: 'keep' } },
    epics: [],
  });
  const tracker = createTracker(module);
  const Home = withBackHandler(() => <Text>{module} home</Text>);
  const Navigator = ({ isDeeplink = false }: { isDeeplink?: boolean }) => {
    // `BundleInfo` notes these on the root that is on top at that moment.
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
/**
 * The reversed copy keeps the round steady when a listener removes itself during a press; `some`
 * stops at the first `true`.
 */
const pressBack = () => listeners.toReversed().some((listener) => listener({} as never));

// The stored state outlives a store, so a login left by one test would show up in the next.
beforeEach(async () => {
  await Storage.removeAll();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => listeners.splice(listeners.indexOf(listener), 1) };
  });
});

test('a bundle opens once its state is there, and sends what it tracked until then', async () => {
  const { store, tracker, Root } = bundle('NEWS');
  // Tracked before anything is rendered, when there is no screen yet. It has to arrive once, under
  // the name of the first screen.
  tracker.trackEvent('news', 'open');
  render(<Root />);
  expect(screen.getByText('NEWS waits')).toBeTruthy();
  expect(await screen.findByText('NEWS home')).toBeTruthy();
  expect(host.logAnalyticsEvent?.mock.calls).toEqual([['NEWSHome', 'open', 'news', {}]]);
  expect(store.getState().abTesting.base).toBe('https://n');
  screen.unmount();
  // Closing must leave neither a navigation reference nor a back listener behind.
  expect(getNavigationRef().current).toBeNull();
  expect(listeners).toEqual([]);
});

test.each(['Try again', 'Start afresh'])('an unreadable storage offers a way on: %s', async (choice) => {
  const { Root } = bundle('NEWS');
  const read = jest.spyOn(Storage, 'getItem').mockRejectedValue(new Error('disk'));
  render(<Root />);
  const button = await screen.findByText(choice);
  // Only trying again gets a storage that works. Starting afresh must open the page while reads
  // still fail.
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
  // Pressed while the upper bundle is still waiting for its state, so its root must answer before
  // any screen can. It leaves with `navigateBack`, although a link opened the bundle beneath.
  pressBack();
  await above.findByText('CALCULATOR home');
  expect(host.logAnalyticsEvent?.mock.calls.at(-1)).toEqual(['CALCULATORHome', 'open', 'emi', {}]);
  pressBack();
  expect(host.sendNavigationEvent?.mock.calls).toEqual([
    [{ action: 'navigateBack' }],
    [{ action: 'navigateBack' }],
  ]);

  // With the upper root gone, the lower one's name, link flag and navigation reference hold again.
  above.unmount();
  expect(BundleInfo.getBundleName()).toBe('NEWS');
  act(() => void pressBack());
  expect(host.sendNavigationEvent).toHaveBeenLastCalledWith({ action: 'navigateToHomeSearch' });
  expect(getNavigationRef().current?.getCurrentRoute()?.name).toBe('NEWSHome');
});

/** What the host writes when somebody logs in or out on its own screens. */
const hostLogsIn = (name: string | undefined, token = name): Promise<void> =>
  Storage.setItem(
    storageKeyOf('common'),
    JSON.stringify({
      user: JSON.stringify({
        data: name ? { login_auth_token: token, name, uuid: name } : {},
        isLoggedIn: Boolean(name),
      }),
    }),
  );

/** A page that keeps what it shows to itself. */
const Draft = ({ order }: { order: string }) => {
  const { getState } = useStore<{ common: CommonState }>();
  // The initial value is taken once per mount. If the user changes and the page stays, the old
  // name stays too; a new name proves that the page was built anew.
  const [writer] = useState(() => getState().common.user.data.name ?? 'nobody');
  return <Text>{`draft of ${writer}, order ${order}`}</Text>;
};

const DraftNavigator = ({ order = 'none' }: { order?: string }) => (
  <Stack.Navigator>
    <Stack.Screen name="Draft">{() => <Draft order={order} />}</Stack.Screen>
  </Stack.Navigator>
);

interface DraftOptions {
  writer?: string | undefined;
  isBusy?(): boolean;
  reopensAfterLogin?: boolean;
}

/**
 * The default writer applies only when no argument is given. Options without a `writer` open the
 * draft for a guest.
 */
const openDraft = async ({ writer, ...options }: DraftOptions = { writer: 'asha' }) => {
  await hostLogsIn(writer);
  const { store } = bundle('NEWS');
  const appeared: ((state: string) => void)[] = [];
  // Keeps the listeners, so that `appear` can tell them that the app is active again.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    appeared.push(listener as (state: string) => void);
    return { remove: () => {} } as never;
  });
  const Root = createBundleRoot<{ order?: string }, object>({
    module: 'NEWS',
    store,
    tracker: createTracker('NEWS'),
    crashReporting: createCrashReporting({ distribution: '1', isTracking: () => true }),
    fetchRemoteConfigData: async () => {},
    ...options,
    // The next user gets no props of the last one, so the order falls back to `none`.
    propsForNext: () => ({}),
    placeholder: null,
    Navigator: DraftNavigator,
  });
  const page = render(<Root order="7" />);
  const draft = await page.findByText(`draft of ${writer ?? 'nobody'}, order 7`);
  // The asynchronous `act` lets the reading of storage, and what follows from it, settle before
  // the test goes on.
  const appear = () => act(async () => appeared.forEach((tell) => tell('active')));
  const touch = () => act(async () => void fireEvent(draft, 'touchStart'));
  return { Root, store, page, appear, touch };
};

type Draft = Awaited<ReturnType<typeof openDraft>>;

/**
 * Opens another root above the page and closes it again, which gives the page beneath its turn on
 * top once more.
 */
const cover = async (Above: ComponentType) => {
  const above = render(<Above />);
  await above.findByText(/home|draft/);
  await act(async () => above.unmount());
};

// Each row names an occasion, who is logged in by then, and how to bring it about. `undefined`
// stands for a logout, after which the page must belong to nobody.
test.each([
  ['the app comes back to the front', 'ravi', ({ appear }: Draft) => appear()],
  ['the page is touched', undefined, ({ touch }: Draft) => touch()],
  ['another bundle has lain over it', 'ravi', () => cover(bundle('CALCULATOR').Root)],
  ['its own bundle has lain over it', 'ravi', ({ Root }: Draft) => cover(Root)],
])('a page of somebody who was logged out elsewhere is gone once %s', async (_when, next, notice) => {
  const app = await openDraft();
  await hostLogsIn(next);
  await notice(app);
  await app.page.findByText(`draft of ${next ?? 'nobody'}, order none`);
  expect(app.store.getState().common.user.isLoggedIn).toBe(Boolean(next));
});

// Coming to the front changes nothing while `isBusy` answers `true`. The end of the payment isn't
// announced either: the next touch brings the change.
test('a payment that is under way ends before the next user opens the bundle', async () => {
  let isPaying = true;
  const { page, appear, touch } = await openDraft({ writer: 'asha', isBusy: () => isPaying });
  await hostLogsIn('ravi');
  await appear();
  expect(page.getByText('draft of asha, order 7')).toBeOnTheScreen();
  isPaying = false;
  await touch();
  await page.findByText('draft of ravi, order none');
});

// The order stays 7 in every row, since a guest's page passes to the one who logs in. Only the
// remembered writer tells whether the root opened anew.
test.each([
  ['by default the page stays', false, 'nobody', ({ touch }: Draft) => touch()],
  ['the root can open anew', true, 'asha', ({ appear }: Draft) => appear()],
  ['also beneath a root of its own', true, 'asha', ({ Root }: Draft) => cover(Root)],
])('a guest who logs in elsewhere is known here: %s', async (_how, reopensAfterLogin, writer, notice) => {
  const app = await openDraft({ reopensAfterLogin });
  act(() => void app.store.dispatch(setSelectedCityData({ uuid: 'pune' })));
  // Saved first, so that the host's record is written after it. That record holds only a user, so
  // a city found later must come from the running state.
  await app.store.save();
  await hostLogsIn('asha');
  await notice(app);
  await app.page.findByText(`draft of ${writer}, order 7`);
  expect(app.store.getState().common.user).toMatchObject({ isLoggedIn: true, data: { name: 'asha' } });
  if (!reopensAfterLogin) expect(app.store.getState().common.city).toEqual({ uuid: 'pune' });

  // From now on the pages are theirs.
  await hostLogsIn('ravi');
  await app.appear();
  await app.page.findByText('draft of ravi, order none');
});

// The token differs but the `uuid` is the same, so this counts as the same person: the new token
// is taken over, while page and city stay.
test.each([false, true])(
  'who has logged in again elsewhere finds the page as it was',
  async (reopensAfterLogin) => {
    const { store, page, appear } = await openDraft({ writer: 'asha', reopensAfterLogin });
    act(() => void store.dispatch(setSelectedCityData({ uuid: 'pune' })));
    await hostLogsIn('asha', 'renewed');
    await appear();
    expect(page.getByText('draft of asha, order 7')).toBeOnTheScreen();
    expect(store.getState().common).toMatchObject({
      user: { isLoggedIn: true, data: { login_auth_token: 'renewed' } },
      city: { uuid: 'pune' },
    });
  },
);

test('who logs in or out in the bundle itself stays where they are', async () => {
  const { store, page, appear } = await openDraft();
  // Both changes come from the bundle's own store, so coming back to the front afterwards must not
  // be taken for a change of user elsewhere.
  for (const action of [storeUserRecord({ login_auth_token: 'asha-renewed' }), unsetUserData()]) {
    act(() => void store.dispatch(action));
    await appear();
    expect(page.getByText('draft of asha, order 7')).toBeOnTheScreen();
  }
});
