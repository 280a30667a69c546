/*
 * Offers two choices side by side: put the chat off, or reply. It keeps no state and changes
 * nothing itself; both presses go to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface ReplyPromptProps {
  /**
   * Also the key of the first button, so a change mounts a new PressArea and nothing the old one
   * held carries over to the new label.
   */
  isChatArchived: boolean;
  /**
   * Called under both labels, so its handler has to know whether the chat is to be archived or
   * taken back.
   */
  onPutOff: () => void;
  onReply: () => void;
}

/** A seller has greeted: whoever looks for a home decides whether a chat comes of it. */
export const ReplyPrompt = ({ isChatArchived, onPutOff, onReply }: ReplyPromptProps) => (
  <View style={styles.choices}>
    <PressArea key={String(isChatArchived)} onPress={onPutOff} style={styles.choice}>
      <RoleText tone="accent">{isChatArchived ? BUTTONS_TXT.UNARCHIVE_CHAT : BUTTONS_TXT.NOT_NOW}</RoleText>
    </PressArea>
    <PressArea onPress={onReply} style={[styles.choice, styles.first]}>
      <RoleText tone="accent">{BUTTONS_TXT.REPLY}</RoleText>
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
  choice: {
    flexGrow: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 8,
  },
  first: { backgroundColor: ROLES.light.tint },
});
