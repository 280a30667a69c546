/*
 * Draws a full-width gradient button with a boxed title. The gradient is an absolute fill placed
 * before the title, so the title paints over it.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { Buttons } from '@tavreno/common/ui/theme/tokens/typography';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

interface DropOffButtonProps {
  /**
   * Also the button's visible label, so a price inside it must be formatted by the caller.
   */
  title: string;
  onPress: () => void;
  /**
   * Blocks the press, dims the button and is reported to screen readers; omitted means enabled.
   */
  disabled?: boolean;
  testID?: string;
}

/** What a sheet asks of who is about to leave. */
export const DropOffButton = ({ title, onPress, disabled = false, testID }: DropOffButtonProps) => (
  <PressArea
    accessibilityState={{ disabled }}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, disabled && styles.disabled]}
    testID={testID}
  >
    <Gradient
      colors={[COLORS.rajah, COLORS.royalPink]}
      end={{ x: 1, y: 0 }}
      start={{ x: 0, y: 0 }}
      style={StyleSheet.absoluteFill}
    />
    <BoxedText look={styles.title}>{title}</BoxedText>
  </PressArea>
);

/**
 * The hidden overflow clips the gradient to the rounded corners.
 */
const styles = StyleSheet.create({
  button: {
    height: 48,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 10,
  },
  disabled: { opacity: 0.4 },
  title: { ...Buttons.b14_500, fontSize: 16, lineHeight: 20, color: COLORS.white },
});
