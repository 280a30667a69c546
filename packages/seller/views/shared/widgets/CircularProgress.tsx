/*
 * Draws a percentage as a half ring with the number beneath its arch. A grey arc lies below, and a
 * coloured copy of the same path is cut to length by a dash offset.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

interface CircularProgressProps {
  percentage?: number;
  color?: string;
}

const RADIUS = 28;
/**
 * Half the circumference, about 87.96. At 25 percent the offset is 65.97, which leaves 21.99 of
 * the arc visible; at 100 the offset is 0.
 */
const LENGTH = RADIUS * Math.PI;
/**
 * The ends lie 56 apart, twice the radius, which makes the arc an exact half circle. Change the
 * radius and these coordinates together.
 */
const HALF_RING = `M 10 38 A ${RADIUS} ${RADIUS} 0 0 1 66 38`;

/** How far something has come, as a half ring that fills from the left. */
export const CircularProgress = ({ percentage = 0, color = VELTO_COLORS.orange1 }: CircularProgressProps) => (
  <View
    accessibilityRole="progressbar"
    aria-valuemax={100}
    aria-valuemin={0}
    aria-valuenow={percentage}
    style={styles.gauge}
  >
    <Svg fill="none" height={48} strokeLinecap="round" strokeWidth={10} width={76}>
      <Path d={HALF_RING} stroke={VELTO_COLORS.grey11} />
      {/* Its round ends would show a dot where there is nothing. */}
      {percentage > 0 && (
        <Path
          d={HALF_RING}
          stroke={color}
          strokeDasharray={[LENGTH, LENGTH]}
          strokeDashoffset={(LENGTH * (100 - percentage)) / 100}
        />
      )}
    </Svg>
    <BaseText look={[styles.value, { color }]}>{`${percentage}%`}</BaseText>
  </View>
);

const styles = StyleSheet.create({
  gauge: { width: 76, height: 48, marginBottom: 22, alignItems: 'center' },
  value: { position: 'absolute', bottom: 0, fontFamily: FONTS.appFontBold, fontSize: 16 },
});
