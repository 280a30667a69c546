/*
 * Draws a row with the number of chat leads and passes a press on to its caller. It shows any
 * count as given, even 0, so hiding it is up to whoever draws it. Title and count are joined for
 * screen readers: a count of 3 gives 'Chat Leads, 3'.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SUGGESTED } from './SUGGESTED';

/** Opens those who wrote a message. */
export const ChatLeadsCard = ({ count, onPress }: { count: number; onPress: () => void }) => (
  <PressArea
    accessibilityLabel={`${SUGGESTED.CHAT_LEADS}, ${count}`}
    onPress={onPress}
    style={styles.card}
    testID="openChatLeads"
  >
    <MessagesSquare color={ROLES.light.accent} size={24} />
    <RoleText kind="heading" style={styles.title}>
      {SUGGESTED.CHAT_LEADS}
    </RoleText>
    <RoleText tone="accent">{String(count)}</RoleText>
    <ChevronRight color={ROLES.light.accent} size={20} />
  </PressArea>
);

/**
 * The title takes the free width, which keeps the count and the arrow at the right end.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 56,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: ROLES.light.tint,
  },
  title: { flex: 1, fontSize: 16, lineHeight: 20 },
});
