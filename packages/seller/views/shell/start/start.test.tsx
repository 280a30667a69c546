/*
 * Checks what analytics hears at a start and at later returns to the app, through the mocked
 * native bridge. Both tests share a helper that queues two screens and then runs the real
 * tellStart. The second also renders the tracker and drives its listener by hand, with timers
 * moved forward instead of waiting.
 */
import { act, render } from '@testing-library/react-native';
import { AppState, NativeModules, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { DEFAULT_SELLER_CONFIG } from '../../shared/sellerConfig';
import { AppOpenEventSender, followScreen } from './appOpenEvents';
import { AppStateTracker } from './AppStateTracker';
import { tellStart } from './tellStart';

const { logAnalyticsEvent, screenNameEvent } = NativeModules.NewBridgeModule;
/**
 * Keeps the action and the label of each call, and drops the first and third arguments.
 */
const events = () =>
  logAnalyticsEvent.mock.calls.map(([, action, , label]: [string, string, string, object]) => [
    action,
    label,
  ]);

beforeEach(() => {
  jest.clearAllMocks();
  setNavigationRef('SELLER', { current: { getCurrentRoute: () => ({ name: 'homeTab' }) } } as never);
});

const start = (): void => {
  AppOpenEventSender.initialize({ onboarding: { showProfiling: true } });
  followScreen('homeTab');
  followScreen('modal');
  // No screen may be reported before the open event; until then followScreen just queues them.
  expect(screenNameEvent).not.toHaveBeenCalled();
  tellStart({ ...DEFAULT_SELLER_CONFIG, selfUploadRn: true });
  jest.runOnlyPendingTimers();
};

test('a start tells what was seen, that the app is open, and which new ways are on', () => {
  start();
  // Two screens were queued, yet the native call is expected for homeTab alone and not for modal.
  expect(screenNameEvent.mock.calls).toEqual([['homeTab', '']]);
  expect(events()).toEqual([
    [
      'app_opened',
      expect.objectContaining({ screen_name: 'MainActivity', onBoardingStatus: 'Not Complete' }),
    ],
    ['values', { selfUploadRn: true }],
  ]);
  // The first event has gone out by now, so this screen skips the queue and is reported at once.
  followScreen('PROFILE');
  expect(screenNameEvent).toHaveBeenLastCalledWith('PROFILE', '');
});

test('a return counts unless it was a glance, and two of them once', () => {
  // The spy must be in place before the render, since the tracker subscribes in its effect and the
  // test takes the handler from that call.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const store = createBundleStore({ slices: {}, epics: [] });
  render(
    <Provider store={store.redux}>
      <AppStateTracker />
    </Provider>,
  );
  const tell = listen.mock.calls[0]?.[1] as (state: AppStateStatus) => void;
  const goAway = (duration: number): void =>
    act(() => {
      tell('background');
      jest.advanceTimersByTime(duration);
      tell('active');
    });
  start();
  // Drops the start's own open event, so that what is counted below comes from returns.
  logAnalyticsEvent.mockClear();
  // The start has just set the time of the last event, so a return after 2000 ms is within the
  // 3000 ms limit and sets no timer.
  goAway(2000);
  jest.advanceTimersByTime(6000);
  expect(events()).toEqual([]);

  goAway(4000);
  // This second return comes 1000 ms after the one above, while its 5000 ms timer still waits, so
  // one event covers both.
  goAway(1000);
  jest.advanceTimersByTime(6000);
  expect(events()).toEqual([['app_opened', expect.objectContaining({ prevState: 'background' })]]);
});
