import type { ReactNode } from 'react';
import { use, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { enterSheet } from './openSheets';
import { OwnWindow } from './OwnWindow';
import { SheetGround, useOverGround } from './SheetGround';
import { useKeyboardCover } from './useKeyboardCover';
import { useSheetFocus } from './useSheetFocus';

export interface SheetStageProps {
  /** Lifts the sheet above the keyboard, and makes it shorter where it wouldn't fit. */
  avoidsKeyboard?: boolean;
  /** What Escape does, and a screen reader's gesture for leaving. */
  onEscape?: () => void;
  children: ReactNode;
}

/**
 * The room in which a sheet stands: all of the view that it's put in. While it's there, neither the keyboard nor a screen
 * reader gets to what lies beneath.
 */
export const SheetStage = ({ avoidsKeyboard = false, onEscape, children }: SheetStageProps) => {
  const { view, cover, onLayout } = useKeyboardCover(avoidsKeyboard);
  const aboveKeyboard = useAnimatedStyle(() => ({ paddingBottom: cover.get() }));
  const isInPage = !use(OwnWindow);
  const isCovered = useOverGround(isInPage);
  useEffect(() => (view.current ? enterSheet(view.current) : undefined), [view]);
  useSheetFocus({ view, isInPage, onEscape });
  return (
    <GestureHandlerRootView style={StyleSheet.absoluteFill}>
      <Animated.View
        ref={view}
        aria-hidden={isCovered}
        aria-modal
        // A window is a dialog by itself.
        role={isInPage ? 'dialog' : undefined}
        tabIndex={isInPage ? -1 : undefined}
        onAccessibilityEscape={onEscape}
        onLayout={onLayout}
        style={[styles.stage, aboveKeyboard]}
      >
        <OwnWindow value={false}>
          <SheetGround>{children}</SheetGround>
        </OwnWindow>
      </Animated.View>
    </GestureHandlerRootView>
  );
};

const styles = StyleSheet.create({
  // A browser would frame the whole screen when it opens.
  stage: { flex: 1, justifyContent: 'flex-end', outlineStyle: 'solid', outlineWidth: 0 },
});
