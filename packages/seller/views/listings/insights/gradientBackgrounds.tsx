/*
 * Draws the dark gradient panels behind the views graph and what stands over it. Both exports set
 * only a height and share one SVG as wide as the window, laid absolutely from the top left corner.
 */
import { StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Defs, Path, RadialGradient, Stop } from 'react-native-svg';

/**
 * Used for both top corners; the bottom ones stay square.
 */
const RADIUS = 16;

const GradientBackground = ({ height, style }: { height: number; style?: StyleProp<ViewStyle> }) => {
  const { width } = useWindowDimensions();
  // Left corner and top edge: at a width of 360 the line runs to 344, and the last arc ends at
  // 360,16.
  const top = `M0 ${RADIUS}A${RADIUS} ${RADIUS} 0 0 1 ${RADIUS} 0H${width - RADIUS}`;
  return (
    <Svg aria-hidden height={height} style={[styles.background, style]} width={width}>
      <Defs>
        <RadialGradient cx="50%" cy="50%" id={`views${height}`} r="60%">
          <Stop offset={0} stopColor="#085A6C" />
          <Stop offset={1} stopColor="#020F53" />
        </RadialGradient>
      </Defs>
      <Path
        d={`${top}A${RADIUS} ${RADIUS} 0 0 1 ${width} ${RADIUS}V${height}H0Z`}
        fill={`url(#views${height})`}
      />
    </Svg>
  );
};

/** Behind the graph of a listing's views … */
export const GraphGradientBackground = () => <GradientBackground height={410} style={styles.lifted} />;
/** … and behind what stands over it. */
export const ChildGradientBackground = () => <GradientBackground height={170} />;

/**
 * Later styles win, so lifted turns the top from 0 to -8.
 */
const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, left: 0 },
  lifted: { top: -8 },
});
