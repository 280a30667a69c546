/*
 * Renders the seller shell on a real store and checks what lies over it: the rating question, the
 * loader and the notice of two lines. The native bridge is mocked: it answers with the rating
 * history a test chooses, and its analytics calls are read back as pairs of action and label. The
 * rating tests go through ask, which mounts the shell by start and then requests the question.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { renderWith, settle } from 'test-kit';
import { setNavigationRef, type NavigationHolder } from '@tavreno/common/frame/navigation/navigationRefs';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { createToastEpics } from '@tavreno/common/ui/toasts/createToastEpics';
import { showToastAdvance } from '@tavreno/common/ui/toasts/toastActions';
import { showLoader } from '../../shared/generalActions';
import { hideModal, showModal } from '../../shared/modalBox';
import { shouldShowRatingModal } from '../../shared/shouldShowRatingModal';
import { sellerSlices } from '../../slices';
import { SellerShell } from '../SellerShell';

const request = jest.fn();
// Stands in for the native module by which the dialog asks for a store rating when it isn’t on
// Android.
NativeModules.InAppRatings = { request };
const bridge = NewBridgeModule as unknown as Record<string, jest.Mock>;
const DAY = 86_400_000;
const LABEL = { trigger_condition: 'trigger 5' };

/**
 * The navigator reads this at each call, so a test can change the screen after the shell is
 * mounted.
 */
let route = 'homeTab';

const start = async () => {
  const store = createBundleStore({ slices: sellerSlices, epics: [createToastEpics({ drawsToasts: true })] });
  const navigator = { getCurrentRoute: () => ({ name: route }) };
  renderWith(store, <SellerShell>{null}</SellerShell>);
  setNavigationRef('SELLER', { current: navigator } as unknown as NavigationHolder);
  await settle();
  // Drops what the mounting has logged, so that the lists in the tests begin with the question
  // itself.
  bridge.logAnalyticsEvent?.mockClear();
  return store;
};

/** What was logged about the rating: the action and its label. */
const logged = () =>
  (bridge.logAnalyticsEvent?.mock.calls ?? []).map(([, action, , label]: unknown[]) => [action, label]);

/**
 * The answer of the bridge has to be set before the question is requested. What is passed as
 * before runs between the two, once the shell is mounted, and can occupy the panel.
 */
const ask = async (history: object, before = () => {}) => {
  bridge.getPlayStoreRatingsData?.mockImplementation((answer: (data: object) => void) => answer(history));
  const store = await start();
  act(before);
  store.dispatch(shouldShowRatingModal());
  // Moves the clock on by three seconds inside act, so that timers and the renders they cause are
  // done before a test looks.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  await settle();
  return store;
};

const NEW = { neverShowRatingModal: false, modalShownCount: 0, lastShownAt: 0 };

// The rows count the calls to the bridge, so those of the row before must go. The loader test
// changes the route, which is set back here.
beforeEach(() => {
  bridge.updateRatingDataOnPopupShown?.mockClear();
  route = 'homeTab';
});

// The wait ends somewhere between 13 and 15 days after the last time. Two showings rule out a
// third, however long ago they were.
test.each([
  ['never wants it', false, { ...NEW, neverShowRatingModal: true }],
  ['was never asked', true, NEW],
  ['was asked 13 days ago', false, { ...NEW, modalShownCount: 1, ago: 13 }],
  ['was asked 15 days ago', true, { ...NEW, modalShownCount: 1, ago: 15 }],
  ['was asked twice', false, { ...NEW, modalShownCount: 2 }],
])(
  'who %s is asked for a rating: %p',
  async (_who, isAsked, { ago, ...history }: typeof NEW & { ago?: number }) => {
    // Turns days into a time before now: 13 days are 13 × 86,400,000 = 1,123,200,000 ms. Rows
    // without ago keep lastShownAt at 0.
    await ask(ago ? { ...history, lastShownAt: Date.now() - ago * DAY } : history);
    expect(screen.queryByText('Love this app? Express it') !== null).toBe(isAsked);
    expect(bridge.updateRatingDataOnPopupShown).toHaveBeenCalledTimes(isAsked ? 1 : 0);
  },
);

test('a rating that is sent isn’t one that was skipped', async () => {
  const { getState } = await ask(NEW);
  // The second press replaces the first, so a single rating of 5 is logged.
  fireEvent.press(screen.getByLabelText('3 of 5'));
  fireEvent.press(screen.getByLabelText('5 of 5'));
  fireEvent.press(screen.getByText('Submit'));
  await settle();
  // The whole list is compared: a skip logged as the panel closes would fail it.
  expect(logged()).toEqual([
    ['impression', LABEL],
    ['submitted', { ...LABEL, rating: 5 }],
    ['nps_satisfied_user', expect.anything()],
  ]);
  // A rating of 5 is the one that leads on to the store.
  expect(request).toHaveBeenCalledTimes(1);
  expect(getState().playStoreRating.showRatingModal).toBe(false);
});

test('a touch beside the question skips it', async () => {
  const { getState } = await ask(NEW);
  fireEvent.press(screen.getByLabelText('Close'));
  await settle();
  expect(logged()).toEqual([
    ['impression', LABEL],
    ['skipped', LABEL],
  ]);
  expect(getState().playStoreRating.showRatingModal).toBe(false);
});

test('it waits while the panel shows something else', async () => {
  const isOpen = () => screen.queryByText('Love this app? Express it') !== null;
  // Even a modal that draws nothing occupies the panel.
  await ask(NEW, () => showModal({ renderedComponent: () => null }));
  expect(isOpen()).toBe(false);
  // Freeing the panel is enough: the question comes up without being requested again.
  act(() => hideModal());
  await settle();
  expect(isOpen()).toBe(true);
});

test.each([
  ['homeTab', true],
  ['CHAT_MESSAGING', false],
])('on %s the loader shows: %p', async (name, isShown) => {
  const { dispatch } = await start();
  // Set before the loader is asked for, because the overlay reads the route as it renders.
  route = name;
  act(() => void dispatch(showLoader()));
  expect(screen.queryByLabelText('Loading') !== null).toBe(isShown);
});

test('a notice of two lines stays until it is closed', async () => {
  const { dispatch } = await start();
  act(() => void dispatch(showToastAdvance({ heading1: 'Saved', heading2: 'Your listing is online' })));
  await settle();
  // After a minute the cross must still be there, or the press below finds nothing.
  act(() => jest.advanceTimersByTime(60_000));
  fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByText('Saved')).toBeNull();
});
