import type { GestureResponderEvent } from 'react-native';
import { usePressCheck } from './usePressCheck';

type Handler = (event: GestureResponderEvent) => void;

interface Handlers {
  onPress?: Handler | null;
  onPressIn?: Handler | null;
  onLongPress?: Handler | null;
}

/** A script may press without an event. */
const touchOf = (event?: GestureResponderEvent) => event?.nativeEvent;

/** Hands on only the presses that are meant for what takes them. */
export const useMeantPresses = ({ onPress, onPressIn, onLongPress }: Handlers) => {
  const { touch, isMeant } = usePressCheck();
  const checked = (handler: Handler | null | undefined): Handler | undefined =>
    handler
      ? (event) => {
          if (isMeant(touchOf(event))) handler(event);
        }
      : undefined;
  return {
    onPress: checked(onPress),
    onLongPress: checked(onLongPress),
    onPressIn: (event: GestureResponderEvent): void => {
      touch(touchOf(event));
      onPressIn?.(event);
    },
  };
};
