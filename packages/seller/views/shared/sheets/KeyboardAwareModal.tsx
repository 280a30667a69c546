/*
 * Shows a centred dialog over a dimmed screen and, if asked, shifts it as the keyboard covers part
 * of the window. It holds no open state of its own: presses on the backdrop and the back button
 * only call the handlers, and the dialog goes when the parent changes `isVisible`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { CloseArea } from '@tavreno/common/ui/sheets/CloseArea';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { useKeyboardCover } from '@tavreno/common/ui/sheets/useKeyboardCover';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

interface KeyboardAwareModalProps {
  isVisible: boolean;
  children: ReactNode;
  /** Of the box that holds them. */
  style?: StyleProp<ViewStyle>;
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  /** Keeps the box in the middle of what the keyboard leaves free. */
  avoidKeyboard?: boolean;
}

const SPACE = 20;

/** A dialog in the middle of the screen. */
export const KeyboardAwareModal = ({
  isVisible,
  children,
  style,
  onBackdropPress = EMPTY_STATE.METHOD,
  onBackButtonPress = EMPTY_STATE.METHOD,
  avoidKeyboard = false,
}: KeyboardAwareModalProps) => {
  // The keyboard is followed only while the dialog is open, and only for callers that asked for
  // it.
  const { view, cover, onLayout } = useKeyboardCover(avoidKeyboard && isVisible);
  // Replaces the bottom part of the backdrop's padding. With a cover of 300 it becomes 320, and
  // the centred box moves up by half the cover, 150.
  const aboveKeyboard = useAnimatedStyle(() => ({ paddingBottom: SPACE + cover.get() }));
  return (
    <ModalWindow
      animationType="fade"
      onClose={onBackButtonPress}
      statusBarTranslucent
      transparent
      visible={isVisible}
    >
      <Animated.View ref={view} onLayout={onLayout} style={[styles.backdrop, aboveKeyboard]}>
        <CloseArea onPress={onBackdropPress} />
        <View style={[styles.box, style]}>{children}</View>
      </Animated.View>
    </ModalWindow>
  );
};

/**
 * The box's limits are relative to the backdrop, so a large dialog stays inside it instead of
 * growing past the screen.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: SPACE,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  box: { maxWidth: '100%', maxHeight: '100%', backgroundColor: COLORS.white },
});
