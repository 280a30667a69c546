/*
 * Shows a short text in a rounded chip, with an optional icon before it. The caller gives the
 * background colour, and its icon styles come after the chip's own, so they win where both set the
 * same property.
 */
import { StyleSheet, View, type ImageStyle, type StyleProp, type TextStyle } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { SimpleText, type FontType, type TextType } from '@tavreno/common/ui/text/SimpleText';

interface InfoChipProps {
  title: string;
  backgroundColor: string;
  /**
   * Left out, the chip holds the text alone. The check is against `undefined`, so even the number
   * 0 counts as an icon.
   */
  leftIcon?: number;
  chipIconStyles?: StyleProp<ImageStyle>;
  titleStyles?: StyleProp<TextStyle>;
  titleFontType?: FontType;
  titleType?: TextType;
}

export const InfoChip = ({
  title,
  backgroundColor,
  leftIcon,
  chipIconStyles,
  titleStyles,
  titleFontType,
  titleType,
}: InfoChipProps) => (
  <View style={[styles.chip, { backgroundColor }]}>
    {leftIcon !== undefined && <KitImage source={leftIcon} style={[styles.icon, chipIconStyles]} />}
    <SimpleText fontType={titleFontType} style={titleStyles} text={title} type={titleType} />
  </View>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 5,
    borderRadius: 16,
  },
  icon: { width: 12, height: 12 },
});
