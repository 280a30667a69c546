/*
 * Renders the shared widgets and checks what somebody would see or press: dots, a listing card and
 * a progress ring. Each test works through the rendered output, by test id, text, role or the
 * props of a drawn circle.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { Circle } from 'react-native-svg';
import { IndicatorViewPager } from './IndicatorViewPager';
import { PagerDotIndicator } from './PagerDotIndicator';
import { ProgressCircle } from './ProgressCircle';
import { SelectableListingCard } from './SelectableListingCard';

test.each([
  [{ pageCount: 1, hideSingle: true }, 0],
  [{ pageCount: 1 }, 1],
  [{ pageCount: 0 }, 0],
])('%j shows %p dots', (props, dots) => {
  render(<PagerDotIndicator {...props} />);
  expect(screen.queryAllByTestId(/dot/i)).toHaveLength(dots);
});

// The pattern matches both "dot" and "selectedDot", so the list of ids shows the order of the dots
// as well as which one is selected.
test('the dots follow the pages', () => {
  const dots = () => screen.getAllByTestId(/dot/i).map((dot) => (dot.props as { testID: string }).testID);
  render(
    <IndicatorViewPager indicator={<PagerDotIndicator pageCount={2} />} width={300}>
      <Text>one</Text>
      <Text>two</Text>
    </IndicatorViewPager>,
  );
  const size = { width: 300, height: 100 };
  // With pages 300 wide, 280 is 20 short of the second page, and that must already select the
  // second dot.
  const contentOffset = { x: 280, y: 0 };
  const scroll = { nativeEvent: { contentOffset, contentSize: size, layoutMeasurement: size } };
  act(() => fireEvent.scroll(screen.getByText('one'), scroll));
  expect(dots()).toEqual(['dot', 'selectedDot']);
});

test('a home can be chosen only where that is asked for', () => {
  const choose = jest.fn();
  const home = { id: 7, title: 'Two rooms in Baner', price: 45_000 };
  // The item's id is among the selected ones both times, so only the selectable flag differs
  // between the two renders.
  const card = (selectable: boolean) => (
    <View>
      <SelectableListingCard
        item={home}
        onSelectPress={choose}
        selectable={selectable}
        selectedProperties={[7]}
        service="rent"
      />
    </View>
  );
  const { rerender } = render(card(false));
  fireEvent.press(screen.getByText('₹ 45 K a month'));
  expect(choose).not.toHaveBeenCalled();
  rerender(card(true));
  fireEvent.press(screen.getByRole('checkbox', { checked: true }));
  expect(choose).toHaveBeenCalledWith(home);
});

test.each([
  [0, undefined],
  [25, 75],
  [100, 0],
])('at %i%% a ring leaves %p of itself blank', (progressPercent, blank) => {
  render(<ProgressCircle progressPercent={progressPercent} size={40} strokeWidth={4} />);
  const [, arc] = screen.UNSAFE_getAllByType(Circle);
  const { strokeDashoffset: offset } = (arc?.props ?? {}) as { strokeDashoffset?: number };
  // The radius is 18, half of 40 less the stroke of 4, so the circumference is about 113.1. At 25%
  // an offset of about 84.8 gives 75. A missing offset, or one of 0, passes through the &&
  // unchanged.
  expect(offset && Math.round((100 * offset) / (2 * Math.PI * 18))).toBe(blank);
});
