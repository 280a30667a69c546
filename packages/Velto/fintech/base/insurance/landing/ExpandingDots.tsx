/*
 * Draws a row of dots over a horizontal pager, one for each entry of the data. The dot of the page
 * in sight widens and changes its colour as the pages move. The scroll offset comes in as a shared
 * value and is read inside the animated style, so the dots keep up with the scroll without a React
 * render.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

interface DotLook {
  dotStyle?: StyleProp<ViewStyle>;
  inActiveDotOpacity?: number;
  inActiveDotColor?: string;
  expandingDotWidth?: number;
  activeDotColor?: string;
}

interface ExpandingDotsProps extends DotLook {
  /** How far the pages, each as wide as the window, are scrolled. */
  scrollX: SharedValue<number>;
  data: readonly unknown[];
  containerStyle?: StyleProp<ViewStyle>;
}

const SIZE = 10;

const Dot = ({
  index,
  scrollX,
  dotStyle,
  inActiveDotOpacity = 0.6,
  inActiveDotColor = VELTO_COLORS.black0,
  expandingDotWidth = 12,
  activeDotColor = VELTO_COLORS.seafoamBlue,
}: DotLook & { index: number; scrollX: SharedValue<number> }) => {
  // Needs a plain number: a width such as '50%' in dotStyle would turn into NaN here.
  const width = Number(StyleSheet.flatten(dotStyle)?.width ?? SIZE);
  const look = useAnimatedStyle(() => {
    // Counted in pages: with a window of 400 and an offset of 600 this is 1.5, so dots 1 and 2 are
    // both halfway, 11 wide by default.
    const x = scrollX.get() / WINDOW_WIDTH;
    const pages = [index - 1, index, index + 1];
    return {
      backgroundColor: interpolateColor(x, pages, [inActiveDotColor, activeDotColor, inActiveDotColor]),
      opacity: interpolate(x, pages, [inActiveDotOpacity, 1, inActiveDotOpacity], Extrapolation.CLAMP),
      width: interpolate(x, pages, [width, expandingDotWidth, width], Extrapolation.CLAMP),
    };
  });
  return <Animated.View style={[styles.dot, dotStyle, look]} />;
};

/** Over pages side by side: which of them is in sight. */
export const ExpandingDots = ({ data, containerStyle, ...rest }: ExpandingDotsProps) => (
  <View pointerEvents="none" style={[styles.row, containerStyle]}>
    {data.map((_page, index) => (
      <Dot key={index} {...rest} index={index} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { position: 'absolute', bottom: 20, flexDirection: 'row', alignSelf: 'center' },
  dot: { width: SIZE, height: SIZE, marginHorizontal: 5, borderRadius: SIZE / 2 },
});
