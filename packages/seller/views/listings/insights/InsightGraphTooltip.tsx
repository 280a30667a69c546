/*
 * Shows the views of one day in a small box next to the pressed point of the graph. The component
 * takes the text from the point and asks placeOfTooltip for a position that suits the current
 * window width.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { partsOfDay, type GraphPoint } from './insightGraph';

interface InsightGraphTooltipProps {
  /**
   * Its x is the day and its y the number of views, unlike the x and y below, which are a
   * position.
   */
  datum: GraphPoint;
  /** Where the point lies in the graph. */
  x: number;
  y: number;
}

const { VIEW_AFTER_PACKAGE, VIEWS_ON_YOUR_PROPERTY } = SELLER_CONSTANTS;
const GAP = 2;
const MARGIN = 20;

/** Above its point, and inside the window. */
export const placeOfTooltip = (
  { x, y, isPaid }: { x: number; y: number; isPaid: boolean },
  windowWidth: number,
): { left: number; top: number } => {
  const width = scale(170);
  const left = x - width / 2;
  // A paid point at y 100 puts the box at 32. At y 60 the result is -8, above the graph, so the
  // box starts at y itself and hangs below the point.
  const top = y - (isPaid ? 66 : 50) - GAP;
  // If scale leaves 170 as it is and the window is 360 wide, x 340 gives a left of 255, which
  // would end at 425, so 170 is used. At x 50 left is -35 and becomes 20.
  const kept = left + width > windowWidth ? windowWidth - (width + MARGIN) : left;
  return { left: left < 0 ? MARGIN : kept, top: top < 0 ? y : top };
};

export const InsightGraphTooltip = ({ datum, x, y }: InsightGraphTooltipProps) => {
  const { width } = useWindowDimensions();
  const { isPaid } = datum;
  const { day, month, year } = partsOfDay(datum.x);
  return (
    <View
      accessibilityLiveRegion="polite"
      style={[styles.box, { width: scale(isPaid ? 165 : 140) }, placeOfTooltip({ x, y, isPaid }, width)]}
      testID="viewsTooltip"
    >
      <BaseText look={styles.text}>
        {`${isPaid ? VIEW_AFTER_PACKAGE : VIEWS_ON_YOUR_PROPERTY}: ${datum.y || 0}`}
      </BaseText>
      <BaseText look={styles.text}>{`${month} ${day} ${year}`}</BaseText>
    </View>
  );
};

/**
 * The box takes no touches, so the days underneath it can still be pressed.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    rowGap: 2,
    padding: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: 'rgba(255, 255, 255, 0.4)',
    backgroundColor: '#020f33',
    pointerEvents: 'none',
  },
  text: {
    fontFamily: FONTS.appFontMedium,
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
    color: COLORS.white,
  },
});
