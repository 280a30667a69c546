/*
 * Renders the text components and checks what reaches the screen: the flattened style, the native
 * props, and the text and roles that a user or a screen reader finds. Style cases go through
 * `drawn`, while cases about pressing, callbacks and joined text render on their own. Expected
 * fonts, colours and scaled sizes come from the theme modules, so a change to a token moves the
 * expectation with it, but the plain numbers are fixed here.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Platform, StyleSheet, Text } from 'react-native';
import { COLORS } from '../theme/COLORS';
import { FONTS } from '../theme/FONTS';
import { scale } from '../theme/scaling';
import { scale as wholeScale } from '../theme/wholeScaling';
import { AppText } from './AppText';
import { HighlightedText } from './HighlightedText';
import { ScaledText } from './ScaledText';
import type { TextType } from './SimpleText';
import { SimpleText, fontType, textTypes } from './SimpleText';
import { SimpleTextV2 } from './SimpleTextV2';

/**
 * The query throws unless exactly one text matches, so whatever is passed in must show "Rent"
 * once. Flattening merges nested style arrays with later entries winning, which leaves the values
 * that really apply.
 */
const drawn = (text: ReactElement) => {
  render(text);
  const { style, ...props } = screen.getByText(/Rent/).props;
  return { props, style: StyleSheet.flatten(style) };
};

describe('AppText', () => {
  test("draws in the system's face and ignores its font size", () => {
    const { props, style } = drawn(<AppText>Rent</AppText>);
    expect(props.allowFontScaling).toBe(false);
    expect(style).toMatchObject({
      fontFamily: FONTS.defaultFont,
      fontWeight: 'normal',
      fontSize: 14,
      color: 'black',
      lineHeight: 18,
      textAlign: 'left',
      includeFontPadding: false,
    });
  });

  // Red over green shows that `style` comes after the `color` prop. The missing
  // `includeFontPadding` shows that the default style is replaced, not merged, so a caller with a
  // style of its own has to bring that setting along.
  test("lets the caller's style win, and take the place of the default one", () => {
    const { style } = drawn(
      <AppText color="green" style={{ color: 'red' }}>
        Rent
      </AppText>,
    );
    expect(style.color).toBe('red');
    expect(style).not.toHaveProperty('includeFontPadding');
  });

  // The same answers as `getFontWeight` gives: Android turns 500 into bold, and iOS takes 800 from
  // the bold family although no weight was asked for.
  test.each([
    ['android', { weight: '500' }, 'bold'],
    ['ios', { font: FONTS.appFontBold }, '800'],
  ] as const)('on %s, %p weighs %p', (os, props, fontWeight) => {
    // The platform has to be swapped before the render, and put back so that later cases see the
    // usual one.
    const platform = jest.replaceProperty(Platform, 'OS', os);
    expect(drawn(<AppText {...props}>Rent</AppText>).style.fontWeight).toBe(fontWeight);
    platform.restore();
  });

  // A plain function ref would be called again with null on unmount. The count of one rules that
  // out, and also a second call when only the text changes.
  test('hands its native view over, once', () => {
    const callback = jest.fn();
    const { rerender, unmount } = render(<AppText callback={callback}>Rent</AppText>);
    rerender(<AppText callback={callback}>Rents</AppText>);
    unmount();
    expect(callback).toHaveBeenCalledTimes(1);
    expect(callback).toHaveBeenCalledWith(expect.anything());
  });

  // The query by role fails if the text has no button role, so finding it is already half of the
  // test.
  test('is a button once it can be pressed', () => {
    const onPress = jest.fn();
    render(<AppText onPress={onPress}>See all</AppText>);
    fireEvent.press(screen.getByRole('button', { name: 'See all' }));
    expect(onPress).toHaveBeenCalled();
  });
});

// The line height stays at 18, the same as for an unscaled 14 in the `AppText` case above: only
// the font size goes through `scale`.
test('ScaledText scales its size alone and follows the system font size', () => {
  const { props, style } = drawn(
    <ScaledText scaled size={14} marginTop={4}>
      Rent
    </ScaledText>,
  );
  expect(props.allowFontScaling).toBe(true);
  expect(style).toMatchObject({ fontSize: scale(14), lineHeight: 18, color: COLORS.black2, marginTop: 4 });
});

describe('SimpleText', () => {
  // 'regular' is a key of `textTypes`, not one of its values, hence the cast. Like the empty type
  // it finds no step and falls back to `textSmall`, 12 on 14. A missing font leaves the regular
  // family that each step carries.
  test.each([
    ['regular' as TextType, undefined, [12, 14, FONTS.appFont]],
    ['' as const, undefined, [12, 14, FONTS.appFont]],
    [textTypes.regular, fontType.bold, [14, 17, FONTS.appFontBold]],
    [textTypes.larger, fontType.medium, [22, 27, FONTS.appFontMedium]],
  ])('of type %p and font %p is %p', (type, font, expected) => {
    const { style } = drawn(<SimpleText type={type} fontType={font} text="Rent" />);
    expect([style.fontSize, style.lineHeight, style.fontFamily]).toEqual(expected);
  });

  // The query joins the nested texts in order, so children drawn first would give " dueRent" and
  // not be found.
  test('draws its text before its children', () => {
    render(
      <SimpleText text="Rent">
        <Text> due</Text>
      </SimpleText>,
    );
    expect(screen.getByText('Rent due')).toBeOnTheScreen();
  });

  // Without a type both versions take `textSmall`, but its line is 16 here instead of 14. On a
  // window 411 wide, 12 on 16 becomes 13 on 18 after flooring.
  test("has taller, scaled lines in the suite's version", () => {
    const { style } = drawn(<SimpleTextV2 text="Rent" />);
    expect([style.fontSize, style.lineHeight]).toEqual([wholeScale(12), wholeScale(16)]);
  });
});

describe('HighlightedText', () => {
  const highlightStyle = { color: 'gold' };
  // Picks the pieces by their own gold style, in the order they are drawn. The surrounding text
  // isn't gold and so stays out of the list.
  const highlighted = () =>
    screen
      .UNSAFE_getAllByType(Text)
      .filter(({ props }) => StyleSheet.flatten(props.style)?.color === 'gold')
      .map(({ props }) => props.children);

  // Words are matched as plain text and by case: "(" is no pattern, the dot in "20." doesn't match
  // the last digit of "200", and "save" is passed over while both "Save" are found. An empty word
  // highlights nothing.
  test.each([
    ['Save (20%) or save 20', [], []],
    ['Save (20%) or save 20', ['('], ['(']],
    ['Save 20. Save 200', ['20.'], ['20.']],
    ['Save more, save often, Save now', ['Save'], ['Save', 'Save']],
    ['Save', [''], []],
  ])('%p with %p', (text, words, found) => {
    render(<HighlightedText highlightStyle={highlightStyle} text={text} wordsToHighlight={words} />);
    // Cutting the text into pieces must not lose or double a character: joined again it is still
    // the whole sentence.
    expect(screen.getByText(text)).toBeOnTheScreen();
    expect(highlighted()).toEqual(found);
  });

  // The handler gets the word itself, not the press event, so one handler can serve several words.
  test('reports the word that was pressed', () => {
    const onPress = jest.fn();
    render(
      <HighlightedText
        onHighlightedTextPress={onPress}
        text="I agree to the Terms"
        wordsToHighlight={['Terms']}
      />,
    );
    fireEvent.press(screen.getByRole('button', { name: 'Terms' }));
    expect(onPress).toHaveBeenCalledWith('Terms');
  });
});
