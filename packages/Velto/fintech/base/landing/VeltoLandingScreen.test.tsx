/*
 * Mounts the landing page inside its shell, on a store with the suite's reducers and epics, and
 * fakes the network's answers. Each test sets its answers before open(), because requests go out
 * as the page starts, and then uses settle() to let the answers reach the screen. Checks are made
 * on what is drawn and on the requests recorded.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { answerRequests, renderWith, settle } from 'test-kit';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import { setUserData, unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { veltoRootEpic } from '../epics';
import { veltoRootReducers } from '../slices';
import { askAtStart } from '../shell/askAtStart';
import { SuiteShell } from '../shell/SuiteShell';
import { VeltoLandingScreen } from './VeltoLandingScreen';

// Installed before the page mounts, so that the timers it starts run on the fake clock.
beforeEach(() => jest.useFakeTimers());

/**
 * Gives back the store, so that a test can dispatch to the page once the first answers are in.
 */
const open = async () => {
  const store = createBundleStore({ slices: veltoRootReducers, epics: veltoRootEpic });
  // The start's own requests are made before the page mounts and adds its own.
  askAtStart(store.dispatch, true);
  renderWith(store, (props: Parameters<typeof VeltoLandingScreen>[0]) => (
    <SuiteShell>
      <VeltoLandingScreen {...props} />
    </SuiteShell>
  ));
  await settle();
  return store;
};

test('each part fails alone and is tried again alone', async () => {
  // Read anew at each request, so clearing the set later mends the server without setting new
  // answers.
  const broken = new Set(['testimonials', 'stats']);
  const sent = answerRequests(({ url }) => {
    // The last piece of the path names the part: a url ending in '/stats' gives 'stats', which is
    // in the set and gets a 500.
    const part = url.split('/').at(-1) ?? '';
    if (broken.has(part)) return { status: 500 };
    const services = [{ id: 4, displayName: 'Movers', serviceUrl: 'https://x.example' }];
    const data = {
      services: { tenantServices: services },
      testimonials: [{ id: 1, text: 'Not a leaf was lost' }],
    };
    // Parts without an entry here get an empty list with a good status, so they show no notice and
    // the count below stays at two.
    return { body: { data: data[part as keyof typeof data] ?? [] } };
  });
  await open();
  expect(screen.getByText('Movers')).toBeTruthy();
  expect(screen.getAllByText('Try again')).toHaveLength(2);

  broken.clear();
  // Emptied in place, as later requests are added to this same array. The length checked at the
  // end then counts the retry alone.
  sent.length = 0;
  fireEvent.press(within(screen.getByTestId('landing-testimonials')).getByText('Try again'));
  await settle();
  expect(screen.getByText('Not a leaf was lost')).toBeTruthy();
  // The notice that remains belongs to the stats: pressing the other one asked for the
  // testimonials only.
  expect(screen.getAllByText('Try again')).toHaveLength(1);
  expect(sent).toHaveLength(1);
});

test('the start asks for what is needed first before what the page shows', async () => {
  const sent = answerRequests(() => ({ body: { data: [] } }));
  await open();
  const shown = ['services-offered', 'spotlights', 'services'];
  // Keeps the last piece of the path and drops the query: 'a/b/services?c=1' becomes 'services'.
  const asked = sent.map(({ url }) => url.replace(/.*\/|\?.*/g, ''));
  // Other requests may come in between, and later repeats don't matter; only the order in which
  // these three first appear is held fast.
  expect(asked.filter((name) => shown.includes(name)).slice(0, 3)).toEqual(shown);
});

test('a keyboard finds the spotlights beyond the window’s edge', async () => {
  // Nine cards with priorities 0 to 8, enough that the last, 'Service 8', isn't drawn at first.
  const spotlights = Array.from({ length: 9 }, (_, priority) => ({
    priority,
    masterOrder: { id: priority, displayName: `Service ${priority}`, orderType: `ORDER_${priority}` },
  }));
  answerRequests(({ url }) => ({ body: { data: url.endsWith('/spotlights') ? spotlights : [] } }));
  await open();
  expect(screen.queryByText('Service 8')).toBeNull();
  // Events don’t rise to a section by themselves here.
  fireEvent(screen.getByText('In the Spotlight'), 'focus');
  expect(screen.getByText('Service 8')).toBeTruthy();
});

test('when everything fails, one notice says so and asks for all of it again', async () => {
  // The answers read this variable at each request, so setting it to 200 is enough to bring the
  // server back.
  let status = 500;
  // The questions come as an object, the other parts as lists.
  answerRequests(({ url }) => ({ status, body: { data: url.endsWith('/faq') ? {} : [] } }));
  await open();
  // One notice and not one for each part: when all has failed, the sections that would bring their
  // own are left out.
  expect(screen.getAllByText('Try again')).toHaveLength(1);
  expect(screen.getByTestId('emiCalculator')).toBeTruthy();
  status = 200;
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(screen.queryByText('This page didn’t load')).toBeNull();
});

test('after a sign-out the services are asked for anew, and the stories stay', async () => {
  const story = { title: 'Rent by card', fullScreenUrl: 'a', contentUrl: 'b', foldedImageUrl: 'c' };
  const sent = answerRequests(({ url }) => ({ body: { data: url.includes('STORY') ? [story] : [] } }));
  const { dispatch } = await open();
  dispatch(setUserData({ loginAuthToken: 't1' }));
  sent.length = 0;
  // The user is cleared before the reset, so the requests that follow the reset find no token from
  // the old login.
  act(() => [unsetUserData(), { type: RESET_REDUCER }].forEach((action) => dispatch(action)));
  await settle();
  const asked = sent.find(({ url }) => url.endsWith('/services'));
  // Without a login the header is still sent, and holds the text 'null'.
  expect(asked?.headers).toMatchObject({ 'tavreno-auth-token': 'null' });
  expect(screen.getByLabelText('Rent by card')).toBeTruthy();
});

test('a service without campaigns of its own has those for everybody', async () => {
  const offer = { title: 'For all', redirectionUrl: 'https://x.example', contentUrl: 'b' };
  const hook = {
    campaignType: 'HOOKS',
    componentType: 'SINGLE',
    content: [{ ...offer, title: 'Banner for all' }],
  };
  // Content is found only under DEFAULT, both in the hooks and in the stories, so what appears on
  // screen must have come by way of the fallback.
  const sent = answerRequests(({ url }) => {
    if (url.includes('/v2/campaign')) return { body: { data: { HOME_PAGE: { DEFAULT: [hook] } } } };
    const story = { ...offer, fullScreenUrl: 'a', foldedImageUrl: 'c' };
    return { body: { data: url.includes('STORY') && url.includes('DEFAULT') ? [story] : [] } };
  });
  await open();
  expect(screen.getByLabelText('Banner for all')).toBeTruthy();
  expect(screen.getByLabelText('For all')).toBeTruthy();
  // One request for the service itself, which got an empty list, and one for DEFAULT.
  expect(sent.filter(({ url }) => url.includes('STORY'))).toHaveLength(2);
});

test('a calculator opens in its own bundle', async () => {
  answerRequests(() => ({ body: { data: [] } }));
  await open();
  fireEvent.press(screen.getByTestId('emiCalculator'));
  // The press goes out over the native bridge and not through this stack's navigation.
  expect(NewBridgeModule.sendNavigationEvent).toHaveBeenCalledWith({
    action: 'navigateToCalculator',
    params: { calculatorType: 'emiCalculator' },
  });
});
