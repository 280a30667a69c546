/*
 * Draws a small centred row with a people icon and the caller's title; the row is one accessible
 * element, so a screen reader stops on it once, and a long title shrinks instead of pushing the
 * icon out.
 */
import UsersRound from 'lucide-react-native/icons/users-round';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';

/** How many have chosen the same. */
export const SocialProofing = ({ title }: { title: string }) => (
  <View accessible style={styles.row}>
    <UsersRound color={COLORS.rajah} size={14} />
    <BaseText look={styles.title}>{title}</BaseText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, marginBottom: 10 },
  title: { ...SubTitles.s12_400, flexShrink: 1, color: COLORS.white },
});
