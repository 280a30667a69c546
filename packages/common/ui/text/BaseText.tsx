import type { ComponentRef, Ref } from 'react';
import type { StyleProp, TextProps, TextStyle } from 'react-native';
import { Text } from 'react-native';
import { useMeantPresses } from '../buttons/useMeantPresses';

export interface BaseTextProps extends TextProps {
  /** What the component itself decides. The caller's `style` lies over it. */
  look: StyleProp<TextStyle>;
  /** Gets the native text view once it is mounted. */
  callback?: (view: ComponentRef<typeof Text>) => void;
}

const PressText = (props: TextProps & { ref?: Ref<Text> }) => <Text {...props} {...useMeantPresses(props)} />;

/** Draws every text of the kit. */
export const BaseText = ({ look, style, callback, ...rest }: BaseTextProps) => {
  const Drawn = rest.onPress ? PressText : Text;
  return (
    <Drawn
      accessibilityRole={rest.onPress ? 'button' : undefined}
      {...rest}
      ref={(view) => {
        if (view) callback?.(view);
      }}
      style={[look, style]}
    />
  );
};
