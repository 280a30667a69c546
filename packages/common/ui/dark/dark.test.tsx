import { fireEvent, render, screen } from '@testing-library/react-native';
import type { TextStyle } from 'react-native';
import { StyleSheet, Text, View } from 'react-native';
import { Stop } from 'react-native-svg';
import { Gradient } from '../surfaces/Gradient';
import { BackgroundWrapper } from './BackgroundWrapper';
import { borderRing } from './borderRing';
import { ButtonSkeleton } from './ButtonSkeleton';
import { createGradientViewStyle } from './createGradientViewStyle';
import { DialogBoxScreen } from './DialogBoxScreen';
import { GradientBorder } from './GradientBorder';
import { HighlightedText } from './HighlightedText';
import { LowImpactBtn } from './LowImpactBtn';
import { PriceText } from './PriceText';
import { RatingStar, StarRating } from './StarRating';

const layout = (width: number, height: number) => ({
  nativeEvent: { layout: { x: 0, y: 0, width, height } },
});
const styleOf = (text: string): TextStyle => StyleSheet.flatten(screen.getByText(text).props.style);

describe('a gradient for a border', () => {
  test.each([
    [
      { borderWidth: 1, paddingLeft: 16, paddingRight: 16 },
      { paddingLeft: 16, paddingRight: 16, paddingTop: 1, paddingBottom: 1 },
    ],
    [
      { borderWidth: 2, padding: 10 },
      { padding: 10, paddingLeft: 12, paddingRight: 12, paddingTop: 12, paddingBottom: 12 },
    ],
    [
      { borderWidth: 1, borderTopWidth: 0 },
      { paddingLeft: 1, paddingRight: 1, paddingTop: 0, paddingBottom: 1 },
    ],
    [
      { borderWidth: 1, paddingHorizontal: 16 },
      { paddingHorizontal: 16, paddingTop: 1, paddingBottom: 1 },
    ],
  ])('%p keeps its content clear of the ring', (mainStyle, mainViewStyle) => {
    expect(createGradientViewStyle({ mainStyle })).toEqual({ mainViewStyle });
  });

  test('the ring leaves out a side without a border, and radii fit the view', () => {
    const size = { width: 40, height: 20 };
    const [, inside] = borderRing({ borderWidth: 1, borderTopWidth: 0 }, size).split('Z');
    expect(inside).toMatch(/^M1 0H39.*V19.*H1/);
    expect(borderRing({ borderWidth: 2, borderRadius: 100 }, size)).toBe(
      borderRing({ borderWidth: 2, borderRadius: 10 }, size),
    );
  });

  test('a colour keeps its alpha', () => {
    render(
      <GradientBorder
        borderWidth={1}
        gradientProps={{ colors: ['rgba(9, 255, 255, 0.2)', 'transparent'] }}
      />,
    );
    fireEvent(screen.UNSAFE_getByType(View), 'layout', layout(100, 50));
    const stops = screen.UNSAFE_getAllByType(Stop).map(({ props }) => props);
    expect(stops).toMatchObject([
      { offset: 0, stopColor: '#09ffff', stopOpacity: 0.2 },
      { offset: 1, stopOpacity: 0 },
    ]);
  });

  test.each([
    [[], [], 0, 0],
    [['red'], ['red'], 0, 0],
    [['red', 'blue'], ['red'], 1, 0],
    [['red'], ['red', 'blue'], 0, 1],
  ])('BackgroundWrapper with borders %p on %p', (borderColors, contentGradientColors, rings, fills) => {
    render(
      <BackgroundWrapper borderColors={borderColors} contentGradientColors={contentGradientColors}>
        <Text>Offer</Text>
      </BackgroundWrapper>,
    );
    expect(screen.getByText('Offer')).toBeOnTheScreen();
    expect(screen.UNSAFE_queryAllByType(GradientBorder)).toHaveLength(rings);
    expect(screen.UNSAFE_queryAllByType(Gradient)).toHaveLength(fills);
  });
});

test('ButtonSkeleton draws the first of each slot and nothing else', () => {
  const onPress = jest.fn();
  const { rerender } = render(
    <ButtonSkeleton onPress={onPress}>
      <Text>Stray</Text>
      <ButtonSkeleton.Content>
        <Text>Pay</Text>
      </ButtonSkeleton.Content>
      <ButtonSkeleton.Content>
        <Text>Pay twice</Text>
      </ButtonSkeleton.Content>
    </ButtonSkeleton>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Pay' }));
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(
    <ButtonSkeleton>
      <ButtonSkeleton.ExtraInfo>
        <Text>Save 20%</Text>
      </ButtonSkeleton.ExtraInfo>
    </ButtonSkeleton>,
  );
  expect(screen.getByRole('button')).toHaveTextContent('Save 20%');
});

test.each([
  [{}, 14, '500', false],
  [{ underline: true }, 14, '500', false],
  [{ lightFontWeight: true }, 14, '400', false],
  [{ lightFontWeight: true, underline: true }, 14, '400', true],
  [{ small: true }, 12, '500', false],
  [{ small: true, underline: true }, 12, '500', true],
  [{ small: true, lightFontWeight: true }, 12, '400', false],
  [{ small: true, lightFontWeight: true, underline: true }, 12, '400', true],
])('LowImpactBtn with %p', (look, fontSize, fontWeight, underlined) => {
  render(<LowImpactBtn {...look} title="Skip" />);
  expect(styleOf('Skip')).toMatchObject({ fontSize, fontWeight });
  expect(styleOf('Skip').textDecorationLine).toBe(underlined ? 'underline' : undefined);
});

describe('HighlightedText', () => {
  const highlightStyle = { color: 'gold' };
  const highlighted = () =>
    screen
      .UNSAFE_getAllByType(Text)
      .filter(({ props }) => StyleSheet.flatten(props.style)?.color === 'gold')
      .map(({ props }) => props.children);

  test.each([
    ['Save (20%) or save 20', [], []],
    ['Save (20%) or save 20', ['('], ['(']],
    ['Save 20. Save 200', ['20.'], ['20.']],
    ['Save more, save often, Save now', ['Save'], ['Save', 'Save']],
    ['Save', [''], []],
  ])('%p with %p', (text, words, found) => {
    render(<HighlightedText highlightStyle={highlightStyle} text={text} wordsToHighlight={words} />);
    expect(screen.getByText(text)).toBeOnTheScreen();
    expect(highlighted()).toEqual(found);
  });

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

test.each([
  [{ value: 4999 }, '₹4999'],
  [{ value: '0' }, '₹0'],
  [{ value: 0 }, ''],
  [{ value: 4999, currencySign: '' }, '4999'],
])('PriceText with %p reads %p', (price, text) => {
  render(<PriceText {...price} />);
  expect(screen.getByText(text, { exact: true })).toBeOnTheScreen();
});

test('the strike line is as wide as the price', () => {
  render(<PriceText cut value="6,999" />);
  fireEvent(screen.getByText('₹6,999'), 'layout', layout(48, 20));
  const strike = screen.UNSAFE_getAllByType(View).at(-1);
  expect(StyleSheet.flatten(strike?.props.style)).toMatchObject({ width: 48, height: 1 });
});

test.each([
  [undefined, 0],
  [-1, 0],
  [3.5, 4],
  [9, 5],
])('a rating of %p fills %p of five stars', (rating, filled) => {
  render(<StarRating rating={rating} />);
  const stars = screen.UNSAFE_getAllByType(RatingStar);
  expect(stars).toHaveLength(5);
  expect(stars.filter(({ props }) => props.filled)).toHaveLength(filled);
});

test('a dialog tells its opener when its route is removed', () => {
  const onCloseWebView = jest.fn();
  const listeners = new Map<string, () => void>();
  const navigation = {
    goBack: jest.fn(() => listeners.get('beforeRemove')?.()),
    addListener: (event: string, listener: () => void) => {
      listeners.set(event, listener);
      return () => listeners.delete(event);
    },
  };
  const params = { title: 'Terms', view: <Text>All about it</Text>, onCloseWebView };
  const { unmount } = render(<DialogBoxScreen navigation={navigation as never} route={{ params }} />);
  expect(screen.getByRole('header')).toHaveTextContent('Terms');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  unmount();
  expect(onCloseWebView).toHaveBeenCalledTimes(1);
  expect(listeners.size).toBe(0);
});
