import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { StyleSheet } from 'react-native';
import { PressSurface } from './PressSurface';
import type { PressSurfaceProps } from './pressSurfaceProps';
import { useMeantPresses } from './useMeantPresses';

export interface PressAreaProps extends Omit<PressSurfaceProps, 'opacity' | 'fade'> {
  /** The opacity while pressed; 1 shows nothing. */
  activeOpacity?: number;
  /** A press that follows the last one sooner than this many milliseconds is ignored. */
  debounceTime?: number;
}

/** Everything of the kit that can be pressed. To a screen reader it is a button, unless it says otherwise. */
export const PressArea = ({
  activeOpacity = 0.2,
  debounceTime = 0,
  style,
  onPress,
  onPressIn,
  onPressOut,
  onLongPress,
  ...rest
}: PressAreaProps) => {
  const [isPressed, setPressed] = useState(false);
  const pressedAt = useRef(-Infinity);
  const resting = Number(StyleSheet.flatten(style)?.opacity ?? 1);

  const press = (event: GestureResponderEvent): void => {
    // The phone's own clock may be set back.
    const now = performance.now();
    if (now - pressedAt.current < debounceTime) return;
    pressedAt.current = now;
    onPress?.(event);
  };
  const presses = useMeantPresses({
    onPress: press,
    onLongPress,
    onPressIn: (event) => {
      setPressed(true);
      onPressIn?.(event);
    },
  });

  return (
    <PressSurface
      role={rest.accessibilityRole ? undefined : 'button'}
      {...rest}
      {...presses}
      style={style}
      opacity={isPressed ? Math.min(activeOpacity, resting) : resting}
      fade={isPressed ? 0 : 250}
      onPressOut={(event) => {
        setPressed(false);
        onPressOut?.(event);
      }}
    />
  );
};
