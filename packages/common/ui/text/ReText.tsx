import type { TextInputProps, TextStyle } from 'react-native';
import { TextInput } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import { Generic } from '../theme/tokens/Generic';

const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

// A phone fits an input to its text; a browser has to be told.
const base = { color: Generic.black100, fieldSizing: 'content' } as TextStyle;

interface ReTextProps extends Omit<TextInputProps, 'value' | 'defaultValue'> {
  text: SharedValue<string>;
}

/**
 * A text that the UI thread writes: it may change with every frame, and nothing is drawn anew. To a screen reader it
 * would be a field, so it's out of reach: what stands around it has a name.
 */
export const ReText = ({ text, style, ...rest }: ReTextProps) => {
  // The input has its first text from `defaultValue`, and takes every later one as `text`.
  const animatedProps = useAnimatedProps(() => ({ text: text.value, defaultValue: text.value }));
  return (
    <AnimatedTextInput
      aria-hidden
      editable={false}
      tabIndex={-1}
      underlineColorAndroid="transparent"
      {...rest}
      animatedProps={animatedProps}
      style={[base, style]}
    />
  );
};
