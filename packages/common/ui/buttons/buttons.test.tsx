/*
 * Renders the buttons of this folder and checks them as a person or a screen reader meets them: by
 * role, name, state and visible style. Most tests fire press events at the single button on the
 * screen and look at which callbacks ran. Some rerender the same tree with other properties to
 * compare two states, and one calls `createButtonStyles` directly without rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { COLORS } from '../theme/COLORS';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { ActionButton } from './ActionButton';
import { AppButton } from './AppButton';
import { BackButton } from './BackButton';
import { PrimaryButton } from './PrimaryButton';
import { ScaleAnimate } from './ScaleAnimate';
import { StyledTouchable } from './StyledTouchable';
import { Touchable } from './Touchable';
import { TypedButton } from './TypedButton';
import { createButtonStyles } from './createButtonStyles';

/**
 * `getByRole` throws when it finds no button or several, so a test using this must have exactly
 * one on the screen.
 */
const button = () => screen.getByRole('button');

describe('ActionButton', () => {
  // The default type swaps its title for the loader while the outline type goes on showing it.
  // With the title gone, the accessible name is what still tells a screen reader what the button
  // does.
  test('plays its loader in place of the title, and keeps its name', () => {
    const { rerender } = render(<ActionButton title="Pay" isFetching />);
    expect(screen.queryByText('Pay')).toBeNull();
    expect(screen.getByRole('button', { name: 'Pay', busy: true })).toBeOnTheScreen();
    rerender(<ActionButton buttonType="OUTLINE" title="Pay" isFetching />);
    expect(screen.getByText('Pay')).toBeOnTheScreen();
  });

  // Feedback and action are checked apart: press-in still has to take the opacity from 1 to 0.5,
  // though `onPress` must stay silent.
  test('calls nothing while it is disabled, yet dims under the finger', () => {
    const onPress = jest.fn();
    render(<ActionButton disabled onPress={onPress} />);
    expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
    fireEvent(button(), 'pressIn');
    expect(button()).toHaveStyle({ opacity: 0.5 });
    fireEvent(button(), 'pressOut');
    expect(button()).toHaveStyle({ opacity: 1 });
    fireEvent.press(button());
    expect(onPress).not.toHaveBeenCalled();
  });

  // Here `disabled` holds back `onPress` but not the list. No items are given, so the choice comes
  // from the default ones, and the callback gets the whole item, not just its label.
  test('opens its list, also when disabled, and closes it with a choice', () => {
    const onPress = jest.fn();
    const choose = jest.fn();
    render(<ActionButton buttonType="DROP_DOWN" disabled onPress={onPress} onPressDropDownItem={choose} />);
    fireEvent.press(button());
    expect(onPress).not.toHaveBeenCalled();
    fireEvent.press(screen.getByRole('menuitem', { name: 'Item2' }));
    expect(choose).toHaveBeenCalledWith({ id: '2', label: 'Item2' });
    expect(screen.queryByText('Item2')).toBeNull();
  });

  // Each row gives a name, an element, the expected style of the box and the expected colour of
  // the title. The last two hex digits are opacity: 18 is 24 of 255, about 9%, and 22 is 34 of
  // 255, about 13%. The third row sets a background in two ways, and the property beats
  // `containerStyle`.
  test.each([
    [
      'its outline colours the rest',
      <ActionButton key="a" buttonType="OUTLINE" outlineBtnColor="#ff0000" title="Rent" />,
      { borderColor: '#ff0000', backgroundColor: '#ff000018' },
      '#ff0000',
    ],
    [
      'the suite keeps its purple title',
      <AppButton key="b" buttonType="OUTLINE" outlineBtnColor="#ff0000" title="Rent" />,
      { borderColor: '#ff0000', backgroundColor: '#ff000022' },
      VELTO_COLORS.purple10,
    ],
    [
      "the caller's colours win",
      <ActionButton
        key="c"
        containerStyle={{ backgroundColor: 'red' }}
        backgroundColor="blue"
        title="Rent"
      />,
      { backgroundColor: 'blue' },
      COLORS.white,
    ],
  ])('%s', (_name, element, box, color) => {
    render(element);
    expect(button()).toHaveStyle(box);
    expect(screen.getByText('Rent')).toHaveStyle({ color });
  });

  // `titleColor` has to win over the colour in `titleStyle` and reach the second line as well.
  test('one colour for both lines of the title, whatever their styles say', () => {
    render(
      <ActionButton
        title="Pay"
        secondTitle="in parts"
        titleColor="red"
        titleStyle={{ color: 'blue' }}
        showTag
      />,
    );
    for (const line of ['Pay', 'in parts']) expect(screen.getByText(line)).toHaveStyle({ color: 'red' });
    expect(screen.getByText('NEW')).toBeOnTheScreen();
  });

  // A picture alone says nothing to a screen reader. The name falls back to 'Close', and a given
  // title becomes the name without being drawn.
  test('an icon button has a name', () => {
    const { rerender } = render(<ActionButton buttonType="ICON" />);
    expect(button()).toHaveAccessibleName('Close');
    rerender(<ActionButton buttonType="ICON" icon={7} title="Share" />);
    expect(button()).toHaveAccessibleName('Share');
    expect(screen.queryByText('Share')).toBeNull();
  });
});

test('AppButton ignores a press that follows too soon', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(<AppButton debounceTime={500} onPress={onPress} />);
  // The pauses add up to presses at 0, 499 and 500 ms. The second is 1 ms too early and is ignored
  // without restarting the wait, so the third counts.
  for (const pause of [0, 499, 1]) {
    act(() => jest.advanceTimersByTime(pause));
    fireEvent.press(button());
  }
  // The phone's clock is set back.
  jest.setSystemTime(0);
  // Another 500 ms pass, so this press must count as the third call. Time taken from the wall
  // clock would seem to have run backwards, and the press would be dropped.
  jest.advanceTimersByTime(500);
  fireEvent.press(button());
  expect(onPress).toHaveBeenCalledTimes(3);
});

// With a title the given height of 40 becomes a minimum, so large letters aren't cut off. While
// the loader plays, 40 is the exact height again.
test('a button grows with a title in large letters, but not with the picture that turns in it', () => {
  const drawn = () => StyleSheet.flatten(button().props.style) as ViewStyle;
  const { rerender } = render(
    <AppButton containerStyle={{ height: 40 }} title="Upgrade to contact buyers" />,
  );
  expect(drawn()).toMatchObject({ minHeight: 40 });
  expect(drawn().height).toBeUndefined();
  rerender(<AppButton isFetching containerStyle={{ height: 40 }} title="Upgrade to contact buyers" />);
  expect(drawn()).toMatchObject({ height: 40 });
});

// One mock serves all three renders, so the single call at the end can only come from the last
// one, which is neither busy nor disabled.
test('PrimaryButton takes no press while it is busy or disabled', () => {
  const onPress = jest.fn();
  const { rerender } = render(<PrimaryButton isBusy onPress={onPress} title="Pay" />);
  fireEvent.press(screen.getByRole('button', { name: 'Pay', busy: true }));
  rerender(<PrimaryButton disabled onPress={onPress} title="Pay" />);
  fireEvent.press(screen.getByRole('button', { name: 'Pay', disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
  rerender(<PrimaryButton onPress={onPress} title="Pay" />);
  fireEvent.press(button());
  expect(onPress).toHaveBeenCalledTimes(1);
});

// The list's `top` follows the button's height: a height of 56 gives a top of 56. Its own height
// follows the items: none gives 0, and one gives 40.
test.each([
  [{}, { top: 46, width: 120, height: 0 }],
  [
    { containerStyle: { height: 56, width: 200 }, dropDownList: [{ id: '1', label: 'Rent' }] },
    { top: 56, width: 200, height: 40 },
  ],
])('the option list of %p lies under its button', (look, place) => {
  expect(createButtonStyles(look).dropDownContainer).toMatchObject(place);
});

describe('TypedButton', () => {
  // The undefined `marginTop` must leave the look's 16 in place, while the given background
  // replaces the look's green.
  test("draws a text in the look's way, and takes over what the caller gives", () => {
    render(
      <TypedButton type="primary" backgroundColor="black" marginTop={undefined}>
        Pay {2}
      </TypedButton>,
    );
    expect(button()).toHaveStyle({ marginTop: 16, marginLeft: 16, alignSelf: 'stretch' });
    expect(screen.getByText('Pay 2')).toHaveStyle({ color: COLORS.white, fontSize: 18, lineHeight: 21 });
    // The button role sits on the outer press area, which has the margins. Height and background
    // are on the box inside it, its first child.
    const [body] = (screen.toJSON() as ReactTestRendererJSON).children ?? [];
    expect(StyleSheet.flatten((body as ReactTestRendererJSON).props.style)).toMatchObject({
      height: 48,
      backgroundColor: 'black',
    });
  });

  // An element isn't text, so `renderText` is passed over. The second render gives no children,
  // and the look's own 'Google' becomes the label.
  test('leaves an element as it is, and has a label of its own where one is known', () => {
    render(
      <TypedButton type="card">
        <View testID="own" />
      </TypedButton>,
    );
    expect(screen.getByTestId('own')).toBeOnTheScreen();
    render(<TypedButton type="google" />);
    expect(screen.getByRole('button', { name: 'Google' })).toBeOnTheScreen();
  });

  // The caller doesn't pass `disabled` here; it comes from the look and has to reach the press
  // area.
  test('a disabled look takes no press', () => {
    const onPress = jest.fn();
    render(
      <TypedButton type="disabled" onPress={onPress}>
        Pay
      </TypedButton>,
    );
    fireEvent.press(button());
    expect(onPress).not.toHaveBeenCalled();
  });
});

const child = <Text>Share</Text>;
// The last two columns are the expected `hitSlop` and the opacity while pressed. 0.2 is the
// default of `PressArea`, and 1 means that the press doesn't show.
test.each([
  ['Touchable', <Touchable key="a">{child}</Touchable>, 12, 0.2],
  ['StyledTouchable', <StyledTouchable key="b">{child}</StyledTouchable>, 12, 1],
  ['BackButton', <BackButton key="c" iconImage={7} />, 25, 0.2],
  ['BackButton with a slop', <BackButton key="d" iconImage={7} hitSlop={5} />, 5, 0.2],
])('%s reaches beyond its box, and shows a press or not', (_name, element, hitSlop, opacity) => {
  render(element);
  expect(button().props.hitSlop).toBe(hitSlop);
  fireEvent(button(), 'pressIn');
  expect(button()).toHaveStyle({ opacity });
});

// Only a long press is fired. Without a handler of its own it falls back to `onPress`, so holding
// the card too long still does what a tap does.
test.each([
  [true, ['long']],
  [false, ['short']],
])('ScaleAnimate with its own long press: %p', (takesLong, expected) => {
  const calls: string[] = [];
  render(
    <ScaleAnimate
      onPress={() => calls.push('short')}
      onLongPress={takesLong ? () => calls.push('long') : undefined}
    >
      <Text>card</Text>
    </ScaleAnimate>,
  );
  fireEvent(button(), 'longPress');
  expect(calls).toEqual(expected);
});
