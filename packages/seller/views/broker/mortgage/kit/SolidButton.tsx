/*
 * Renders a pressable box with a caption whose colour follows from the background. Props it
 * doesn't name are collected into the last entry of the box's style, so they override what comes
 * before, such as the built-in width or padding.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { moderateScale, scale } from '@tavreno/common/ui/theme/wholeScaling';

const { accent, inset, tint } = ROLES.light;

interface SolidButtonProps extends Omit<ViewStyle, 'borderColor'> {
  title: string;
  onPress: () => void;
  backgroundColor?: string;
  /**
   * Giving one also sets the border's width to scale(1), so a caller needn't pass a width.
   */
  borderColor?: string;
  disabled?: boolean;
  testID?: string;
}

/**
 * Tint gets an accent caption, accent a white one, and any other background a black2 one. Colours
 * are compared as exact strings, so the same colour written differently falls into the last case.
 */
const captionOn = (background: string): string => {
  if (background === tint) return accent;
  return background === accent ? VELTO_COLORS.white : VELTO_COLORS.black2;
};

/** A filled button as wide as its parent. Whatever else it is given goes into its box’s style. */
export const SolidButton = ({
  title,
  onPress,
  backgroundColor = tint,
  borderColor,
  disabled = false,
  testID,
  ...box
}: SolidButtonProps) => {
  // The fill for the disabled state. The caption's colour is still worked out from
  // backgroundColor, so a disabled accent button keeps its white caption on grey19.
  const resting = backgroundColor === accent ? VELTO_COLORS.grey19 : inset;
  const style: StyleProp<ViewStyle> = [
    styles.box,
    { backgroundColor: disabled ? resting : backgroundColor },
    Boolean(borderColor) && { borderColor, borderWidth: scale(1) },
    box,
  ];
  return (
    <PressArea disabled={disabled} onPress={onPress} style={style} testID={testID}>
      <BaseText look={[styles.caption, { color: captionOn(backgroundColor) }]}>{title}</BaseText>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', width: '100%', padding: 16, borderRadius: 10 },
  caption: { fontFamily: FONTS.appFontMedium, fontSize: moderateScale(12), lineHeight: 16 },
});
