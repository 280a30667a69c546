/*
 * Draws a pressable button from two layers: a base 35 high that takes the touch, and a face of the
 * same height, lifted a little so that a strip of the base stays visible beneath it. The caller's
 * styles come last, so they win wherever both set the same property.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';

interface HookButtonProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Of its face. */
  contentViewStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  resourceID?: string;
}

/** A raised button: its base shows as a lip below its face. */
export const HookButton = ({
  title = '',
  titleStyle,
  contentViewStyle,
  style,
  onPress = EMPTY_STATE.METHOD,
  resourceID,
}: HookButtonProps) => (
  <PressArea hitSlop={8} onPress={onPress} style={[styles.base, style]} testID={resourceID}>
    <View style={[styles.face, contentViewStyle]}>
      <BaseText look={styles.title} style={titleStyle}>
        {title}
      </BaseText>
    </View>
  </PressArea>
);

/**
 * The face is moved by a transform, which leaves the layout alone: it sticks out 3 above the base
 * and uncovers 3 at the bottom.
 */
const LIP = 3;

const styles = StyleSheet.create({
  base: { height: 35, borderRadius: 10, backgroundColor: COLORS.dark_green2 },
  face: {
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: COLORS.darkGreen,
    transform: [{ translateY: -LIP }],
  },
  title: { ...FONTS.getFontStyle('500'), fontSize: 12, color: COLORS.white },
});
