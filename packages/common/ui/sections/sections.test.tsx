/*
 * Renders the sections and checks what a user would see or set off: the grey bars of a loading
 * text, its line limit, the sample of a tile, the terms link and the padding of a card. Styles are
 * compared after flattening, so what counts is the value that wins and not the order of the style
 * array.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { StyleSheet } from 'react-native';
import { PRIVACY_POLICY_URL } from '../../shared/strings/legalTexts';
import { FONTS } from '../theme/FONTS';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { SectionCard } from './SectionCard';
import { SectionTileCard } from './SectionTileCard';
import { TextWrapper } from './TextWrapper';
import { TncLinkText } from './TncLinkText';

describe('TextWrapper', () => {
  // With three lines asked for, the bars take their measures from the text's own style.
  test('draws a bar for each line that is to come', () => {
    render(
      <TextWrapper isFetched={false} placeholderLines={3} style={{ fontSize: 16, lineHeight: 24 }}>
        Rent
      </TextWrapper>,
    );
    // The root is the plain view around the bars, so its children are the bars themselves.
    const bars = (screen.toJSON() as ReactTestRendererJSON).children as ReactTestRendererJSON[];
    // The height is the font size, 16, and the gap above is what the line height leaves: 24 - 16 =
    // 8.
    expect(bars.map((bar) => StyleSheet.flatten(bar.props.style))).toEqual(
      Array(3).fill(
        expect.objectContaining({
          backgroundColor: VELTO_COLORS.paleGrey18,
          height: 16,
          marginTop: 8,
          borderRadius: 4,
        }),
      ),
    );
  });

  // The single bar is a text element without its children, so "Rent" must not show before it is
  // fetched.
  test('a single bar says nothing yet', () => {
    render(
      <TextWrapper isFetched={false} placeholderStyle={{ width: 140 }} testID="text">
        Rent
      </TextWrapper>,
    );
    expect(screen.getByTestId('text')).toHaveTextContent('');
    expect(screen.getByTestId('text')).toHaveStyle({ backgroundColor: VELTO_COLORS.paleGrey18, width: 140 });
  });

  // The onboarding source only supplies a default of one line, which an explicit `numberOfLines`
  // beats. The number of placeholder lines sets no limit on a fetched text.
  test.each([
    [{ source: 'fromNewOnBoarding' }, 1],
    [{ source: 'fromNewOnBoarding', numberOfLines: 2 }, 2],
    [{ placeholderLines: 3 }, undefined],
  ])('given %j, its text has %p lines at most', (props, lines) => {
    render(<TextWrapper {...props}>Rent</TextWrapper>);
    expect(screen.getByText('Rent').props.numberOfLines).toBe(lines);
  });
});

// No data is passed, so the pressed tile is the built-in sample, and its `id` has to reach the
// handler.
test('a tile hands back what it shows, also when that is its sample', () => {
  const onPress = jest.fn();
  render(<SectionTileCard onPress={onPress} />);
  fireEvent.press(screen.getByText('Lorem ipsum'));
  expect(onPress).toHaveBeenCalledWith(expect.objectContaining({ id: 'slot' }));
});

describe('TncLinkText', () => {
  test('tells where it stands, then opens the page', () => {
    // Both callbacks push into one array, so the final comparison also proves their order: the
    // origin first, then the page.
    const calls: unknown[] = [];
    render(
      <TncLinkText
        beforeLinkOpen={(origin) => calls.push(origin)}
        fromCrfForm
        openLink={(page) => calls.push(page)}
      />,
    );
    expect(screen.getByText('By clicking above you agree to')).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('link', { name: 'Terms & Conditions' }));
    expect(calls).toEqual([
      { fromCrfForm: true, fromLoginModal: false },
      { url: PRIVACY_POLICY_URL, title: 'Privacy Policy', useBottomSheet: false, fromPostCRF: false },
    ]);
  });

  test("is a bare link without its text, and the caller's font wins over the bold one", () => {
    const { rerender } = render(<TncLinkText isBold openLink={jest.fn()} text="" />);
    // The pattern matches any text of at least one character, so an empty sentence that was still
    // drawn would not be caught here, but any other text would.
    expect(screen.getAllByText(/./)).toEqual([screen.getByText('Terms & Conditions')]);
    expect(screen.getByText('Terms & Conditions')).toHaveStyle({ fontFamily: FONTS.appFontBold });
    // `isBold` stays set, so the change of font can only come from `linkStyle`.
    rerender(<TncLinkText isBold linkStyle={{ fontFamily: 'serif' }} openLink={jest.fn()} text="" />);
    expect(screen.getByText('Terms & Conditions')).toHaveStyle({ fontFamily: 'serif' });
  });
});

// The bottom padding must be 0 while the top one keeps the caller's 4; with no children given, the
// card holds nothing.
test('SectionCard ends flush with a "view all" row', () => {
  render(<SectionCard testID="card" showButtomViewAll paddingTop={4} />);
  expect(screen.getByTestId('card')).toHaveStyle({ paddingTop: 4, paddingBottom: 0 });
  expect(screen.getByTestId('card').children).toEqual([]);
});
