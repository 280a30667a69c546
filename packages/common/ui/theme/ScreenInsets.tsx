import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { FIRST_METRICS } from './FIRST_METRICS';

/** Tells what lies in it which edges of the screen the phone covers. Each window needs its own. */
export const ScreenInsets = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={FIRST_METRICS}>{children}</SafeAreaProvider>
);
