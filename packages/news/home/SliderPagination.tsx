/*
 * Draws a row of bars, one for each entry, and colours the active one. The active index is state
 * of this component, and the parent changes it through a handle on the ref instead of a prop. So a
 * change renders the bars and leaves the parent alone.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/scaling';

export interface SliderPaginationHandle {
  /**
   * Counts from 0 in the order of data. An index past the end leaves no bar coloured.
   */
  updatePaginationPosition: (index: number) => void;
}

interface SliderPaginationProps {
  ref?: Ref<SliderPaginationHandle>;
  data?: readonly { id: number }[];
}

/** A bar for each slide. It is told which one is in view, so that the slides needn't be drawn again. */
export const SliderPagination = ({ ref, data = [] }: SliderPaginationProps) => {
  const [activeIndex, setActiveIndex] = useState(0);
  // The state setter stays the same function for the life of the component, so the handle is made
  // once and needs no dependencies.
  useImperativeHandle(ref, () => ({ updatePaginationPosition: setActiveIndex }), []);
  // The index is kept while there are no bars, since the state belongs to the component and not to
  // the row.
  if (!data.length) return null;
  return (
    <View style={styles.row}>
      {data.map(({ id }, index) => (
        <View
          key={String(id)}
          style={[styles.bar, index === activeIndex && styles.active]}
          testID={index === activeIndex ? `activeSlide-${id}` : undefined}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginTop: scale(16) },
  bar: {
    width: scale(24),
    height: scale(4),
    borderRadius: scale(4),
    marginRight: scale(8),
    backgroundColor: COLORS.grey_c0,
  },
  active: { backgroundColor: COLORS.purple80 },
});
