import { initialWindowMetrics } from 'react-native-safe-area-context';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from './dimensions';

/** For a `SafeAreaProvider`, until the window tells its own: what lies in it is then drawn at once. */
export const FIRST_METRICS = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: WINDOW_WIDTH, height: WINDOW_HEIGHT },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
