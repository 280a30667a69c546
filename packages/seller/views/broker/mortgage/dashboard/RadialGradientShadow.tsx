/*
 * Paints a wide, flat radial gradient as an SVG strip that fades downwards. It takes no position
 * itself, so the sections that use it place it through style.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useId } from 'react';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';

interface RadialGradientShadowProps {
  /**
   * A string that sets both the SVG and the rectangle in it, so the two stay equally tall.
   */
  height?: string;
  style?: StyleProp<ViewStyle>;
}

/** Lies along the top of a part of a page, as if the one above threw it. */
export const RadialGradientShadow = ({ height = '60', style }: RadialGradientShadowProps) => {
  // Several of these can be on one page, and a fresh id for each lets every rectangle refer to its
  // own gradient.
  const id = useId();
  // The transform puts the centre in the middle of the window at y = 1 × 100 − 124.5307, about
  // 24.5 above the strip. The radius of 0.85 becomes 340 across and 85 down, so the ellipse ends
  // near y = 60.5, just past the default height of 60. Halfway out, near y = 18, the opacity is
  // already down to 0.01.
  return (
    <Svg aria-hidden height={height} style={style} width="100%">
      <Defs>
        <RadialGradient
          cx={0}
          cy={1}
          gradientTransform={`translate(${WINDOW_WIDTH / 2} -124.5307) scale(400 100)`}
          gradientUnits="userSpaceOnUse"
          id={id}
          r={0.85}
        >
          <Stop offset={0} stopColor={VELTO_COLORS.grey20} stopOpacity={0.2} />
          <Stop offset={0.5} stopColor={VELTO_COLORS.grey9} stopOpacity={0.01} />
        </RadialGradient>
      </Defs>
      <Rect fill={`url(#${id})`} height={height} width="100%" />
    </Svg>
  );
};
