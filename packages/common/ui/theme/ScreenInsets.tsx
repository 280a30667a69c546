import { SafeAreaProvider } from 'react-native-safe-area-context';
import { FIRST_METRICS } from './FIRST_METRICS';
import type { ScreenInsetsProps } from './ScreenInsetsProps';

/**
 * Tells what lies in it which of its edges the phone covers. Each window needs its own, and so does a part of one that
 * doesn't reach the edges.
 */
export const ScreenInsets = ({ first = FIRST_METRICS.insets, children }: ScreenInsetsProps) => (
  <SafeAreaProvider initialMetrics={{ ...FIRST_METRICS, insets: first }}>{children}</SafeAreaProvider>
);
