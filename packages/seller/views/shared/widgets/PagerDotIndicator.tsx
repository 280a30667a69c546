/*
 * Draws a row of dots and marks the selected one. The selection lives here and is changed from
 * outside through the ref handle. Touches pass through the row to the pages below.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

export interface PagerIndicatorHandle {
  /**
   * Counts from 0, as the dots do.
   */
  onPageSelected: (page: { position: number }) => void;
}

export interface PagerDotIndicatorProps extends Omit<ViewProps, 'ref'> {
  ref?: Ref<PagerIndicatorHandle>;
  /**
   * Read at mounting; later changes don’t move the selection.
   */
  initialPage?: number;
  pageCount?: number;
  /**
   * For the dots that aren’t selected.
   */
  dotStyle?: StyleProp<ViewStyle>;
  selectedDotStyle?: StyleProp<ViewStyle>;
  /** A single page needs no dot. */
  hideSingle?: boolean;
}

/** A dot for each page of an `IndicatorViewPager`, over its lower edge. */
export const PagerDotIndicator = ({
  ref,
  initialPage = 0,
  pageCount = 0,
  dotStyle,
  selectedDotStyle,
  hideSingle = false,
  style,
  ...rest
}: PagerDotIndicatorProps) => {
  const [selected, setSelected] = useState(initialPage);
  // The handle must stay the same: IndicatorViewPager keeps it in state, and a new one at each
  // render would make both render without end.
  useImperativeHandle(ref, () => ({ onPageSelected: ({ position }) => setSelected(position) }), []);
  if (pageCount <= 0 || (hideSingle && pageCount === 1)) return null;
  return (
    <View {...rest} pointerEvents="none" style={[styles.row, style]}>
      {Array.from({ length: pageCount }, (_, page) => (
        <View
          key={page}
          style={[styles.dot, page === selected ? [styles.selected, selectedDotStyle] : dotStyle]}
          testID={page === selected ? 'selectedDot' : 'dot'}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 10,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 6, height: 6, borderRadius: 3, margin: 3, backgroundColor: VELTO_COLORS.greyish2 },
  selected: { backgroundColor: VELTO_COLORS.white },
});
