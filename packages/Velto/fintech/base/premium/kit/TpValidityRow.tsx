/*
 * Shows a calendar icon with a text under it, or beside it with `isRow`. Both are read out as one
 * element.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';

interface TpValidityRowProps {
  title?: string;
  /** The icon beside the text, not over it. */
  isRow?: boolean;
  /**
   * Colours the icon only. The text keeps its white unless `titleStyle` says otherwise.
   */
  tintColor?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** How long a plan lasts. */
export const TpValidityRow = ({
  title = '',
  isRow = false,
  tintColor = COLORS.white,
  style,
  titleStyle,
}: TpValidityRowProps) => (
  <View accessible style={[styles.whole, isRow && styles.row, style]}>
    <CalendarDays color={tintColor} size={14} />
    <BaseText look={[styles.title, titleStyle]}>{title}</BaseText>
  </View>
);

/**
 * `row` changes just the direction. `alignItems` and `gap` work along with it, so the icon stays
 * centred against the text either way.
 */
const styles = StyleSheet.create({
  whole: { alignItems: 'center', gap: 6 },
  row: { flexDirection: 'row' },
  title: { ...SubTitles.s12_400, color: COLORS.white },
});
