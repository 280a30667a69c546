/*
 * Draws the picked places as a horizontally scrolling line of chips, where the icon on a chip
 * hands its place back through onRemove. It keeps no list of its own: the picks come in as places
 * and change only when the parent passes others. In the narrow form a thin upright line follows
 * the chips.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TagChip } from '../../../ui/choices/TagChip';
import { useRoles } from '../../../ui/theme/DarkLook';
import { FONTS } from '../../../ui/theme/FONTS';
import type { LocationEntity } from '../../search/FilterParams';
import { shortName } from './placeTexts';

interface PlaceChipsProps {
  places: readonly LocationEntity[];
  /** Something stands beside them. */
  isNarrow: boolean;
  /**
   * Gets the very object that came in through places, which matters because remove in usePicks
   * finds it by identity.
   */
  onRemove: (place: LocationEntity) => void;
}

/** The picked places in a line, the newest in sight. */
export const PlaceChips = ({ places, isNarrow, onRemove }: PlaceChipsProps) => {
  const { line } = useRoles();
  // Null until the list is mounted, hence the optional call. A change in the content's width then
  // jumps to the end without animation.
  const scroller = useRef<ScrollView>(null);
  return (
    <>
      <ScrollView
        contentContainerStyle={styles.row}
        horizontal
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={() => scroller.current?.scrollToEnd({ animated: false })}
        ref={scroller}
        showsHorizontalScrollIndicator={false}
        style={isNarrow ? styles.narrow : styles.wide}
      >
        {places.map((place) => (
          <TagChip
            key={place.uuid ?? place.id}
            label={shortName(place)}
            onIconPress={() => onRemove(place)}
            style={styles.chip}
            textStyle={FONTS.getFontStyle()}
          />
        ))}
      </ScrollView>
      {isNarrow && <View style={[styles.separator, { backgroundColor: line }]} />}
    </>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', columnGap: 6 },
  narrow: { flexGrow: 0, flexShrink: 1, maxWidth: '55%' },
  wide: { flex: 1 },
  chip: { height: 34, margin: 0, borderRadius: 17, maxWidth: 180 },
  separator: { width: 1, height: 24 },
});
