import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';
import { ResourceIds } from '@tavreno/common/shared/constants/ResourceIds';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

interface DotLook {
  selectedDotColor?: string;
  /** The dot of the page in sight is as wide as the others. */
  skipWidthAnimation?: boolean;
  dotWidth?: number;
  selectedDotWidth?: number;
}

interface PaginationDotsProps extends DotLook {
  data: readonly { readonly key: string }[];
  /** How far the pages are scrolled. */
  scrollX: SharedValue<number>;
  /** Of a page. */
  width: number;
}

interface DotProps extends Required<DotLook> {
  index: number;
  count: number;
  scrollX: SharedValue<number>;
  width: number;
}

/** Grows and lights up as its page comes into sight. */
export const Dot = ({
  index,
  count,
  scrollX,
  width,
  selectedDotColor,
  skipWidthAnimation,
  dotWidth,
  selectedDotWidth,
}: DotProps) => {
  const look = useAnimatedStyle(() => {
    const x = scrollX.get();
    const last = width * (count - 1);
    // Pulled beyond the last page, the light goes on to the first.
    const isAround = index === 0 && count > 1 && x > last;
    const input = isAround ? [last, last + width] : [(index - 1) * width, index * width, (index + 1) * width];
    const between = (rest: number, lit: number): number =>
      interpolate(x, input, isAround ? [rest, lit] : [rest, lit, rest], Extrapolation.CLAMP);
    return {
      opacity: between(0.5, 1),
      width: skipWidthAnimation && !isAround ? dotWidth : between(dotWidth, selectedDotWidth),
    };
  });
  return (
    <Animated.View
      style={[
        styles.dot,
        { height: dotWidth, borderRadius: dotWidth / 2, backgroundColor: selectedDotColor },
        look,
      ]}
    />
  );
};

/** Which of the pages side by side is in sight. */
export const PaginationDots = ({
  data,
  scrollX,
  width,
  selectedDotColor = VELTO_COLORS.grey15,
  skipWidthAnimation = false,
  dotWidth = 8,
  selectedDotWidth = 20,
}: PaginationDotsProps) => (
  <View style={styles.row} testID={ResourceIds.pocOffersPaginationView}>
    {data.map(({ key }, index) => (
      <Dot
        key={key}
        count={data.length}
        dotWidth={dotWidth}
        index={index}
        scrollX={scrollX}
        selectedDotColor={selectedDotColor}
        selectedDotWidth={selectedDotWidth}
        skipWidthAnimation={skipWidthAnimation}
        width={width}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginVertical: 10 },
  dot: { marginHorizontal: 2 },
});
