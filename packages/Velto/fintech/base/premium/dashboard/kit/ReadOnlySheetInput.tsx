/*
 * Shows a value that can't be edited as a small label with the value under it, in a tinted box.
 * The `accessible` flag on the outer `View` joins both texts into one element, so a screen reader
 * meets the label and its value together. Both texts default to an empty string.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';

interface ReadOnlySheetInputProps {
  value?: string;
  /** Stands above. */
  placeholder?: string;
  /**
   * Caller styles come last in their arrays, so they win over the defaults property by property.
   */
  placeHolderStyle?: StyleProp<TextStyle>;
  inputWrapperStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

/** What a form knows already. */
export const ReadOnlySheetInput = ({
  value = '',
  placeholder = '',
  placeHolderStyle,
  inputWrapperStyle,
  inputStyle,
}: ReadOnlySheetInputProps) => (
  <View accessible style={[styles.field, inputWrapperStyle]}>
    <BaseText look={[styles.label, placeHolderStyle]}>{placeholder}</BaseText>
    <BaseText look={[styles.value, inputStyle]}>{value}</BaseText>
  </View>
);

const styles = StyleSheet.create({
  field: {
    gap: 4,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: 'rgba(255, 255, 255, 0.06)',
  },
  label: { ...SubTitles.s12_400, color: Generic.white60 },
  value: { ...SubTitles.s14_400, lineHeight: 20, color: COLORS.white },
});
