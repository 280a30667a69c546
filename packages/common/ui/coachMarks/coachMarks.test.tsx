/*
 * Checks the placing of a box by plain numbers, then runs the provider, desk and overlay together
 * with fake timers and a mocked `measure`. The flow tests depend on their order of steps: a
 * request opens, time passes until the target is measured, a layout event gives the box's size,
 * and more time lets it fade in. Closing needs time as well, before the next request gets its
 * turn.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { use, useEffect, useRef } from 'react';
import { Dimensions, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { CoachMark } from './CoachMark';
import { CoachMarks } from './CoachMarks';
import { checkIntroBoxVisibility } from './introBoxActions';
import { createRegistry } from './introBoxRegistry';
import { IntroBoxOverlay } from './IntroBoxOverlay';
import { getDirection, getPointerPlace, placeIntroBox } from './introBoxGeometry';
import { IntroBoxRef, IntroductionBoxProvider } from './IntroductionBoxProvider';
import { IntroductionBoxContext, withIntroBoxCtx } from './IntroductionBoxContext';

const target = { x: 100, y: 500, width: 60, height: 100 };
const window = { width: 360, height: 800 };

// The target ends at 500 + 100 = 600, which leaves 200 of the window's 800 below it. A box of 185
// still goes there and one of 190 doesn't, so the geometry wants some room to spare.
test.each([
  [190, '-'],
  [185, '+'],
])('a box %p high stands at the side %p of its target', (height, direction) => {
  expect(getDirection(target, window, { width: 314, height })).toBe(direction);
});

// The place is held 23 away from either edge: 20 becomes 23, and 350 becomes 360 - 23 = 337. A
// target without a usable number gives 0, not NaN.
test.each([
  [100, 61.929],
  [20, 23],
  [350, 337],
  [Number.NaN, 0],
])('for a target at %p the pointer is at %p', (x, place) => {
  expect(getPointerPlace(x, 360)).toBeCloseTo(place, 3);
});

test.each([0, 150, 320])('the pointer for a target at %p never leaves the straight edge of the box', (x) => {
  const { pointerX } = placeIntroBox({
    targetLayout: { ...target, x, width: 40 },
    windowLayout: window,
    boxViewLayout: { width: 314, height: 100 },
    topInset: 0,
  });
  // The pointer is 28.284 wide, the diagonal of a square of 20. With 8 kept at both ends of a box
  // of 314, `pointerX` must lie between 8 and 277.716.
  expect(pointerX).toBeGreaterThanOrEqual(8);
  expect(pointerX + 28.284).toBeLessThanOrEqual(314 - 8);
});

describe('the overlay', () => {
  const Overlay = withIntroBoxCtx(IntroBoxOverlay);

  // Signs on like a `CoachMark`, but without `renderCopy` and without asking for its box to be
  // opened.
  const Target = ({ name }: { name: string }) => {
    const ctx = use(IntroductionBoxContext);
    const view = useRef<View>(null);
    const [subscribe, unsubscribe] = [ctx?.subscribe, ctx?.unsubscribe];
    useEffect(() => {
      const element = { getName: () => name, getView: () => view.current };
      subscribe?.(element);
      return () => unsubscribe?.(element);
    }, [name, subscribe, unsubscribe]);
    return <View ref={view} />;
  };

  beforeEach(() => {
    jest.useFakeTimers();
    jest.spyOn(Dimensions, 'get').mockReturnValue({ ...window, scale: 2, fontScale: 1 });
    // The last two arguments are the place on the page. They put the target at 100 to 160 across
    // and 500 to 600 down, well within the window, so a `CoachMark` counts as in sight.
    jest
      .spyOn(View.prototype as unknown as { measure: View['measure'] }, 'measure')
      .mockImplementation((tell) => tell(0, 0, target.width, target.height, target.x, target.y));
  });
  afterEach(() => jest.restoreAllMocks());

  // Climbs from the text to the nearest animated view, which is the one that holds the box and its
  // pointer.
  const opacityOf = (text: string): unknown => {
    for (let view = screen.getByText(text).parent; view; view = view.parent) {
      const { jestAnimatedStyle } = view.props as { jestAnimatedStyle?: { value: { opacity?: unknown } } };
      if (jestAnimatedStyle) return jestAnimatedStyle.value.opacity;
    }
    return undefined;
  };
  // One second outlasts the desk's wait of 50, a `CoachMark`'s wait of 600 and the fade of 300.
  // The async form also lets promises settle between the timers, as measuring and closing need.
  const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

  test('shows one coach mark after the other, each until it is closed', async () => {
    const screens = (names: string[]) => (
      <IntroductionBoxProvider>
        <>
          {names.map((name) => (
            <Target key={name} name={name} />
          ))}
        </>
        <Overlay />
      </IntroductionBoxProvider>
    );
    const { rerender } = render(screens(['pay', 'cards', 'offers']));
    const onClose = jest.fn<void, [string]>();
    const open = (name: string) =>
      IntroBoxRef.getRef()?.open({ name, content: <Text>{name}</Text>, onClose: () => onClose(name) });

    // The three known names are accepted at once, though only the first is shown; a name without a
    // target is refused and never queued.
    act(() => expect(['pay', 'cards', 'offers', 'unknown'].map(open)).toEqual([true, true, true, false]));
    await settle();
    // No layout runs under Jest, so the box has no size yet and stays unseen.
    expect(opacityOf('pay')).toBe(0);
    fireEvent(screen.getByText('pay'), 'layout', { nativeEvent: { layout: { width: 314, height: 90 } } });
    await settle();
    expect(opacityOf('pay')).toBe(1);
    expect(screen.queryByText('cards')).toBeNull();
    fireEvent.press(screen.getByText('pay'));
    // The request ends only after the backdrop has closed, so `onClose` can't have come yet.
    expect(onClose).not.toHaveBeenCalled();
    await settle();
    expect(onClose).toHaveBeenLastCalledWith('pay');
    expect(screen.getByText('cards')).toBeOnTheScreen();

    // Its screen is left.
    rerender(screens(['offers']));
    // The target of `pay` leaves too, but has no request any more. `cards` is finished by its
    // unsubscribing, without `close`, and `offers` keeps its key and so its target.
    await settle();
    expect(onClose).toHaveBeenLastCalledWith('cards');
    expect(screen.getByText('offers')).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    await settle();
    // Once for each accepted request, whether it was tapped away, lost its target or was closed by
    // the button.
    expect(onClose).toHaveBeenCalledTimes(3);
    expect(screen.queryByText('offers')).toBeNull();
  });

  test('a CoachMark asks whether it may be shown once it is in sight and ready', async () => {
    // Records the question and gives no answer, so the box must stay away until the test calls
    // `resolve`.
    const asked = jest.fn((_question: ReturnType<typeof checkIntroBoxVisibility>) => {});
    const store = { dispatch: asked, getState: () => ({}), subscribe: () => () => {} };
    const screens = (isReady: boolean) => (
      <Provider store={store as unknown as Store}>
        <CoachMarks>
          <CoachMark isReady={isReady} name="pay" text="Pay here">
            <Text>Pay</Text>
          </CoachMark>
        </CoachMarks>
      </Provider>
    );
    const { rerender, unmount } = render(screens(false));
    await settle();
    // Time alone starts nothing: the timer is only set once `isReady` is true.
    expect(asked).not.toHaveBeenCalled();
    rerender(screens(true));
    await settle();
    expect(asked).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('Pay here')).toBeNull();
    act(() => asked.mock.lastCall?.[0].payload.resolve());
    await settle();
    expect(screen.getByText('Pay here')).toBeOnTheScreen();
    // The ring around it pulses for ever.
    unmount();
  });

  test('a screen that leaves takes only its own target along', () => {
    const registry = createRegistry();
    const targets = [1, 2].map(() => ({ getName: () => 'pay', getView: () => null }));
    jest.spyOn(console, 'log').mockImplementation();
    targets.forEach((target) => registry.subscribe(target));
    // Both targets bear one name, and the second has taken the first one's place. Signing off the
    // first therefore gives false, which tells the desk to leave the requests of that name alone.
    expect(targets.map(registry.unsubscribe)).toEqual([false, true]);
  });
});
