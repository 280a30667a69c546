/*
 * Passes text to AppText with font size and line height put through moderateScale, whether they
 * come as props or within the style.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { AppText, type AppTextProps } from '@tavreno/common/ui/text/AppText';
import { moderateScale } from '@tavreno/common/ui/theme/scaling';

interface DetailPageText {
  text: AppTextProps['children'];
  size?: number;
  lineHeight?: number;
  style?: StyleProp<TextStyle>;
  restPropsObj?: Omit<AppTextProps, 'children' | 'size' | 'lineHeight' | 'style'>;
}

/** A text that grows a little with the screen. */
export const renderDetailPageText = ({
  text,
  size = 12,
  lineHeight = 19,
  style,
  restPropsObj,
}: DetailPageText) => {
  // Flattening makes one object of a style array, so that its two sizes can be taken out and
  // scaled; each goes back only if it was given, and a missing style adds nothing.
  const { fontSize, lineHeight: ownHeight, ...others } = StyleSheet.flatten(style) ?? {};
  return (
    <AppText
      {...restPropsObj}
      size={moderateScale(size)}
      lineHeight={moderateScale(lineHeight)}
      style={{
        ...others,
        ...(fontSize !== undefined && { fontSize: moderateScale(fontSize) }),
        ...(ownHeight !== undefined && { lineHeight: moderateScale(ownHeight) }),
      }}
    >
      {text}
    </AppText>
  );
};
