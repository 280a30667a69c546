/*
 * Wraps the shared floating text input so that it looks like a single underlined row. The colours,
 * line and label positions are fixed here, while the text, error and handlers pass straight
 * through. A caller may still adjust the input, main view and label, as its styles are merged
 * after the ones set here.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FloatingTextInput, type FloatingTextInputProps } from '@tavreno/common/ui/fields/FloatingTextInput';
import type { TextInputTheme } from '@tavreno/common/ui/fields/parts/createTextInputStyle';
import { ROLES } from '@tavreno/common/ui/theme/roles';

const { accent, danger, line, quiet, text } = ROLES.light;

/**
 * The height of the typing row alone. The field adds 16 of padding above it, 56 together, before
 * any error text.
 */
const FLOAT_INPUT_HEIGHT = 40;

const look = {
  focusInputStyle: { color: text },
  blurInputStyle: { color: text },
  focusPlaceholderStyle: { color: quiet },
  blurPlaceholderStyle: { color: quiet },
  errorTextStyle: { minHeight: 16, marginBottom: 0, lineHeight: 16, color: danger },
};

/**
 * Focus changes only the line's colour. The error variant has one mainViewStyle in place of the
 * focus and blur pair, so the line has the danger colour in both cases.
 */
const FLOATING_INPUT_THEME: TextInputTheme = {
  normal: {
    ...look,
    blurMainViewStyle: { borderBottomWidth: 1, borderColor: line },
    focusMainViewStyle: { borderBottomWidth: 1, borderColor: accent },
  },
  error: { ...look, mainViewStyle: { borderBottomWidth: 1, borderColor: danger } },
};

/** The name stands on the line, and then where that of a `PressableFloatingField` does. */
const LABEL_PLACES = { resting: { top: 11, fontSize: 15 }, raised: { top: -16, fontSize: 12 } };

/**
 * Leaves out theme and labelPlaces because both are set below, after the spread. The style prop
 * goes to the outer view, not to the text input.
 */
interface UnderlinedInputProps extends Omit<FloatingTextInputProps, 'theme' | 'labelPlaces'> {
  style?: StyleProp<ViewStyle>;
}

/** A line to type on. */
export const UnderlinedInput = ({ style, ...rest }: UnderlinedInputProps) => (
  <View style={[styles.field, style]}>
    <FloatingTextInput
      {...rest}
      inputStyle={[styles.input, rest.inputStyle]}
      labelPlaces={LABEL_PLACES}
      mainViewStyle={[styles.main, rest.mainViewStyle]}
      placeholderStyle={[styles.label, rest.placeholderStyle]}
      theme={FLOATING_INPUT_THEME}
    />
  </View>
);

/**
 * The raised label sits at -16, above the row, and the paddingTop of 16 makes exactly that room.
 * Change one together with the other, or the label overlaps what stands above.
 */
const styles = StyleSheet.create({
  // For the raised name.
  field: { paddingTop: 16 },
  main: { height: FLOAT_INPUT_HEIGHT, borderRadius: 0 },
  input: { paddingHorizontal: 0, fontSize: 17 },
  label: { left: 0, right: 0, paddingHorizontal: 0, backgroundColor: 'transparent' },
});
