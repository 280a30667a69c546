/*
 * Draws a panel with a soft radial light, scaled from a drawing of 360 by 273. The upper edge lies
 * at 16 and rises between 160 and 200 to a tip at 180, the middle of the width.
 */
import { StyleSheet } from 'react-native';
import Svg, { Defs, Path, RadialGradient, Stop } from 'react-native-svg';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';

/** Behind a message: its upper side rises to a notch. */
export const BackGroundSvg = () => (
  <Svg aria-hidden height={scale(273)} style={styles.panel} viewBox="0 0 360 273" width={scale(360)}>
    <Defs>
      <RadialGradient id="panelLight">
        <Stop offset={0} stopColor={VELTO_COLORS.bluish_purplec8} />
        <Stop offset={1} stopColor={COLORS.white} stopOpacity={0.05} />
      </RadialGradient>
    </Defs>
    <Path d="M0 16H160L180 0L200 16H360V273H0Z" fill="url(#panelLight)" />
  </Svg>
);

/**
 * Being absolute, it takes no room among its siblings, and presses pass through it.
 */
const styles = StyleSheet.create({
  panel: { position: 'absolute', top: 0, alignSelf: 'center', pointerEvents: 'none' },
});
