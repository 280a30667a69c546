/*
 * Paints a pink glow behind its children: an SVG panel as wide as the window, filled with a radial
 * gradient that fades to transparent. The panel is placed absolutely and takes no touches, so it
 * neither moves the children nor blocks presses.
 */
import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, Path, RadialGradient, Stop } from 'react-native-svg';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';

const HEIGHT = 210;
const RADIUS = 32;
/**
 * Goes clockwise from below the top left corner, rounding the two upper corners only. For a window
 * 360 wide the pieces join to M0 32A32 32 0 0 1 32 0H328A32 32 0 0 1 360 32V210H0Z.
 */
const OUTLINE = [
  `M0 ${RADIUS}A${RADIUS} ${RADIUS} 0 0 1 ${RADIUS} 0`,
  `H${WINDOW_WIDTH - RADIUS}A${RADIUS} ${RADIUS} 0 0 1 ${WINDOW_WIDTH} ${RADIUS}`,
  `V${HEIGHT}H0Z`,
].join('');
/** An ellipse whose middle lies above the panel. */
const GLOW = `translate(${WINDOW_WIDTH / 2} -14.5) scale(284.871 70)`;

interface DuruvoZivoGlowBackgroundProps extends ViewProps {
  children?: ReactNode;
}

/** Light that falls from above on what the plan tells. */
export const DuruvoZivoGlowBackground = ({ children, ...rest }: DuruvoZivoGlowBackgroundProps) => (
  <View {...rest}>
    <View pointerEvents="none" style={styles.behind}>
      <Svg height={HEIGHT} opacity={0.17} width={WINDOW_WIDTH}>
        <Defs>
          <RadialGradient
            cx={0}
            cy={0}
            fx={0}
            fy={0}
            gradientTransform={GLOW}
            gradientUnits="userSpaceOnUse"
            id="subscription_glow"
            r={1}
          >
            <Stop offset={0} stopColor="#FB35A2" />
            <Stop offset={1} stopColor="#222222" stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Path d={OUTLINE} fill="url(#subscription_glow)" />
      </Svg>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({ behind: { ...StyleSheet.absoluteFill, height: HEIGHT } });
