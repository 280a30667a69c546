/*
 * Draws a rounded card with a heading row and the given children below it, and keeps no state. The
 * title takes the width that is left in its row, which pushes `extra` to the far end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface ReviewCardProps {
  title: string;
  /** Beside the title. */
  extra?: ReactNode;
  children: ReactNode;
  /**
   * Sits on the whole card, so the title, `extra` and the children are all found inside it.
   */
  testID?: string;
}

/** A part of the order, on its own card. */
export const ReviewCard = ({ title, extra, children, testID }: ReviewCardProps) => (
  <View style={styles.card} testID={testID}>
    <View style={styles.head}>
      <RoleText kind="heading" style={styles.title}>
        {title}
      </RoleText>
      {extra}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { rowGap: 12, padding: 16, borderRadius: 12, backgroundColor: ROLES.light.card },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  title: { flex: 1 },
});
