import type { Ref } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';
import { useMeantPresses } from './useMeantPresses';

/** Takes presses and shows none. What a person sees as a button is a `PressArea`. */
export const PressTarget = (props: PressableProps & { ref?: Ref<View> }) => (
  <Pressable {...props} {...useMeantPresses(props)} />
);
