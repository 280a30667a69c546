/*
 * Fills a modal with the number of unread messages and a button to the inbox. Being mounted counts
 * as being shown, which the store records in chatExtras. The button closes the modal first and
 * opens the inbox after that.
 */
import { useEffect } from 'react';
import MessageSquareDot from 'lucide-react-native/icons/message-square-dot';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModal } from '../../shared/modalBox';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { ChatSelectors } from '../chat';
import { unreadMessagesModalCountIncrement } from '../chatExtras';
import { openChatInbox } from './openChatInbox';

const SOURCE = 'unread_messages_modal';

/** For the seller app's modal box: somebody waits for an answer. */
export const UnreadMessagesModal = () => {
  const dispatch = useSellerDispatch();
  const count = useSellerSelector(ChatSelectors.getUnreadMessagesCount);
  // Runs once for each mounting, so a count that changes while the modal is open doesn't add to
  // the number of showings. The reducer keeps the time of the first showing until the counter is
  // reset.
  useEffect(() => void dispatch(unreadMessagesModalCountIncrement()), [dispatch]);
  // One message gets a sentence of its own; three read as You have 3 new messages. Navigation
  // waits in whenGone, so the inbox isn't opened while the modal is still on the screen.
  return (
    <View style={styles.content} testID="unreadMessagesModal">
      <MessageSquareDot color={ROLES.light.accent} size={48} strokeWidth={1.4} />
      <RoleText kind="title" style={styles.text}>
        {count === 1 ? 'You have a new message' : `You have ${count} new messages`}
      </RoleText>
      <RoleText style={styles.text} tone="quiet">
        Who gets a quick answer is more likely to visit.
      </RoleText>
      <PrimaryButton
        onPress={() => hideModal({ whenGone: () => openChatInbox(SOURCE) })}
        style={styles.button}
        title="Go to your chats"
      />
    </View>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', rowGap: 8, padding: 16, paddingTop: 32 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 16 },
});
