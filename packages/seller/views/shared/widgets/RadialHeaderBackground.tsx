/*
 * Paints a faint light over a shape with rounded lower corners. The gradient is a unit circle,
 * scaled to 170 by 36 and moved to the middle of the top edge, slightly above it. The drawing
 * stretches in width while its height stays 91.
 */
import Svg, { Defs, Path, RadialGradient, Stop } from 'react-native-svg';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

const { lightGrey7, lightgrey21, grey9 } = VELTO_COLORS;

/** A soft light behind a header. */
export const RadialHeaderBackground = () => (
  <Svg aria-hidden height={91} opacity={0.5} preserveAspectRatio="none" viewBox="0 0 360 91" width="100%">
    <Defs>
      <RadialGradient
        cx={0}
        cy={0}
        gradientTransform="translate(180 -11) scale(170 36)"
        gradientUnits="userSpaceOnUse"
        id="headerLight"
        r={1}
      >
        <Stop offset={0} stopColor={lightGrey7} />
        <Stop offset={0.4} stopColor={lightgrey21} />
        <Stop offset={1} stopColor={grey9} stopOpacity={0.01} />
      </RadialGradient>
    </Defs>
    <Path d="M0 0H360V75A16 16 0 0 1 344 91H16A16 16 0 0 1 0 75Z" fill="url(#headerLight)" />
  </Svg>
);
