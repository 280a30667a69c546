/*
 * Shows a notice that a part of the page didn't load, with a button that calls `onPress`. It holds
 * no state: whoever draws it decides what trying again means and when the notice goes away.
 */
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

interface TryAgainProps {
  onPress: () => void;
  /** On the purple background in place of the white sheet. */
  isLight?: boolean;
}

/** Stands where a part of the page didn't load. */
export const TryAgain = ({ onPress, isLight = false }: TryAgainProps) => {
  // On the dark background both texts are white. On the white sheet the message is grey and only
  // the action is purple, so that it stands out as the thing to press.
  const color = isLight ? VELTO_COLORS.white : VELTO_COLORS.grey20;
  return (
    <View accessibilityRole="alert" style={[styles.notice, isLight && styles.light]}>
      <BaseText look={[styles.text, { color }]}>This part didn’t load</BaseText>
      <PressArea hitSlop={12} onPress={onPress}>
        <BaseText look={[styles.action, { color: isLight ? color : VELTO_COLORS.purple }]}>
          {otherServicesStrings.tryAgain}
        </BaseText>
      </PressArea>
    </View>
  );
};

/**
 * `light` is applied after `notice`, so it replaces the side margins of 24 with 16 and the grey
 * with white at about 15% opacity (hex 26 is 38 of 255).
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 24,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderRadius: 12,
    backgroundColor: VELTO_COLORS.paleGrey,
  },
  light: { marginHorizontal: 16, backgroundColor: '#ffffff26' },
  text: { flexShrink: 1, fontFamily: FONTS.appFont, fontSize: 14, lineHeight: 19 },
  action: { ...FONTS.getFontStyle('500'), fontSize: 14, lineHeight: 19 },
});
