/*
 * Checks when KeptPlace may change its height. Each case renders it pending, fakes where it lies
 * in the window, and renders it again with the outcome.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { WINDOW_HEIGHT } from '@tavreno/common/ui/theme/dimensions';
import { KeptPlace } from './KeptPlace';

type Measured = (x: number, y: number, width: number, height: number) => void;

const HEIGHT = 200;
const hooks = <Text>Hooks</Text>;

// At top 0 the place ends at 200, which is in sight in a window at least 300 high, so the height
// stays. At the window's height it ends far below the fold, so the height is let go.
test.each([
  ['what comes while somebody reads below it', 0, hooks, HEIGHT],
  ['what comes before', WINDOW_HEIGHT, hooks, undefined],
  ['nothing, while somebody reads below it', 0, null, HEIGHT],
  ['nothing, before', WINDOW_HEIGHT, null, undefined],
])('%s: the place is at %p', (_what, top, coming, height) => {
  const { rerender } = render(
    <KeptPlace height={HEIGHT} isPending>
      {null}
    </KeptPlace>,
  );
  // Looked up anew at each call, so that the style is read after the second render.
  const place = () => screen.UNSAFE_getAllByType(View)[0] as ReactTestInstance;
  const { measureInWindow } = place().instance as { measureInWindow: jest.Mock };
  // Must be set before the second render, whose effect measures; the first has nothing to change
  // and doesn't measure.
  measureInWindow.mockImplementation((tell: Measured) => tell(0, top, 360, HEIGHT));
  rerender(
    <KeptPlace height={HEIGHT} isPending={false}>
      {coming}
    </KeptPlace>,
  );
  // A closed place has no style at all, hence the empty object.
  const { minHeight }: ViewStyle = StyleSheet.flatten(place().props.style as ViewStyle) ?? {};
  expect(minHeight).toBe(height);
  expect(screen.queryByText('Hooks') !== null).toBe(coming !== null);
});
