/*
 * Shows the steps of the form as a row of chips that scrolls sideways, and marks the one in sight.
 * The chips and the current step both come from the store, and the row is scrolled to whichever
 * end fits that step. A press passes through a check here before the caller hears of it.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { getCurrentScreen, getUpdatedHeaderState } from '../../state/uploadPropertySelectors';
import { HeaderChip, type StepChip } from './HeaderChip';

interface HeaderNavigationChipsProps {
  onChipPress?: (chip: StepChip) => void;
}

/** The steps of the form. One can go to each of which all before it, and it itself, are right. */
export const HeaderNavigationChips = ({ onChipPress }: HeaderNavigationChipsProps) => {
  const chips = useSellerSelector(getUpdatedHeaderState);
  const current = useSellerSelector(getCurrentScreen);
  const scroller = useRef<ScrollView>(null);
  // The effect hangs on this flag alone, so moving among the earlier steps leaves the row where
  // the user has scrolled it.
  const isLast = chips.at(-1)?.screen === current;
  // A small phone hasn’t room for all of them.
  useEffect(() => {
    if (isLast) scroller.current?.scrollToEnd();
    else scroller.current?.scrollTo({ x: 0 });
  }, [isLast]);
  // The slice includes the pressed chip: for index 2 it looks at 0, 1 and 2. If one of them isn't
  // validated, the press does nothing.
  const press = (index: number) => (chip: StepChip) => {
    if (chips.slice(0, index + 1).every(({ validated }) => validated)) onChipPress?.(chip);
  };
  return (
    <ScrollView
      ref={scroller}
      accessibilityRole="tablist"
      contentContainerStyle={styles.chips}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
    >
      {chips.map((chip, index) => (
        <HeaderChip
          key={chip.screen}
          index={index}
          item={chip}
          onPress={press(index)}
          selectionType={chip.screen === current ? 'selected' : chip.type}
          totalChipCount={chips.length}
        />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { paddingHorizontal: 16 },
});
