/*
 * Opens, drags and closes the bottom sheets and the modal box as a user or their owner would, and
 * checks what is on the screen and which callbacks ran. The usual course is to open through a ref
 * or a prop, let `settle` run out the slide, move the sheet with `pull`, `drag`, a press or the
 * back button, and settle again before reading the result. All slides run on fake timers, so
 * nothing moves until a helper advances them. Where a sheet stands is read from the animated style
 * around its text, with 0 as fully up.
 */
import type { ParamListBase } from '@react-navigation/native';
import { NavigationContext } from '@react-navigation/native';
import type { NavigationProp } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { Keyboard, NativeModules, Platform, Text, View } from 'react-native';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import type { ReactTestInstance } from 'react-test-renderer';
import { FINGER, renderWith } from 'test-kit';
import { pressBack } from '../../platform/backButton.web';
import { PressArea } from '../buttons/PressArea';
import { Screen } from '../screens/Screen';
import { getHeight } from '../theme/dimensions';
import { BackHandler } from './BackHandler';
import type { BottomModalHandle } from './BottomModal';
import { BottomModal } from './BottomModal';
import type { DraggableBottomSheetHandle } from './DraggableBottomSheet';
import { DraggableBottomSheet } from './DraggableBottomSheet';
import { ModalBox } from './ModalBox';
import type { ModalBoxHandle, ModalBoxOptions } from './modalBoxFunctions';
import { createModalBoxFunctions } from './modalBoxFunctions';
import { Sheet } from './Sheet';
import { SheetGround } from './SheetGround';
import { useSheet } from './useSheet';

jest.mock('../../platform/backButton', () => jest.requireActual('../../platform/backButton.web'));

/** What moves or shows a view: the style of the nearest animated one around it. */
const animated = (view: ReactTestInstance | null, name: string): unknown => {
  // The climb ends above the root, so a property that nothing around the view animates comes out
  // as undefined.
  if (!view) return undefined;
  // The library's own reader stumbles over styles in lists.
  const { jestAnimatedStyle } = view.props as { jestAnimatedStyle?: { value: Record<string, unknown> } };
  // It climbs on also from an animated view that lacks this property, since place and opacity may
  // sit on different ancestors.
  return jestAnimatedStyle?.value[name] ?? animated(view.parent, name);
};
const placeOf = (text: string) => animated(screen.getByText(text), 'transform');
const down = (translateY: number) => [{ translateY }];
/**
 * It throws where there is no such button, so a test that expects none has to query for it
 * instead.
 */
const backdrop = () => screen.getByRole('button', { name: 'Close' });

/** Long enough for every slide. */
const settle = () => act(() => jest.advanceTimersByTime(1500));

/**
 * Leaves the finger down and hands it back, so that a test can read the place in mid-drag and then
 * end, cancel or go on with the gesture.
 */
const pull = (distance: number) => {
  // The grip is looked up anew for each pull, which throws when the sheet has none at that moment.
  const finger = createGestureController('sheetGrip');
  act(() => {
    finger.begin();
    finger.activate({ translationY: 0 });
    finger.update({ translationY: distance });
  });
  // A little more than one frame, so that the animated style has taken over the new place before
  // it is read.
  act(() => jest.advanceTimersByTime(20));
  return finger;
};
/**
 * Lets go where the pull ended, so the distance alone decides between springing back and closing.
 */
const drag = (distance: number) => {
  const finger = pull(distance);
  act(() => finger.end({ translationY: distance }));
  settle();
};

beforeEach(() => jest.useFakeTimers());
// Also puts back a replaced `Platform.OS` and the spied keyboard, which would otherwise reach into
// later tests.
afterEach(() => jest.restoreAllMocks());

test('the back button is for what opened last, also when the screen beneath is drawn anew', () => {
  const heard: string[] = [];
  const closeSheet = () => heard.push('sheet');
  const drawn = (leaveScreen: () => void) => (
    <>
      <BackHandler onBackPress={leaveScreen} />
      <BackHandler onBackPress={closeSheet} />
    </>
  );
  const { rerender } = render(drawn(() => heard.push('screen')));
  // The lower handler is now a new function. If it were registered anew on top, the press would be
  // heard as 'screen, changed'.
  rerender(drawn(() => heard.push('screen, changed')));
  pressBack();
  // One entry also shows that the press stops at the first handler and doesn't go on to the
  // screen.
  expect(heard).toEqual(['sheet']);
});

test('the second tap on what opened a sheet doesn’t close it', () => {
  const modal = createRef<BottomModalHandle>();
  render(
    <>
      <PressArea onPress={() => modal.current?.openModal()} testID="opener" />
      <BottomModal ref={modal} content={() => <Text>content</Text>} />
    </>,
  );
  fireEvent.press(screen.getByTestId('opener'), FINGER);
  // Only 150 ms into the opening, a press on the backdrop still counts as the second half of a
  // double tap and is ignored. The same press after settling closes the sheet.
  act(() => jest.advanceTimersByTime(150));
  fireEvent.press(backdrop(), FINGER);
  settle();
  expect(screen.queryByText('content')).not.toBeNull();
  fireEvent.press(backdrop(), FINGER);
  settle();
  expect(screen.queryByText('content')).toBeNull();
});

describe('what follows a closing sheet', () => {
  // Each entry opens its kind of sheet and returns the same pair, `unmount` and a `close` that
  // takes the follow-up, so that the tests below can treat all three alike.
  const openings = {
    BottomModal: () => {
      const modal = createRef<BottomModalHandle>();
      const { unmount } = render(<BottomModal ref={modal} content={() => <Text>content</Text>} />);
      act(() => modal.current?.openModal());
      return { unmount, close: (whenGone: () => void) => modal.current?.closeModal(false, whenGone) };
    },
    DraggableBottomSheet: () => {
      const sheet = createRef<DraggableBottomSheetHandle>();
      const { unmount } = render(
        <DraggableBottomSheet ref={sheet}>
          <Text>content</Text>
        </DraggableBottomSheet>,
      );
      return { unmount, close: (whenGone: () => void) => sheet.current?.closeModal(whenGone) };
    },
    ModalBox: () => {
      const box = createRef<ModalBoxHandle>();
      const { unmount } = render(<ModalBox ref={box} />);
      // The box is fetched through a function because the ref is filled only on mounting. The
      // functions expect undefined, not null, for no box.
      const { showModal, hideModal } = createModalBoxFunctions(() => box.current ?? undefined);
      act(() => showModal({ renderedComponent: () => <Text>content</Text> }));
      return { unmount, close: hideModal };
    },
  };

  test.each(Object.entries(openings))('%s: begins once it is gone', (_name, open) => {
    const { close } = open();
    settle();
    // The check sits inside the callback, for it has to hold at the very moment of the call and
    // not just after settling.
    const follow = jest.fn(() => expect(screen.queryByText('content')).toBeNull());
    act(() => close(follow));
    // The slide has only begun here, so a call now would be too early.
    expect(follow).not.toHaveBeenCalled();
    settle();
    expect(follow).toHaveBeenCalledTimes(1);
    // It was closed already.
    act(() => close(follow));
    // With no slide to wait for, the follow-up runs within the call itself, which makes the count
    // 1 + 1 = 2 without settling.
    expect(follow).toHaveBeenCalledTimes(2);
  });

  test.each(Object.entries(openings))('%s: begins also when the sheet’s screen goes first', (_name, open) => {
    const { close, unmount } = open();
    settle();
    const follow = jest.fn();
    act(() => close(follow));
    // Unmounting in mid-slide means that the slide's end can't be relied on, so the follow-up has
    // to run at once.
    unmount();
    expect(follow).toHaveBeenCalledTimes(1);
    settle();
    // Running out the timers shows that what is left of the slide doesn't call it a second time.
    expect(follow).toHaveBeenCalledTimes(1);
  });
});

test('what follows a closed sheet may open it', () => {
  const box = createRef<ModalBoxHandle>();
  render(<ModalBox ref={box} />);
  const { showModal, hideModal } = createModalBoxFunctions(() => box.current ?? undefined);
  // The box is closed already, so `showModal` runs from within `hideModal`. Whatever the hiding
  // still does after that must not undo the opening.
  act(() => hideModal(() => showModal({ renderedComponent: () => <Text>content</Text> })));
  settle();
  expect(screen.queryByText('content')).not.toBeNull();
});

test('a sheet follows its owner’s state, and tells who has closed it', () => {
  const onClosed = jest.fn();
  const Owner = ({ isOpen }: { isOpen: boolean }) => (
    <Sheet sheet={useSheet({ isOpen, onClosed })}>
      <Text>content</Text>
    </Sheet>
  );
  const { rerender } = render(<Owner isOpen={false} />);
  expect(screen.queryByText('content')).toBeNull();
  rerender(<Owner isOpen />);
  settle();
  // 80 is the last distance that springs back and 81 the first that closes, since
  // `placeAfterRelease` closes only beyond the distance and not at it.
  drag(80);
  expect(placeOf('content')).toEqual(down(0));
  drag(81);
  expect(screen.queryByText('content')).toBeNull();
  // The drag has closed the sheet while the owner's state still says open. The state must pass
  // through false, for only a change of it opens the sheet again.
  rerender(<Owner isOpen={false} />);
  rerender(<Owner isOpen />);
  settle();
  rerender(<Owner isOpen={false} />);
  settle();
  // Two entries for three closings by state or drag: setting the state to false on a sheet already
  // dragged away tells nothing.
  expect(onClosed.mock.calls).toEqual([['drag'], ['caller']]);
});

test('no screen reader gets to what lies beneath a sheet in the page', () => {
  // Filled when the page renders, so that the test can set the page's state from outside.
  let open: (sheets: readonly string[]) => void = () => {};
  const Page = () => {
    const [sheets, setSheets] = useState<readonly string[]>([]);
    open = setSheets;
    return (
      <SheetGround>
        <Screen title="page" />
        {sheets.map((name) => (
          <DraggableBottomSheet key={name} onModalClose={() => {}}>
            <Screen title={name} />
          </DraggableBottomSheet>
        ))}
      </SheetGround>
    );
  };
  renderWith(undefined, Page);
  const reachable = (sheets: readonly string[]) => {
    act(() => open(sheets));
    settle();
    // The page stays mounted throughout, so this relies on the query leaving out what is hidden
    // from screen readers.
    return ['page', 'lower', 'upper'].filter((title) => screen.queryByText(title));
  };
  expect(reachable([])).toEqual(['page']);
  expect(reachable(['lower'])).toEqual(['lower']);
  expect(reachable(['lower', 'upper'])).toEqual(['upper']);
  // Taking away the upper sheet must give the lower one back, but not yet the page.
  expect(reachable(['lower'])).toEqual(['lower']);
  expect(reachable([])).toEqual(['page']);
});

describe('BottomModal', () => {
  // The given props come last and so can replace the content or the callback. The sheet is fully
  // up when this returns.
  const open = (props: Partial<Parameters<typeof BottomModal>[0]> = {}) => {
    const modal = createRef<BottomModalHandle>();
    const onClose = jest.fn();
    render(<BottomModal ref={modal} content={() => <Text>content</Text>} onClose={onClose} {...props} />);
    act(() => modal.current?.openModal());
    settle();
    return { modal, onClose };
  };

  // The last column lists the arguments of each `onClose` call: true for a press beside or the
  // back button, false for a drag. An empty list means that the sheet stays.
  test.each([
    ['dragged 150 down, springs back', () => drag(150), []],
    ['dragged 151 down, closes', () => drag(151), [[false]]],
    ['pressed beside, closes', () => fireEvent.press(backdrop()), [[true]]],
    ['with the back button, closes', () => act(() => void pressBack()), [[true]]],
  ])('%s', (_what, move, closes) => {
    const { onClose } = open();
    move();
    settle();
    expect(onClose.mock.calls).toEqual(closes);
    if (closes.length > 0) expect(screen.queryByText('content')).toBeNull();
    else expect(placeOf('content')).toEqual(down(0));
  });

  // A drag of 3 is within the slip of 5, so `distanceTakenAway` gives undefined and the sheet
  // stays at 3. One of 10 counts as a drag, which closes the sheet on iOS but lets it spring back
  // to 0 on Android.
  test.each([
    ['android', 3, down(3)],
    ['ios', 3, down(3)],
    ['android', 10, down(0)],
    ['ios', 10, 'closed'],
  ] as const)('on %s, a drag of %p that the system takes away leaves it at %p', (os, distance, expected) => {
    jest.replaceProperty(Platform, 'OS', os);
    const { onClose } = open();
    const finger = pull(distance);
    // Cancelling stands for the system taking the gesture, in contrast to `end`, where the finger
    // is lifted.
    act(() => finger.cancel({ translationY: distance }));
    settle();
    expect(onClose).toHaveBeenCalledTimes(expected === 'closed' ? 1 : 0);
    if (expected !== 'closed') expect(placeOf('content')).toEqual(expected);
  });

  test('counts the finger’s way from where it came down', () => {
    const { onClose } = open();
    const finger = createGestureController('sheetGrip');
    act(() => {
      // The finger lands at 300, but the gesture starts only at 315. From the landing it goes 451
      // − 300 = 151, just beyond the limit of 150, while the translation of 136 alone would let
      // the sheet spring back.
      finger.begin({ absoluteY: 300 });
      finger.activate({ absoluteY: 315, translationY: 0 });
      finger.end({ absoluteY: 451, translationY: 136 });
    });
    settle();
    expect(onClose.mock.calls).toEqual([[false]]);
  });

  test('can tell of the close before the slide, and open again meanwhile', () => {
    const { modal, onClose } = open({ closeModalAfterAnimation: false });
    act(() => modal.current?.closeModal());
    // No time has passed since the call, so the callback ran before the slide.
    expect(onClose).toHaveBeenCalledTimes(1);
    act(() => modal.current?.openModal());
    settle();
    expect(placeOf('content')).toEqual(down(0));
    // Still one: the slide cut short by the reopening must not report a close of its own when the
    // timers run out.
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  test('lets more of the screen through the further it is down', () => {
    open({ backgroundMinOpacity: 0.3 });
    pull(getHeight() / 2);
    // Halfway down, half of the way from 1 to 0.3 is gone: 1 − 0.7 × 0.5 = 0.65.
    expect(animated(backdrop(), 'opacity')).toBeCloseTo(0.65);
  });
});

describe('DraggableBottomSheet', () => {
  const navigationOf = (isFocused = true) => {
    const listeners: Record<string, () => void> = {};
    const navigation = {
      isFocused: () => isFocused,
      canGoBack: () => true,
      goBack: jest.fn(),
      addListener: (name: string, listener: () => void) => {
        // One listener is kept per event name, so a second one for the same event would replace
        // the first.
        listeners[name] = listener;
        return () => delete listeners[name];
      },
    };
    return { navigation, context: navigation as unknown as NavigationProp<ParamListBase>, listeners };
  };

  // 100 is the last distance that springs back here, not 150 as for `BottomModal`. The negative
  // one pulls upwards, where the sheet must not follow.
  test.each([
    [100, 0],
    [101, 1],
    [-80, 0],
  ])('dragged %p down, it tells of %p closes', (distance, closes) => {
    const onModalClose = jest.fn();
    render(
      <DraggableBottomSheet onModalClose={onModalClose}>
        <Text>content</Text>
      </DraggableBottomSheet>,
    );
    settle();
    const finger = pull(distance);
    // Read while the finger is still down: a pull of −80 is held at 0.
    expect(placeOf('content')).toEqual(down(Math.max(0, distance)));
    act(() => finger.end({ translationY: distance }));
    settle();
    expect(onModalClose).toHaveBeenCalledTimes(closes);
    if (closes === 0) expect(placeOf('content')).toEqual(down(0));
  });

  // Neither `onModalClose` nor `isModalOpen` is given here, so closing the sheet means leaving its
  // route.
  test('that is all of a route goes back once it is gone', () => {
    const { navigation, context } = navigationOf();
    render(
      <NavigationContext value={context}>
        <DraggableBottomSheet>
          <Text>content</Text>
        </DraggableBottomSheet>
      </NavigationContext>,
    );
    settle();
    fireEvent.press(backdrop());
    // Going back before the slide has ended would take the sheet's screen away in the middle of
    // it.
    expect(navigation.goBack).not.toHaveBeenCalled();
    settle();
    expect(navigation.goBack).toHaveBeenCalledTimes(1);
  });

  test('under another screen it leaves the back button to that one', () => {
    const sheet = (isFocused: boolean) => (
      <NavigationContext value={navigationOf(isFocused).context}>
        <DraggableBottomSheet>
          <Text>content</Text>
        </DraggableBottomSheet>
      </NavigationContext>
    );
    const { rerender } = render(sheet(false));
    settle();
    // False says that no handler took the press, so it is left to the screen on top.
    expect(pressBack()).toBe(false);
    // The sheet stays mounted and only gets a focused navigation, after which the same press
    // closes it.
    rerender(sheet(true));
    act(() => void pressBack());
    settle();
    expect(screen.queryByText('content')).toBeNull();
  });

  test('closes as its owner says without telling it, and with its screen if asked to', () => {
    const onModalClose = jest.fn();
    const { context, listeners } = navigationOf();
    const sheet = (isModalOpen: boolean) => (
      <NavigationContext value={context}>
        <DraggableBottomSheet closeOnNavigate isModalOpen={isModalOpen} onModalClose={onModalClose}>
          <Text>content</Text>
        </DraggableBottomSheet>
      </NavigationContext>
    );
    const { rerender } = render(sheet(true));
    settle();
    rerender(sheet(false));
    settle();
    expect(screen.queryByText('content')).toBeNull();
    // The owner asked for this close itself, so it isn't told.
    expect(onModalClose).not.toHaveBeenCalled();

    rerender(sheet(true));
    settle();
    // If the sheet hadn't subscribed to `blur`, this would do nothing and the checks below would
    // fail.
    act(() => listeners.blur?.());
    settle();
    expect(screen.queryByText('content')).toBeNull();
    // This close came from the navigation and not from the owner, who therefore has to hear of it.
    // One call in all also confirms that the earlier close was silent.
    expect(onModalClose).toHaveBeenCalledTimes(1);
  });

  test('stands above the keyboard', () => {
    const listeners: Record<string, (event: object) => void> = {};
    // Gathers the listeners by event name, so that the test can send keyboard events itself.
    // Removing one takes it out of the record again.
    jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
      listeners[name] = listener as (event: object) => void;
      return { remove: () => delete listeners[name] } as never;
    });
    render(
      <DraggableBottomSheet adjustHeightBasedOnKeyboard>
        <Text>content</Text>
      </DraggableBottomSheet>,
    );
    // Has every view report a top of 50 and the given height, then sends a layout event that makes
    // the sheet measure itself.
    const resize = (height: number) => {
      jest
        .spyOn(View.prototype as unknown as { measureInWindow: View['measureInWindow'] }, 'measureInWindow')
        .mockImplementation((tell) => tell(0, 50, 360, height));
      fireEvent(backdrop(), 'layout');
    };
    const keyboard = { endCoordinates: { height: 300, screenY: 500 }, duration: 250 };
    const cover = () => animated(backdrop(), 'paddingBottom');

    // The window now ends at 50 + 750 = 800. The keyboard starts at 500, which leaves 300 covered.
    resize(750);
    act(() => listeners.keyboardWillShow?.(keyboard));
    settle();
    expect(cover()).toBe(300);
    // The system has made the window shorter itself.
    resize(450);
    settle();
    expect(cover()).toBe(0);
  });
});

describe('the modal box', () => {
  // Mounts one box and returns its functions, with a shorter `show` that needs only a text. The
  // options come last and may replace the content.
  const mount = (isOverPayOnCredit = false) => {
    const box = createRef<ModalBoxHandle>();
    render(<ModalBox ref={box} isOverPayOnCredit={() => isOverPayOnCredit} />);
    const functions = createModalBoxFunctions(() => box.current ?? undefined);
    const show = (text: string, options: ModalBoxOptions = {}) =>
      functions.showModal({ renderedComponent: () => <Text>{text}</Text>, ...options });
    return { ...functions, show };
  };

  test('shown twice and closed once, it leaves the back button to the screen', () => {
    const { show, hideModal, isModalVisible } = mount();
    act(() => show('first'));
    settle();
    act(() => show('second'));
    settle();
    expect(screen.queryByText('first')).toBeNull();
    expect(isModalVisible()).toBe(true);
    act(hideModal);
    settle();
    expect(isModalVisible()).toBe(false);
    // Had the second `show` registered another back handler, one would be left over after the
    // single close and would take this press.
    expect(pressBack()).toBe(false);
  });

  test('closes also under a finger that still holds it', () => {
    const { show, hideModal } = mount();
    act(() => show('content'));
    settle();
    const finger = pull(50);
    act(hideModal);
    // The finger moves on after the close has begun. This update must not pull the sheet back to
    // 60 and so stop it from leaving.
    act(() => finger.update({ translationY: 60 }));
    settle();
    expect(screen.queryByText('content')).toBeNull();
  });

  test('closed and shown again in one turn, it is open with the new content', () => {
    const { show, hideModal, isModalVisible } = mount();
    const closed: string[] = [];
    // The callback hides the box once more, as an owner may do on hearing of a close. Told of the
    // first content's end, it must not close the second.
    const tell = (name: string) => ({
      onModalClose: (byUser: boolean) => {
        closed.push(`${name} ${byUser}`);
        hideModal();
      },
    });
    act(() => show('first', tell('first')));
    settle();
    // Both calls share one `act`, so nothing is drawn between them and the box can't count on a
    // render to finish the close.
    act(() => {
      hideModal();
      show('second', tell('second'));
    });
    settle();
    expect(isModalVisible()).toBe(true);
    expect(placeOf('second')).toEqual(down(0));
    fireEvent.press(backdrop());
    settle();
    // The first content was closed by code and the second by a press, which is what the flag tells
    // apart.
    expect(closed).toEqual(['first false', 'second true']);
  });

  test('ignores presses beside it until it has risen, if asked to', () => {
    const { show } = mount();
    act(() =>
      show('content', { disableOutsideTouch: true, disableOutsideTouchAfterAnimationComplete: true }),
    );
    // While the sheet rises there is no button to press at all, rather than one that ignores the
    // press.
    expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
    settle();
    expect(backdrop()).toBeOnTheScreen();
  });

  test('sealed, it has no grip but keeps its header', () => {
    const { show, sealedModalBox, unsealedModalBox } = mount();
    act(() => show('content', { headerComponent: () => <Text>header</Text> }));
    act(() => sealedModalBox());
    // The error comes from the gesture lookup in `pull`: without a grip there is no gesture of
    // that name.
    expect(() => pull(50)).toThrow('cannot be found');
    expect(screen.getByText('header')).toBeOnTheScreen();
    act(() => unsealedModalBox());
    settle();
    pull(50);
    expect(placeOf('content')).toEqual(down(50));
  });

  // The last column lists what the native side is asked: true on showing and false on hiding, or
  // nothing. The two platforms go by different conditions, pay-on-credit on iOS and the option on
  // Android.
  test.each([
    ['ios', true, {}, [true, false]],
    ['ios', false, { hideNativeTabBar: true }, []],
    ['android', true, {}, []],
    ['android', false, { hideNativeTabBar: true }, [true, false]],
  ] as const)(
    'on %s, over pay-on-credit %p, with %p, it hides the tab bar: %p',
    (os, isOver, options, expected) => {
      jest.replaceProperty(Platform, 'OS', os);
      const asked = jest.mocked(NativeModules.NewBridgeModule.hideBottomTab as (hidden: boolean) => void);
      // The cases share this mock, so calls from an earlier one must not count here.
      asked.mockClear();
      const { show, hideModal } = mount(isOver);
      act(() => show('content', options));
      settle();
      act(hideModal);
      settle();
      expect(asked.mock.calls.flat()).toEqual(expected);
    },
  );

  test('does nothing before it is mounted', () => {
    // Stands for a box that isn't there yet. Showing and hiding must not throw, and visibility is
    // undefined rather than false.
    const { showModal, hideModal, isModalVisible } = createModalBoxFunctions(() => undefined);
    showModal({});
    hideModal();
    expect(isModalVisible()).toBeUndefined();
  });
});
