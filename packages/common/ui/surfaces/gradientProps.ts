import type { ViewProps } from 'react-native';
import type { GradientDirection } from '../theme/gradient';

export interface GradientProps extends ViewProps, Partial<GradientDirection> {
  colors: readonly string[];
  /** Where each colour stands between `start` and `end`; evenly spread without. */
  locations?: readonly number[];
}
