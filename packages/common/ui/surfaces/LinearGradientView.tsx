import { Gradient } from './Gradient';
import { Constants, GradientPositionConstants } from './GradientPositionConstants';
import type { GradientProps } from './gradientProps';

const { XY_00, XY_01, XY_11 } = GradientPositionConstants;

interface LinearGradientViewProps extends Partial<GradientProps> {
  /** A false value lets the colours run from left to right, whatever `start` and `end` say. */
  vertical?: boolean | 0 | null;
}

export const LinearGradientView = ({
  colors = Constants.colors,
  start = XY_00,
  end = XY_01,
  vertical = true,
  ...rest
}: LinearGradientViewProps) => (
  <Gradient {...rest} colors={colors} start={vertical ? start : XY_01} end={vertical ? end : XY_11} />
);
