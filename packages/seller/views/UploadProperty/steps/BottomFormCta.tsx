/*
 * Draws the wide button at the foot of a form step, with a darker line along its lower edge. It
 * keeps no state: the caller gives title, handler and whether it is disabled.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';

interface BottomFormCtaProps {
  title?: string;
  onPress?: () => void;
  /**
   * Comes after the button’s own style and so overrides it, except for opacity, which is set last
   * from disable.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Blocks presses, dims the button to 0.6 and tells screen readers that it is disabled.
   */
  disable?: boolean;
  removeBottomLine?: boolean;
  testID?: string;
}

/** Leads on from a step of the form. */
export const BottomFormCta = ({
  title = '',
  onPress,
  style,
  disable = false,
  removeBottomLine = false,
  testID,
}: BottomFormCtaProps) => (
  <PressArea
    accessibilityState={{ disabled: disable }}
    activeOpacity={0.6}
    disabled={disable}
    onPress={onPress}
    style={[styles.button, style, { opacity: disable ? 0.6 : 1 }]}
    testID={testID}
  >
    <RoleText style={styles.title}>{title}</RoleText>
    {!removeBottomLine && <View style={styles.line} testID="bottom-form-cta-remove-bottom-line" />}
  </PressArea>
);

/**
 * overflow is hidden so that the line, which runs from edge to edge, is cut to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    paddingVertical: 18,
    paddingHorizontal: 20,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: COLORS.green5,
  },
  title: { ...FONTS.getFontStyle('500'), color: COLORS.white },
  line: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 3,
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
});
