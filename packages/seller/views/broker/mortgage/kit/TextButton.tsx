/*
 * Renders a pressable row with a caption and optional content on either side of it. Styles apply
 * in the order defaults, loose props, style: a padding prop beats the built-in 16, and a padding
 * in style beats both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';

interface TextButtonProps extends ViewStyle {
  title: string;
  onPress: () => void;
  textColor?: string;
  /**
   * Called during render and placed before the caption in the row; when it is absent, nothing
   * takes its place.
   */
  renderLeft?: () => ReactNode;
  renderRight?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A button without a fill. Whatever else it is given goes into its box’s style. */
export const TextButton = ({
  title,
  onPress,
  textColor = ROLES.light.accent,
  renderLeft,
  renderRight,
  style,
  testID,
  ...box
}: TextButtonProps) => (
  <PressArea onPress={onPress} style={[styles.box, box, style]} testID={testID}>
    {renderLeft?.()}
    <BaseText look={[styles.caption, { color: textColor }]}>{title}</BaseText>
    {renderRight?.()}
  </PressArea>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', width: '100%', padding: 16 },
  caption: { fontFamily: FONTS.appFontMedium, fontSize: scale(12), lineHeight: scale(16) },
});
