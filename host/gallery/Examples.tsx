/*
 * Gives the gallery pages their common frame: a scrolling ground in light or dark, and titled
 * blocks on it. A tap that a child handles gets through while the keyboard is open, so buttons
 * beside fields work at the first press.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';

interface ExamplesProps {
  /** For what belongs on the dark design's ground. */
  dark?: boolean;
  children: ReactNode;
}

/** The page of one family. */
export const Examples = ({ dark = false, children }: ExamplesProps) => (
  <ScrollView
    contentContainerStyle={styles.content}
    keyboardShouldPersistTaps="handled"
    style={dark ? styles.dark : styles.light}
  >
    {children}
  </ScrollView>
);

interface ExampleProps {
  /** What is to be seen. */
  title: string;
  /**
   * Goes to the view around the children and not to the title, which has side margins of its own.
   */
  style?: StyleProp<ViewStyle>;
  /** For what may open over the examples below it. */
  raised?: boolean;
  children: ReactNode;
}

/**
 * Blocks are siblings, so a later one is painted over an earlier one. The zIndex of a raised block
 * turns that round for something that hangs out of it.
 */
export const Example = ({ title, style, raised = false, children }: ExampleProps) => (
  <View style={[styles.example, raised && styles.raised]}>
    <BaseText look={styles.title}>{title}</BaseText>
    <View style={style}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  light: { flex: 1, backgroundColor: '#f2f3f8' },
  dark: { flex: 1, backgroundColor: '#181818' },
  content: { paddingTop: 16, paddingBottom: 48 },
  example: { marginBottom: 24 },
  raised: { zIndex: 1 },
  title: {
    marginHorizontal: 16,
    marginBottom: 8,
    fontFamily: FONTS.appFont,
    fontSize: 11,
    lineHeight: 14,
    color: '#8a8fa0',
  },
});
