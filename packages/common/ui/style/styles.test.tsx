/*
 * Checks that merged styles are built anew only when a watched value changes, that a caller's
 * styles win over a component's own, and that a wrapped component learns its route's name. Where
 * the number of builds matters, the factory is a mock, and rerenders with equal or changed values
 * show when it runs.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { render, renderHook, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text, View } from 'react-native';
import { useStyles } from './useStyles';
import { withNavigationRoute } from './withNavigationRoute';
import { withStyles } from './withStyles';

describe('useStyles', () => {
  const A = { color: 'red' };
  const B = { color: 'blue' };

  test('builds anew only when a value changes', () => {
    const factory = jest.fn(({ isDark }: { isDark: boolean }) => ({ opacity: isDark ? 1 : 0.5 }));
    const { result, rerender } = renderHook(
      ({ isDark }: { isDark: boolean }) => useStyles(factory, { isDark }),
      {
        initialProps: { isDark: false },
      },
    );
    const first = result.current;
    // The params are a new object with an equal value. Values are compared one by one, so the very
    // same style comes back.
    rerender({ isDark: false });
    expect(result.current).toBe(first);
    expect(factory).toHaveBeenCalledTimes(1);
    rerender({ isDark: true });
    expect(result.current).toEqual({ opacity: 1 });
  });

  // Unwatched, the new style B goes unnoticed and the cached A stays. Watched, the change from A
  // to B causes a new merge.
  test.each([
    [true, B],
    [false, A],
  ])('a new style alone, watched: %p', (watchStyle, expected) => {
    const { result, rerender } = renderHook(
      ({ style }: { style: object }) =>
        useStyles(({ size }: { size: number }) => ({ fontSize: size }), { size: 14, style }, { watchStyle }),
      { initialProps: { style: A } },
    );
    rerender({ style: B });
    expect(result.current).toEqual({ fontSize: 14, ...expected });
  });

  test("lays the caller's named styles over a plain record", () => {
    const own = { box: { flex: 1 }, label: { color: 'red' } };
    // The null in the caller's list is skipped, and `box`, which the caller doesn't name, stays as
    // it was.
    const { result } = renderHook(() => useStyles(own, { style: [{ label: B }, null] }));
    expect(result.current).toEqual({ box: { flex: 1 }, label: B });
  });
});

describe('withStyles', () => {
  test('gives a native view its style and the reference', () => {
    const factory = jest.fn(({ isDark }: { isDark: boolean }) => ({ opacity: isDark ? 1 : 0.5 }));
    const Box = withStyles(factory, { propKeys: ['isDark'], isCoreComponent: true })(View);
    const ref = createRef<View>();
    const { rerender } = render(<Box ref={ref} testID="box" isDark={false} style={{ width: 10 }} />);
    // The label and the style object are new, but neither is among the `propKeys`, so the factory
    // doesn't run again.
    rerender(<Box ref={ref} testID="box" isDark={false} aria-label="other" style={{ width: 10 }} />);
    expect(factory).toHaveBeenCalledTimes(1);
    expect(ref.current).not.toBeNull();
    rerender(<Box ref={ref} testID="box" isDark style={{ width: 10 }} />);
    expect(screen.getByTestId('box')).toHaveStyle({ opacity: 1, width: 10 });
  });

  test('gives a component named styles, unless the caller brings its own', () => {
    const Label = ({ styles }: { styles: { label: object } }) => <Text style={styles.label}>label</Text>;
    const Styled = withStyles({ label: { color: 'red' } })(Label);
    const { rerender } = render(<Styled />);
    expect(screen.getByText('label')).toHaveStyle({ color: 'red' });
    rerender(<Styled styles={{ label: { color: 'blue' } }} />);
    expect(screen.getByText('label')).toHaveStyle({ color: 'blue' });
    expect(Styled.displayName).toBe('WithStyles(Label)');
    // Without a component there is nothing to wrap, and undefined is passed through instead of
    // failing.
    expect(withStyles({})(undefined)).toBeUndefined();
  });
});

test('withNavigationRoute names the route, if there is one', () => {
  // The quotes make an empty name visible and tell it apart from undefined, which would be printed
  // as a word.
  const Where = withNavigationRoute(({ currentRoute }: { currentRoute?: string }) => (
    <Text>{`at "${currentRoute}"`}</Text>
  ));
  render(
    <>
      <Where />
      <NavigationRouteContext value={{ key: '1', name: 'ORDER_REVIEW_SCREEN' }}>
        <Where />
      </NavigationRouteContext>
    </>,
  );
  // The first one stands outside any route and gets an empty string.
  expect(screen.getAllByText(/^at/).map((where) => where.props.children)).toEqual([
    'at ""',
    'at "ORDER_REVIEW_SCREEN"',
  ]);
});
