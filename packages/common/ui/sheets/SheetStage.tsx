import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useKeyboardCover } from './useKeyboardCover';

export interface SheetStageProps {
  /** Lifts the sheet above the keyboard, and makes it shorter where it wouldn't fit. */
  avoidsKeyboard?: boolean;
  /** A screen reader's gesture for leaving. */
  onEscape?: () => void;
  children: ReactNode;
}

/** The room in which a sheet stands: all of the view that it's put in. */
export const SheetStage = ({ avoidsKeyboard = false, onEscape, children }: SheetStageProps) => {
  const { view, cover, onLayout } = useKeyboardCover(avoidsKeyboard);
  const aboveKeyboard = useAnimatedStyle(() => ({ paddingBottom: cover.get() }));
  return (
    <GestureHandlerRootView style={StyleSheet.absoluteFill}>
      <Animated.View
        ref={view}
        aria-modal
        role="dialog"
        onAccessibilityEscape={onEscape}
        onLayout={onLayout}
        style={[styles.stage, aboveKeyboard]}
      >
        {children}
      </Animated.View>
    </GestureHandlerRootView>
  );
};

const styles = StyleSheet.create({
  stage: { flex: 1, justifyContent: 'flex-end' },
});
