import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';

interface SVPanelProps {
  children: ReactNode;
  /** Stays in sight below what scrolls. */
  footer?: ReactNode;
  scroller?: Ref<ScrollView>;
  testID?: string;
}

/** What stands in the one bottom panel. It scrolls where it is higher than the panel may be. */
export const SVPanel = ({ children, footer, scroller, testID }: SVPanelProps) => (
  <View style={[styles.panel, { maxHeight: 0.85 * getHeight() }]} testID={testID}>
    <ScrollView
      ref={scroller}
      bounces={false}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      style={styles.scroller}
    >
      {children}
    </ScrollView>
    {footer}
  </View>
);

const styles = StyleSheet.create({
  // The box is dragged by its upper part: what can be pressed lies beneath.
  panel: { rowGap: 16, paddingTop: 28, paddingHorizontal: 16, paddingBottom: 16 },
  scroller: { flexGrow: 0, flexShrink: 1 },
  content: { rowGap: 12 },
});
