/*
 * Draws a short text in a rounded label that is positioned absolutely, so it takes no room in its
 * parent's layout. Presses pass through it to what lies beneath. The caller's styles come after
 * the ones here and can move or recolour it.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { TAGS_NAME } from '../../shared/strings/wordStrings';
import { AppText } from '../text/AppText';
import { COLORS } from '../theme/COLORS';
import { FONTS } from '../theme/FONTS';
import { scale } from '../theme/scaling';

interface TagLabelProps {
  style: StyleProp<ViewStyle>;
  /**
   * Without it the label reads `TAGS_NAME.NEW`; an empty string isn't replaced by that default.
   */
  tagName?: string;
  tagStyle?: StyleProp<TextStyle>;
}

/** A small pink pill over the corner of what is new. */
export const TagLabel = ({ style, tagName = TAGS_NAME.NEW, tagStyle }: TagLabelProps) => (
  <View pointerEvents="none" style={[tagLabelStyles.containerStyle, style]}>
    <AppText style={[tagLabelStyles.tagTextStyle, tagStyle]}>{tagName}</AppText>
  </View>
);

export const tagLabelStyles = StyleSheet.create({
  containerStyle: {
    position: 'absolute',
    top: 0,
    right: 12,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scale(4),
    borderRadius: 8,
    backgroundColor: COLORS.brightPink,
  },
  tagTextStyle: { color: COLORS.white, fontSize: 10, fontFamily: FONTS.appFontMedium, lineHeight: 14 },
});
