import LinearGradient from 'react-native-linear-gradient';
import type { GradientProps } from './gradientProps';

/** A view filled with colours that run along a line: from top to bottom, unless told otherwise. */
export const Gradient = ({ colors, locations, ...rest }: GradientProps) => (
  <LinearGradient {...rest} colors={[...colors]} locations={locations && [...locations]} />
);
