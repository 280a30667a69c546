/*
 * Draws an ellipse of white light that is full in the middle, 0.7 at about 55% of the way out and
 * gone at the rim.
 */
import { StyleSheet } from 'react-native';
import Svg, { Defs, Ellipse, RadialGradient, Stop } from 'react-native-svg';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getHeight, WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';

/** A white glow, behind dark text over the camera. */
export const CustomEllipse = () => {
  // With a window of 360 by 800 this gives 480, so ry is 240. The rx of 216 is more than half the
  // width, so the glow is cut off at the sides before it has faded out.
  const height = 0.6 * getHeight();
  return (
    <Svg aria-hidden height={height} style={styles.glow} width={WINDOW_WIDTH}>
      <Defs>
        <RadialGradient id="glow">
          <Stop offset={0} stopColor={COLORS.white} stopOpacity={1} />
          <Stop offset={0.552083} stopColor={COLORS.white} stopOpacity={0.7} />
          <Stop offset={1} stopColor={COLORS.white} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Ellipse
        cx={WINDOW_WIDTH / 2}
        cy={height / 2}
        fill="url(#glow)"
        rx={0.6 * WINDOW_WIDTH}
        ry={height / 2}
      />
    </Svg>
  );
};

/**
 * No offsets are set, so the parent's alignment places it.
 */
const styles = StyleSheet.create({ glow: { position: 'absolute', pointerEvents: 'none' } });
