import type { ViewProps } from 'react-native';
import LinearGradient from 'react-native-linear-gradient';
import type { GradientDirection } from '../theme/gradient';

export interface GradientProps extends ViewProps, Partial<GradientDirection> {
  colors: readonly string[];
  /** Where each colour stands between `start` and `end`; evenly spread without. */
  locations?: readonly number[];
}

/** A view filled with colours that run along a line: from top to bottom, unless told otherwise. */
export const Gradient = ({ colors, locations, ...rest }: GradientProps) => (
  <LinearGradient {...rest} colors={[...colors]} locations={locations && [...locations]} />
);
