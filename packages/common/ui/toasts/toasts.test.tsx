/*
 * Tests the way of a toast from the request action to the screen. `run` sends actions through the
 * real epics and collects what they dispatch; the phone's own toasts are caught by mocks instead.
 * The later groups feed dispatched actions to the `toastV1` reducer and render its state with
 * `ToastView`. Platform and timers are set per group, since the epics choose by platform and wait
 * on iOS.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { NativeModules, Platform, Text } from 'react-native';
import { Subject } from 'rxjs';
import type { FluxAction } from '../../frame/state/action';
import type { EpicDependencies } from '../../frame/state/epics';
import { POCLoginActions } from '../../frame/state/common/POCLoginActions';
import { ModalWindow } from '../sheets/ModalWindow';
import { enterSheet } from '../sheets/openSheets';
import { TopLayer } from '../topLayer/TopLayer';
import { ToastView } from './ToastView';
import { createToastEpics } from './createToastEpics';
import type { ToastPayload } from './toastActions';
import {
  TOAST_POSITIONS,
  hideToastAdvanceComponent,
  hideToastComponent,
  showNewAdvancedToast,
  showNewToast,
  showToastAdvance,
} from './toastActions';
import { toastV1 } from './toastV1';

/**
 * Jest lifts `jest.mock` above this line and lets its factory use outside variables only when
 * their names start with `mock`.
 */
const mockShow = jest.fn();
jest.mock('react-native/Libraries/Components/ToastAndroid/ToastAndroid', () => ({
  __esModule: true,
  default: {
    SHORT: 'short',
    LONG: 'long',
    TOP: 'top',
    BOTTOM: 'bottom',
    CENTER: 'center',
    // The wrapper looks `mockShow` up when a toast is shown. Passing it directly could read the
    // constant before it is set.
    showWithGravityAndOffset: (...toast: unknown[]) => mockShow(...toast),
  },
}));

/** Sends the actions through the epics; answers with what they dispatch. */
const run = (actions: readonly FluxAction[], { drawsToasts = true } = {}): FluxAction[] => {
  // A `Subject` replays nothing, so the epics must subscribe before the first action is sent.
  const sent = new Subject<FluxAction>();
  const dispatched: FluxAction[] = [];
  createToastEpics({ drawsToasts })(sent, undefined as never, {} as EpicDependencies).subscribe((action) =>
    dispatched.push(action),
  );
  actions.forEach((action) => sent.next(action));
  return dispatched;
};

describe('on Android', () => {
  beforeEach(() => {
    jest.replaceProperty(Platform, 'OS', 'android');
    mockShow.mockClear();
  });
  // Also undoes the replaced `Platform.OS`, so that the iOS group below does not run as Android.
  afterEach(() => jest.restoreAllMocks());

  const { TOP, BOTTOM, CENTER } = TOAST_POSITIONS;
  // Each row gives an action and the arguments Android's toast should get: text, duration,
  // gravity, x and y offset. `undefined` means that no toast is shown. A missing message gets the
  // default text, but an empty one drops the toast.
  test.each<[string, FluxAction, unknown[] | undefined]>([
    ['a text alone', showNewToast('Saved'), ['Saved', 'short', 'bottom', 0, 0]],
    ['at the top', showNewToast('Saved', TOP), ['Saved', 'short', 'top', 0, 50]],
    ['in the centre', showNewToast('Saved', CENTER), ['Saved', 'short', 'center', 0, 300]],
    [
      'with an offset of its own',
      showNewAdvancedToast({ message: 'Saved', position: BOTTOM, config: { yOffset: 120 } }),
      ['Saved', 'short', 'bottom', 0, 120],
    ],
    ['no message', { type: 'SHOW_NEW_TOAST' }, ['Something Went Wrong!', 'short', 'bottom', 0, 0]],
    ['an empty message', showNewToast(''), undefined],
    ["the pay-rent screens'", POCLoginActions.showNewToast('Paid'), ['Paid', 'short', 'bottom', 0, 0]],
  ])('%s', (_name, action, expected) => {
    // Nothing is dispatched although `drawsToasts` is true: without `showCustomToast` or an open
    // sheet the toast is the phone's.
    expect(run([action])).toEqual([]);
    expect(mockShow.mock.calls).toEqual(expected ? [expected] : []);
  });

  test('over a sheet it is drawn inside the app, at the top: at the bottom are the sheet’s buttons', () => {
    // The sheet counts as open until `leave` is called. That state lies outside the test, so
    // leaving it open would change the tests that follow.
    const leave = enterSheet({});
    expect(run([showNewToast('Saved')])).toMatchObject([
      { type: 'SHOW_TOAST_COMPONENT', payload: { message: 'Saved', position: TOP } },
    ]);
    leave();
    expect(run([showNewToast('Saved')])).toEqual([]);
    // One call for two requests: the first went to the app's own toast, and only the one after
    // `leave()` reached the phone.
    expect(mockShow).toHaveBeenCalledTimes(1);
  });

  // Guards the shared defaults: were they changed in place, B would come out long, at the top and
  // with an offset of 50.
  test('nothing carries over from one toast to the next', () => {
    run([
      showNewAdvancedToast({ message: 'A', position: TOP, longTimeToast: true }),
      showNewAdvancedToast({ message: 'B' }),
    ]);
    expect(mockShow.mock.calls).toEqual([
      ['A', 'long', 'top', 0, 50],
      ['B', 'short', 'bottom', 0, 0],
    ]);
  });
});

describe('on iOS', () => {
  const showToast = NativeModules.ToastModule.showToast as jest.Mock;
  beforeEach(() => {
    // The epic holds the host's toast back with an RxJS timer, which fake timers can step to the
    // exact millisecond.
    jest.useFakeTimers();
    showToast.mockClear();
  });

  test("the host's toast comes after 300 ms", () => {
    // The top is asked for, yet the host receives only the text: position and length are not
    // passed on under iOS.
    run([showNewToast('Saved', TOAST_POSITIONS.TOP)]);
    jest.advanceTimersByTime(299);
    expect(showToast).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(showToast.mock.calls).toEqual([['Saved']]);
  });

  test("a bundle that draws no toasts shows the host's in their place", () => {
    const asked = showNewAdvancedToast({ message: 'Enter an amount', showCustomToast: true });
    // `drawsToasts: false` outweighs `showCustomToast`. Such a bundle has nothing to draw the
    // state with, so a dispatched toast would never be seen.
    expect(run([asked], { drawsToasts: false })).toEqual([]);
    jest.advanceTimersByTime(300);
    expect(showToast.mock.calls).toEqual([['Enter an amount']]);
  });
});

test('a toast inside the app gets every field', () => {
  // Centre is asked for and top expected, since the toast inside the app knows only top and
  // bottom. The fields left out must arrive as defaults, because `ToastContent` requires nearly
  // all of them.
  const payload: ToastPayload = { message: 'Saved', position: TOAST_POSITIONS.CENTER, showCustomToast: true };
  expect(run([showNewAdvancedToast(payload)])).toEqual([
    {
      type: 'SHOW_TOAST_COMPONENT',
      payload: {
        message: 'Saved',
        longTimeToast: false,
        position: TOAST_POSITIONS.TOP,
        showBtnAtRight: false,
        rightBtnText: 'Okay',
        handlePressRightBtn: expect.any(Function),
        containerStyle: {},
        textStyle: {},
      },
    },
  ]);
});

test('a heading that is no text drops the toast, an empty one does not', () => {
  const notText = { code: 500 } as unknown as string;
  // Two requests, one answer: the object as a heading stops the first, while the second's missing
  // headings become empty strings.
  expect(run([showToastAdvance({ heading1: notText }), showToastAdvance({})])).toMatchObject([
    { type: 'SHOW_TOAST_ADVANCE_COMPONENT', payload: { heading1: '', heading2: '' } },
  ]);
});

describe('toastV1', () => {
  // An action the reducer does not know leaves the state as it is, which gives the initial record.
  const start = toastV1(undefined, { type: 'any' });
  const reduce = (actions: FluxAction[]) => actions.reduce(toastV1, start);
  // Runs while Jest collects the tests, before any hook; that works because a custom toast is
  // dispatched at once, without a timer. The fallback action only satisfies the type: if nothing
  // were dispatched, the first test's `isVisible: true` would fail.
  const [simple = hideToastComponent()] = run([
    showNewAdvancedToast({ message: 'Saved', showCustomToast: true }),
  ]);
  const [advanced = hideToastComponent()] = run([
    showToastAdvance({ heading1: 'No network', containerStyle: { top: 1 } }),
  ]);

  test('shows and hides either toast by itself', () => {
    const both = reduce([simple, advanced]);
    expect(both).toMatchObject({ isVisible: true, message: 'Saved', isAdvanceVisible: true });

    const onlyAdvanced = toastV1(both, hideToastComponent());
    // Hiding the simple toast brings back every field of `start`, while the flag and heading of
    // the other one stay.
    expect(onlyAdvanced).toMatchObject({ ...start, isAdvanceVisible: true, heading1: 'No network' });

    expect(toastV1(onlyAdvanced, hideToastAdvanceComponent())).toMatchObject({
      ...start,
      isAdvanceVisible: false,
      heading1: '',
      image: null,
    });
  });
});

describe('ToastView', () => {
  // Takes the state from the real epic and reducer, so the view is tested with a complete record.
  // Each call makes a new object, which is what restarts the view's timer.
  const shown = (message: string, more: ToastPayload = {}) =>
    toastV1(
      undefined,
      run([showNewAdvancedToast({ message, showCustomToast: true, ...more })])[0] as FluxAction,
    );
  beforeEach(() => jest.useFakeTimers());

  test('hides by itself, and gives the next toast its whole time', () => {
    const onHide = jest.fn();
    // There is no `TopLayer` here, so `OnTop` leaves the toast in its place and it can be found
    // directly.
    const { rerender } = render(<ToastView toast={shown('A')} onHide={onHide} />);
    act(() => jest.advanceTimersByTime(1500));
    rerender(<ToastView toast={shown('B')} onHide={onHide} />);
    expect(screen.getByText('B')).toBeOnTheScreen();
    // 3000 ms have passed in all, more than A's 2000, but B has had only 1500. A surviving timer
    // of A would have called `onHide` by now; 500 ms more complete B's time.
    act(() => jest.advanceTimersByTime(1500));
    expect(onHide).not.toHaveBeenCalled();
    act(() => jest.advanceTimersByTime(500));
    expect(onHide).toHaveBeenCalledTimes(1);
  });

  test('its button may show the next toast', () => {
    const calls: string[] = [];
    const handlePressRightBtn = () => calls.push('undo');
    const toast = shown('Deleted', { showBtnAtRight: true, rightBtnText: 'Undo', handlePressRightBtn });
    render(<ToastView toast={toast} onHide={() => calls.push('hide')} />);
    fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
    // The order is what matters: were `undo` first, the hiding after it would wipe out a toast
    // shown by the handler.
    expect(calls).toEqual(['hide', 'undo']);
  });

  test('is drawn in the window that opened last, and back on the screen when all are closed', () => {
    // Windows are keyed by name, so a rerender with fewer names closes just those and keeps the
    // others mounted.
    const bundle = (...windows: string[]) => (
      <TopLayer>
        <ToastView toast={toast} onHide={() => {}} />
        {windows.map((name) => (
          <ModalWindow key={name} onClose={() => {}} testID={name}>
            <Text>{name}</Text>
          </ModalWindow>
        ))}
      </TopLayer>
    );
    const toast = shown('Saved');
    // Gives the name of the window that holds the toast, or `undefined` when it is in neither.
    const placeOf = () =>
      ['sheet', 'box'].find((name) => {
        const window = screen.queryByTestId(name);
        return window && within(window).queryByText('Saved');
      });
    const { rerender } = render(bundle());
    expect(screen.getByText('Saved')).toBeOnTheScreen();
    // Both windows open in one render. Effects of siblings run in their order, so `box` enters
    // last and gets the toast.
    rerender(bundle('sheet', 'box'));
    expect(placeOf()).toBe('box');
    rerender(bundle('sheet'));
    expect(placeOf()).toBe('sheet');
    rerender(bundle());
    // Exactly one: the toast is back on the screen, and no second copy is left from a closed
    // window.
    expect(screen.getAllByText('Saved')).toHaveLength(1);
  });
});
