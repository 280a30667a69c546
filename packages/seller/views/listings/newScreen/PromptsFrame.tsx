/*
 * Lays out a centred card with optional children first, then a heading, then a quieter note; it
 * keeps no state, and the words come from its caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface PromptsFrameProps {
  /** Above the title. */
  children?: ReactNode;
  title: string;
  description: string;
  testID: string;
}

/** What is to be said about the quality of a seller’s listings. */
export const PromptsFrame = ({ children, title, description, testID }: PromptsFrameProps) => (
  <View style={styles.frame} testID={testID}>
    {children}
    <RoleText kind="heading" style={styles.centred}>
      {title}
    </RoleText>
    <RoleText kind="note" style={styles.centred} tone="quiet">
      {description}
    </RoleText>
  </View>
);

/**
 * alignItems puts narrow children, such as a badge, in the middle; text that wraps needs textAlign
 * as well.
 */
const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    rowGap: 8,
    padding: 16,
    borderRadius: 10,
    backgroundColor: ROLES.light.card,
  },
  centred: { textAlign: 'center' },
});
