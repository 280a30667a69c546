/*
 * Lends the views of a screen to the shared card context, so that code holding that context can
 * measure and scroll a page it doesn't render. The outer wrapper gives the context the visible
 * area and the scroll target, and the inner one gives it the content's layout and ref.
 */
import { useEffect, type ReactElement, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useMagicCardContext, type ScrollTarget } from './MagicCardContext';

interface MagicCardScreenWrapperProps {
  children: ReactElement;
  scrollRef?: RefObject<ScrollTarget | null>;
}

/** Around what fills the screen. */
export const MagicCardScreenWrapper = ({ children, scrollRef }: MagicCardScreenWrapperProps) => {
  const { mainViewLayout, scrollListRef } = useMagicCardContext();
  const { top } = useSafeAreaInsets();
  useEffect(() => {
    // Copied after commit, when the child's ref is attached. Without a scrollRef the context holds
    // null.
    scrollListRef.current = scrollRef?.current ?? null;
  }, [scrollListRef, scrollRef]);
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        // Only the first layout is kept. A height of 800 with a top inset of 40 is stored as 760.
        if (!mainViewLayout.get()) mainViewLayout.set({ ...layout, height: layout.height - top });
      }}
      style={styles.fill}
    >
      {children}
    </View>
  );
};

/** Around all that scrolls on it. */
export const MagicCardContentWrapper = ({ children }: { children: ReactNode }) => {
  const { scrollContentHeight: layoutRef, scrollContentRef } = useMagicCardContext();
  return (
    <View
      collapsable={false}
      onLayout={({ nativeEvent: { layout } }) => {
        layoutRef.current = layout;
      }}
      ref={scrollContentRef}
      style={styles.content}
    >
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { flexGrow: 1 } });
