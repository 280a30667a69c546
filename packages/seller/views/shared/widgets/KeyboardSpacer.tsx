/*
 * Wraps its children in a view that adds padding for the keyboard. The avoidance is switched on
 * just while the keyboard is visible and is off otherwise.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, type ViewStyle } from 'react-native';
import { useIsKeyboardVisible as useKeyboardVisible } from '@tavreno/common/ui/screens/useIsKeyboardVisible';

interface KeyboardSpacerProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Keeps its content above the keyboard, where no `Screen` does. */
export const KeyboardSpacer = ({ children, style }: KeyboardSpacerProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={useKeyboardVisible()} style={style}>
    {children}
  </KeyboardAvoidingView>
);
