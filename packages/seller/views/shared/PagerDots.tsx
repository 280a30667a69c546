/*
 * Draws a page counter of fixed shape: two dots, a box with the current page over the total, and
 * two dots again. The number of dots doesn't follow the number of pages, so only the text in the
 * box changes. It keeps no state, and moves on when its parent passes another index.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';

interface PagerDotsProps {
  pageCount?: number;
  /** The page in front, from 0. */
  currentIndex?: number;
  /** A single page needs none. */
  hideSingle?: boolean;
  /** Of the box around the numbers. */
  selectedDotStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * Half the size as radius makes each square a circle: 6 wide gives a radius of 3.
 */
const Dot = ({ size }: { size: number }) => (
  <View style={[styles.dot, { width: size, height: size, borderRadius: size / 2 }]} />
);

/** Which of several pages is in front: "2/5", between dots. */
export const PagerDots = ({
  pageCount = 0,
  currentIndex = 0,
  hideSingle = false,
  selectedDotStyle,
  style,
}: PagerDotsProps) => {
  // A count left out is 0 and draws nothing. The index isn't checked against the count, so it must
  // stay between 0 and pageCount - 1: index 1 of 5 reads "2/5".
  if (pageCount <= 0 || (hideSingle && pageCount === 1)) return null;
  return (
    <View
      accessibilityLabel={`Page ${currentIndex + 1} of ${pageCount}`}
      accessible
      pointerEvents="none"
      style={[styles.row, style]}
      testID="pagerDots"
    >
      <Dot size={3} />
      <Dot size={6} />
      <View style={[styles.box, selectedDotStyle]}>
        <BaseText look={styles.count} maxFontSizeMultiplier={1.2}>
          {`${currentIndex + 1}/${pageCount}`}
        </BaseText>
      </View>
      <Dot size={6} />
      <Dot size={3} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { margin: 3, backgroundColor: COLORS.grey20 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 24,
    borderRadius: 12,
    backgroundColor: COLORS.purple15,
  },
  count: { ...TEXT_STYLES.note, color: COLORS.white },
});
