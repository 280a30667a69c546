/*
 * Shows days side by side as a group of radio buttons. The parent owns the chosen date and hears
 * of each press, while every day reads from the store whether there are free times. The chosen day
 * thus has two looks: accented once there are times to offer, and only outlined in a quiet colour
 * until then.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { PhotoshootDay } from './getNext7Days';
import { getAvailPhotoSlotsList } from './ownerPhotoShoot';

interface PhotoshootDateItemProps {
  item: PhotoshootDay;
  /**
   * Has to be the very string of the day's date, as the two are compared with ===; another way of
   * writing the same day selects nothing.
   */
  selectedDate: string;
  onPress: (date: string) => void;
}

const PhotoshootDateItem = ({ item, selectedDate, onPress }: PhotoshootDateItemProps) => {
  const { date, headerShow } = item;
  const isSelected = date === selectedDate;
  // The selector gives a boolean, so a day renders again only when that flips and not with each
  // new list. The list isn't tied to a day here, which is why it counts only together with
  // isSelected.
  const hasSlots = useSellerSelector((state) => getAvailPhotoSlotsList(state).length > 0);
  const isMarked = isSelected && hasSlots;
  // Left undefined, the heading keeps the colour of its role, while the date below falls back to
  // grey.
  const color = isMarked ? ROLES.light.accent : undefined;
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      activeOpacity={1}
      onPress={() => onPress(date)}
      style={[styles.day, isSelected && styles.selected, isMarked && styles.marked]}
      testID={`photoshootDay_${date.slice(0, 10)}`}
    >
      <RoleText
        kind="note"
        numberOfLines={2}
        style={[styles.text, (isMarked || !isSelected) && styles.strong, { color }]}
      >
        {headerShow.day}
      </RoleText>
      <RoleText kind="note" numberOfLines={2} style={[styles.text, { color: color ?? COLORS.grey13 }]}>
        {headerShow.monthDate}
      </RoleText>
    </PressArea>
  );
};

/**
 * Everything but the item is the same for all days and is passed on to each. The days need
 * different visit_start_time values, since these serve as keys.
 */
interface PhotoshootDateStripProps extends Omit<PhotoshootDateItemProps, 'item'> {
  days: readonly PhotoshootDay[];
}

/** The days on which a photographer can come. */
export const PhotoshootDateStrip = ({ days, ...rest }: PhotoshootDateStripProps) => (
  <ScrollView
    accessibilityRole="radiogroup"
    contentContainerStyle={styles.days}
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    testID="swipe_PhotostoryGallery_date"
  >
    {days.map((day) => (
      <PhotoshootDateItem key={day.visit_start_time} {...rest} item={day} />
    ))}
  </ScrollView>
);

/**
 * An accented day has both selected and marked, and the later one sets the border. Without
 * flexGrow 0 the strip would stretch to fill free height.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  days: { columnGap: 8, paddingHorizontal: 16 },
  day: {
    minWidth: 60,
    minHeight: 56,
    justifyContent: 'center',
    rowGap: 4,
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
  selected: { borderColor: ROLES.light.quiet },
  marked: { borderColor: ROLES.light.accent, backgroundColor: ROLES.light.tint },
  text: { textAlign: 'center' },
  strong: { fontFamily: FONTS.appFontMedium },
});
