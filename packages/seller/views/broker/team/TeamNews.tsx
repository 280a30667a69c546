/*
 * Stacks a success mark, a centred heading and whatever children the caller passes, with even gaps
 * between them. It holds no state and has no button of its own, so anything to press has to come
 * in with the children.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface TeamNewsProps {
  title: string;
  children: ReactNode;
  testID: string;
}

/** What a sheet holds that tells how a change of the team has ended. */
export const TeamNews = ({ title, children, testID }: TeamNewsProps) => (
  <View style={styles.news} testID={testID}>
    <BadgeCheck color={ROLES.light.success} size={51} style={styles.mark} />
    <RoleText kind="heading" style={styles.centred}>
      {title}
    </RoleText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  news: { rowGap: 12, padding: 16 },
  mark: { alignSelf: 'center' },
  centred: { textAlign: 'center' },
});
