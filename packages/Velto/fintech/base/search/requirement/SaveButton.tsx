/*
 * Draws a full button with a centred label that calls onChange when pressed. Being disabled blocks
 * the press, dims the button and is announced as both disabled and busy.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

interface SaveButtonProps {
  buttonText: string;
  onChange: () => void;
  /**
   * Laid over the button's own look, for margins and the like; the dimming comes after it and
   * therefore wins.
   */
  ctaStyle: StyleProp<ViewStyle>;
  /** It takes no press, such as while it saves. */
  disabled?: boolean;
  /**
   * Adds a gradient between the purple ground and the label.
   */
  isDark?: boolean;
  testID?: string;
}

export const SaveButton = ({
  buttonText,
  onChange,
  ctaStyle,
  disabled = false,
  isDark = false,
  testID,
}: SaveButtonProps) => (
  <PressArea
    accessibilityState={{ disabled, busy: disabled }}
    disabled={disabled}
    onPress={onChange}
    style={[styles.button, ctaStyle, disabled && styles.waiting]}
    testID={testID}
  >
    {isDark && (
      <Gradient
        colors={[COLORS.rajah, COLORS.royalPink]}
        end={{ x: 0.479, y: -1.572 }}
        start={{ x: -0.106, y: 1.957 }}
        style={StyleSheet.absoluteFill}
      />
    )}
    <SimpleText fontType="medium" style={styles.text} type={textTypes.large}>
      {buttonText}
    </SimpleText>
  </PressArea>
);

/**
 * overflow is hidden so that the gradient, which fills the button, is cut off at the rounded
 * corners.
 */
const styles = StyleSheet.create({
  button: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: COLORS.purple,
    overflow: 'hidden',
  },
  waiting: { opacity: 0.6 },
  text: { color: COLORS.white },
});
