/*
 * Draws the headers and checks what a press calls, which of two rival props wins and which style
 * the row ends up with. `draw` puts a `ScreenHeader` into a navigation made by hand, so that going
 * back can be observed without a navigator. The strip is tried on different systems by overriding
 * `Platform`.
 */
import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Platform, StatusBar, StyleSheet, Text } from 'react-native';
import Animated from 'react-native-reanimated';
import { COLORS } from '../theme/COLORS';
import { HEADER_HEIGHT, ScreenHeader } from './ScreenHeader';
import { SectionHeader } from './SectionHeader';
import { StatusBarView } from './StatusBarView';

// Brings back the real `Platform` after the strip's tests, so that no later test runs on a
// pretended system.
afterEach(() => jest.restoreAllMocks());

/**
 * The stub has just the two methods a way back needs, and `as never` lets it pass for a whole
 * navigation. It is returned so that a test can watch `goBack` or give it a body.
 */
const draw = (props: ComponentProps<typeof ScreenHeader>) => {
  const navigation = { canGoBack: () => true, goBack: jest.fn() };
  render(
    <NavigationContext value={navigation as never}>
      <ScreenHeader {...props} />
    </NavigationContext>,
  );
  return navigation;
};

describe('ScreenHeader', () => {
  test.each([
    ['goes back', { own: false }, ['heard', 'back']],
    ['stays when told so', { own: false, shouldGoBack: false }, ['heard']],
    ["takes the caller's way, and only that", { own: true }, ['heard', 'own']],
  ])('a press on the arrow %s', (_name, { own, ...props }, expected) => {
    // One list for all three callbacks, so that the comparison covers their order as well as which
    // of them ran.
    const calls: string[] = [];
    const navigation = draw({
      ...props,
      onBackPress: () => calls.push('heard'),
      backAction: own ? () => calls.push('own') : undefined,
    });
    // The header already holds this same mock, so a body given after the drawing still counts at
    // the press.
    navigation.goBack.mockImplementation(() => calls.push('back'));
    fireEvent.press(screen.getByRole('button', { name: 'Back' }));
    expect(calls).toEqual(expected);
  });

  test('draws an element of the caller in place of the text at the right', () => {
    const onHeaderRightPress = jest.fn();
    draw({ headerTitle: 'Pay rent', headerRightTitle: 'Clear', onHeaderRightPress });
    expect(screen.getByText('Pay rent')).toHaveStyle({
      fontSize: 20,
      fontWeight: 'bold',
      color: COLORS.white,
    });
    fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
    expect(onHeaderRightPress).toHaveBeenCalled();

    screen.unmount();
    draw({ headerRight: <Text>Own</Text>, headerRightTitle: 'Clear' });
    expect(screen.getByText('Own')).toBeOnTheScreen();
    expect(screen.queryByText('Clear')).toBeNull();
  });

  // The first row gives both values and moves; the second lacks a height, so its opacity is
  // ignored too and the row keeps `HEADER_HEIGHT`.
  test.each([
    [
      { headerHeight: 30, opacity: 0.5 },
      { height: 30, opacity: 0.5 },
    ],
    [{ opacity: 0.5 }, { height: HEADER_HEIGHT }],
  ])('animated by %j, its row has %j', (values, look) => {
    draw({ isAnimated: true, ...values });
    const row = screen.UNSAFE_getByType(Animated.View);
    // Flattening merges the style list with later entries winning, so 30 replaces the resting 50.
    expect(StyleSheet.flatten(row.props.style)).toMatchObject(look);
  });
});

// "10.3" parses to 10, below 11, and gives 20; "16.1" gives 0. An empty release parses to NaN and
// leaves the height open, while Android gets 0 whatever its release.
test.each([
  ['ios', '10.3', 20],
  ['ios', '16.1', 0],
  ['ios', '', undefined],
  ['android', '9', 0],
] as const)('the status bar strip on %s %s is %p high', (os, release, height) => {
  jest.replaceProperty(Platform, 'OS', os);
  // Both places that tell a release say the same, so the row's value holds whichever is read.
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(release);
  jest.spyOn(Platform, 'constants', 'get').mockReturnValue({ Release: release } as never);
  render(<StatusBarView backgroundColor="red" barStyle="dark-content" />);
  expect(screen.toJSON()).toHaveProperty('props.style', { height, backgroundColor: 'red' });
  expect(screen.UNSAFE_getByType(StatusBar).props).toMatchObject({ barStyle: 'dark-content' });
});

test('SectionHeader has the buttons that it is asked for', () => {
  const pressed: string[] = [];
  const data = { title: 'Ratings', subtitle: 'What residents say' };
  const { rerender } = render(<SectionHeader data={data} />);
  expect(screen.queryAllByRole('button')).toEqual([]);
  rerender(
    <SectionHeader
      data={data}
      onPressNavigateBtn={() => pressed.push('chevron')}
      onPressSeeAll={() => pressed.push('all')}
      showNavigateBtn
      showSeeAllBtn
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'See all' }));
  // The chevron is found by "Ratings", the section's title, which is its label.
  fireEvent.press(screen.getByRole('button', { name: 'Ratings' }));
  expect(pressed).toEqual(['all', 'chevron']);
});
